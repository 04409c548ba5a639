/*
 * Forms the public face of the loyalty extension and wires it into the app. The exports give the
 * app its lifecycle hooks, screens, reducer, middleware and translations, and give other
 * extensions components, actions and selectors. Importing it also has effects: the calls at the
 * end register modals, components and the points account.
 */
import { registerGlobalModalComponents } from '~/extensions/marivo.pelnova/app/services/globalModals';
import { registerModalScreens } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import COPY_TO_CLIPBOARD_ICON from './assets/copy-icon.png';
import { ext } from './const';
import * as globalModals from './globalModals';
import { handleDynamicLinks } from './invites/handleDynamicLinks';
import { registerComponents } from './registerComponents';
import { registerPointsAccount } from './state/registerPointsAccount';
import { TransferPointsModal } from './transfers/TransferPointsModal';
import { de } from './translations/de';
import { en } from './translations/en';

export { appDidFinishLaunching, appWillMount, appWillUnmount } from './lifecycle';
export { render } from './render';
export * as screens from './screens';
export { reducer } from './state/reducer';
export { COPY_TO_CLIPBOARD_ICON };

/**
 * Middleware sees the actions dispatched to the store, which is how links can be handled without a
 * mounted component.
 */
export const middleware = [handleDynamicLinks];
export const trellik = { i18n: { translations: { de, en } } };

export { AccountNavigationBarItem } from './account/AccountNavigationBarItem';
export { openFlexibleModal, showCongratsModal } from './collecting/modals';
export { redeemCoupon } from './collecting/redeemCoupon';
export { ActivityFeed } from './history/ActivityFeed';
export { withHandleReceivedFriendInvite } from './invites/withHandleReceivedFriendInvite';
export { BountyList } from './rewards/lists/BountyList';
export { ListBountiesView } from './rewards/lists/ListBountiesView';
export { LoyaltyPoints } from './shared/LoyaltyPoints';
export { performReload } from './shared/performReload';
export { PointPoolImage } from './stamps/PointPoolImage';
export {
  fetchActivityFeed,
  fetchCustomerRelationship,
  fetchShopBounties,
  fetchShopCustomerRelationships,
  increaseCrPoints,
  setQrCodeAnimationShowCount,
  setReceivedInviteCode,
} from './state/actions';
export {
  getCustomerRelationship,
  getFetchedShopBounties,
  getQrCodeAnimationShowCount,
  getShopCustomerRelationships,
  getUserStatus,
} from './state/selectors';
export { ContestList } from './sweepstakes/ContestList';

// An entry is either just a screen name or a name together with its component.
registerModalScreens([
  ext('EditProfileScreen'),
  {
    name: ext('TransferPointsModal'),
    // The getter reads the import only when the component is asked for, not while this module
    // loads, so a circular import can't catch it before it is set.
    get component() {
      return TransferPointsModal;
    },
  },
]);
// The export names in that module are the names under which the modals are opened, so renaming an
// export there breaks its callers.
registerGlobalModalComponents(globalModals);
registerComponents();
registerPointsAccount();
