import { loginRequired } from '~/extensions/marivo.auth/app/components/loginRequired';
import { LoyaltyScreen } from './LoyaltyScreen';
import { Placeholder } from './Placeholder';

const Upcoming = loginRequired(Placeholder);

/** The extension's screens, known to navigation under its name and theirs. */
export const screens = {
  AccountScreen: Upcoming,
  PointExpirationScreen: Upcoming,
  ActivityFeedScreen: Upcoming,
  BountyDetailsScreen: Upcoming,
  BountyListScreen: Upcoming,
  ContestDetailScreen: Upcoming,
  ContestListScreen: Upcoming,
  EditProfileScreen: Upcoming,
  ListBountiesView: Upcoming,
  LoyaltyScreen,
  InstagramPostingScreen: Upcoming,
  PasswordChangeScreen: Upcoming,
  PromoCodeListScreen: Upcoming,
  QRCodeLinkScanScreen: Upcoming,
  RedeemInShopBountyScreen: Upcoming,
  ShopCustomerRelationshipScreen: Upcoming,
  MaterialAccountScreen: Upcoming,
  MaterialEditProfileScreen: Upcoming,
  StampPassDetailsScreen: Upcoming,
  StampPassScanScreen: Upcoming,
  GenericScreen: Upcoming,
  FriendInviteScreen: Upcoming,
  RedeemShippingRewardScreen: Upcoming,
  SendPointsScreen: Upcoming,
  GenericListScreen: Upcoming,
  GenericTabScreen: Upcoming,
};
