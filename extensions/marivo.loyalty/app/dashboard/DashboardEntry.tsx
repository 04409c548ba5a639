/*
 * Turns a name from the dashboard's order into an element: alias first, then the draw function of
 * that name, called with the dashboard and the entry's own properties.
 */
import { useSameElement } from '~/platform/kit';
import { collectPoints } from './collectPoints';
import type { DashboardEntry as Entry } from './componentOrder';
import { content } from './content';
import type { ReadyDashboard } from './types';

/**
 * For a name present in both, the one from `collectPoints` wins.
 */
const entries = { ...content, ...collectPoints };

/** Second names that the backend's settings may use. */
const aliases: Record<string, string> = {
  profileComponent: 'userProfile',
  checkinComponent: 'checkin',
  redeem: 'manualCouponEntry',
  help: 'helpSection',
  'collect-points-caption': 'collectPointsCaption',
  relationList: 'shopCustomerRelationshipList',
  loyaltyComponent: 'customLoyaltyComponent',
  'sm-gutter': 'smGutter',
  'md-gutter': 'mdGutter',
  'lg-gutter': 'lgGutter',
};

interface Props {
  entry: Entry;
  dashboard: ReadyDashboard;
}

/** One entry of the dashboard; an unknown name shows nothing. */
export function DashboardEntry({ entry: { name, props }, dashboard }: Props) {
  const known = Object.hasOwn(aliases, name) ? aliases[name] : name;
  // The own-property check keeps names such as "constructor" from finding inherited members. Draw
  // functions may return false or undefined for a hidden entry; both become null here.
  return useSameElement(
    Object.hasOwn(entries, known) ? entries[known](dashboard, props) || null : null,
  );
}
