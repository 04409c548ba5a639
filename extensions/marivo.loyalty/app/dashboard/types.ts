import type { ReactNode } from 'react';
import type { Style } from '~/platform/kit';
import type { EntryProps } from './componentOrder';
import type { DashboardSwitches } from './settings';
import type { Dashboard } from './useDashboard';

/** A dashboard whose settings have been read. */
export interface ReadyDashboard extends Dashboard {
  switches: DashboardSwitches;
  style: Style;
  openFriendInvite: () => void;
  /** Present while the member has a card to show. */
  showLoyaltyCard?: () => void;
}

/** Draws an entry with its configured properties, or nothing where it doesn't apply. */
export type DrawEntry = (dashboard: ReadyDashboard, props: EntryProps) => ReactNode;
