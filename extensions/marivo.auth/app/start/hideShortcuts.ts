/*
 * Works out afresh which menu shortcuts stay hidden and dispatches the result. Two rules feed one
 * set of ids: the user group of the country and, where all screens are protected, the groups of
 * the loyalty statuses. A shortcut that names groups has to pass each rule in force, and one
 * without groups stays visible.
 */
import * as application from '~/extensions/trellik.application/app/state/actions';
import {
  getAllShortcuts,
  getExtensionSettings,
} from '~/extensions/trellik.application/app/state/selectors';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { ext } from '../const';
import { getCurrentCountry } from '../country/getCurrentCountry';
import { SetupScreenConfig } from '../country/SetupScreenConfig';
import { pointsAccount } from '../services/pointsAccount';

/** Ids of the shortcuts that are kept for user groups, none of which is given. */
const getClosedShortcuts = (shortcuts: Shortcut[], groupIds: unknown[]): string[] =>
  shortcuts
    .filter((shortcut) => {
      const groups: { id: string }[] = shortcut.settings?.trellikAuth?.userGroups ?? [];
      // One matching group is enough. The comparison is strict, so a numeric id does not match its
      // text.
      return groups.length > 0 && !groups.some((group) => groupIds.includes(group.id));
    })
    .map((shortcut) => shortcut.id);

/** Shows the menu items that the member's country and loyalty status open. */
export const hideShortcuts = () => (dispatch: AppDispatch, getState: () => object) => {
  const state = getState();
  const shortcuts = getAllShortcuts(state);
  // Has to come first: for an empty set nothing is dispatched below, and entries hidden earlier
  // would stay hidden.
  dispatch(application.showAllShortcuts());

  const hidden = new Set<string>();
  const country = SetupScreenConfig.getCountriesConfig()[getCurrentCountry()];
  if (country?.trellik_user_group_id) {
    for (const id of getClosedShortcuts(shortcuts, [country.trellik_user_group_id])) {
      hidden.add(id);
    }
  }
  if (getExtensionSettings(state, ext()).allScreensProtected === true) {
    const statusGroups = pointsAccount
      .getUserStatus(state)
      .map((status) => status.definition_app?.trellik_user_group_id ?? '');
    // Without a status the list is empty, which closes all shortcuts that name a group.
    for (const id of getClosedShortcuts(shortcuts, statusGroups)) hidden.add(id);
  }
  if (hidden.size > 0) dispatch(application.hideShortcuts([...hidden]));
};
