/*
 * Builds the style sheet by passing one set of theme values to a list of section builders and
 * merging what they return. The values are read once per call, so the sections of one sheet agree
 * on them. A section takes effect only once its function is in `SECTIONS`.
 */
import type { Style } from '~/platform/kit';
import { getAuthStyles } from './styles/auth';
import { getContentStyles } from './styles/content';
import { getFormStyles } from './styles/forms';
import { getFragments } from './styles/fragments';
import { getHtmlFragments } from './styles/html';
import { getLocationsStyles } from './styles/locations';
import { getLoyaltyAccountStyles } from './styles/loyaltyAccount';
import { getLoyaltyDashboardStyles } from './styles/loyaltyDashboard';
import { getLoyaltyModalStyles } from './styles/loyaltyModals';
import { getLoyaltyRewardsStyles } from './styles/loyaltyRewards';
import { getMessagesStyles } from './styles/messages';
import { getPollStyles } from './styles/polls';
import { getRegistrationStyles } from './styles/registration';
import { getUiKitStyles } from './styles/uiKit';
import { getSheetValues } from './styles/values';

/**
 * The order counts: if two sections define the same key, the later entry replaces the earlier one
 * whole.
 */
const SECTIONS = [
  getFragments,
  getHtmlFragments,
  getUiKitStyles,
  getAuthStyles,
  getRegistrationStyles,
  getLoyaltyDashboardStyles,
  getLoyaltyRewardsStyles,
  getLoyaltyModalStyles,
  getLoyaltyAccountStyles,
  getLocationsStyles,
  getMessagesStyles,
  getContentStyles,
  getPollStyles,
  getFormStyles,
];

/** The app's style sheet: a theme changes the look of every screen through its variables alone. */
export function createStyles(): Style {
  const values = getSheetValues();
  // Merges one level deep into a fresh object, so no section's own result is changed.
  return Object.assign({}, ...SECTIONS.map((getStyles) => getStyles(values)));
}
