import { registerGlobalModalComponents } from '~/extensions/marivo.pelnova/app/services/globalModals';
import { registerModalScreens } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import COPY_TO_CLIPBOARD_ICON from './assets/copy-icon.png';
import * as globalModals from './components/globalModals';
import { ext } from './const';
import { registerComponents } from './registerComponents';
import { TransferPointsModal } from './screens/TransferPointsModal';
import { handleDynamicLinks } from './services/invites/handleDynamicLinks';
import { de } from './translations/de';
import { en } from './translations/en';

export { appDidFinishLaunching, appWillMount, appWillUnmount } from './lifecycle';
export * as screens from './screens';
export { reducer } from './state/reducer';
export { COPY_TO_CLIPBOARD_ICON };

export const middleware = [handleDynamicLinks];
export const trellik = { i18n: { translations: { de, en } } };

export { ActivityFeed } from './components/ActivityFeed';
export { AccountNavigationBarItem } from './components/account/AccountNavigationBarItem';
export { withHandleReceivedFriendInvite } from './components/invites/withHandleReceivedFriendInvite';
export { LoyaltyPoints } from './components/LoyaltyPoints';
export { PointPoolImage } from './components/PointPoolImage';
export { BountyList } from './components/rewardLists/BountyList';
export { ContestList } from './components/rewardLists/ContestList';
export { ListBountiesView } from './components/rewardLists/ListBountiesView';
export { openFlexibleModal, showCongratsModal } from './services/modals';
export { performReload } from './services/performReload';
export { redeemCoupon } from './services/redeemCoupon';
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

registerModalScreens([
  ext('EditProfileScreen'),
  {
    name: ext('TransferPointsModal'),
    get component() {
      return TransferPointsModal;
    },
  },
]);
registerGlobalModalComponents(globalModals);
registerComponents();
