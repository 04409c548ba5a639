import { registerGlobalModalComponents } from '~/extensions/marivo.pelnova/app/services/globalModals';
import { registerModalScreens } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import COPY_TO_CLIPBOARD_ICON from './assets/copy-icon.png';
import { CongratsModal } from './components/CongratsModal';
import { FacebookPostingModal } from './components/FacebookPostingModal';
import { ReceiptArchiveModal } from './components/ReceiptArchiveModal';
import { ext } from './const';
import { registerComponents } from './registerComponents';
import { screens } from './screens';
import { TransferPointsModal } from './screens/TransferPointsModal';
import { handleDynamicLinks } from './services/invites/handleDynamicLinks';
import { de } from './translations/de';
import { en } from './translations/en';

export { appDidFinishLaunching, appWillMount, appWillUnmount } from './lifecycle';
export { reducer } from './state/reducer';
export { COPY_TO_CLIPBOARD_ICON, screens };

export const middleware = [handleDynamicLinks];
export const trellik = { i18n: { translations: { de, en } } };

export { AccountNavigationBarItem } from './components/AccountNavigationBarItem';
export { ActivityFeed } from './components/ActivityFeed';
export { BountyList } from './components/BountyList';
export { ContestList } from './components/ContestList';
export { ListBountiesView } from './components/ListBountiesView';
export { LoyaltyPoints } from './components/LoyaltyPoints';
export { PointPoolImage } from './components/PointPoolImage';
export { withHandleReceivedFriendInvite } from './components/withHandleReceivedFriendInvite';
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
  { name: ext('TransferPointsModal'), component: TransferPointsModal },
]);
registerGlobalModalComponents({ FacebookPostingModal, CongratsModal, ReceiptArchiveModal });
registerComponents();
