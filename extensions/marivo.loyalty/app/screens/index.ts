import { loginRequired } from '~/extensions/marivo.auth/app/components/loginRequired';
import { ActivityFeedScreen } from './ActivityFeedScreen';
import { BountyDetailsScreen } from './BountyDetailsScreen';
import { BountyListScreen } from './BountyListScreen';
import { ContestDetailScreen } from './ContestDetailScreen';
import { ContestListScreen } from './ContestListScreen';
import { GenericListScreen } from './GenericListScreen';
import { GenericScreen } from './GenericScreen';
import { GenericTabScreen } from './GenericTabScreen';
import { LoyaltyScreen } from './LoyaltyScreen';
import { Placeholder } from './Placeholder';
import { PointExpirationScreen } from './PointExpirationScreen';
import { PromoCodeListScreen } from './PromoCodeListScreen';
import { QRCodeLinkScanScreen } from './QRCodeLinkScanScreen';
import { RedeemInShopBountyScreen } from './RedeemInShopBountyScreen';
import { RedeemShippingRewardScreen } from './RedeemShippingRewardScreen';
import { RewardRowScreen } from './RewardRowScreen';
import { SendPointsScreen } from './SendPointsScreen';
import { StampPassDetailsScreen } from './StampPassDetailsScreen';
import { StampPassScanScreen } from './StampPassScanScreen';

const Upcoming = loginRequired(Placeholder);

/** The extension's screens, known to navigation under its name and theirs. */
export const screens = {
  AccountScreen: Upcoming,
  PointExpirationScreen,
  ActivityFeedScreen,
  BountyDetailsScreen,
  BountyListScreen,
  ContestDetailScreen,
  ContestListScreen,
  EditProfileScreen: Upcoming,
  ListBountiesView: RewardRowScreen,
  LoyaltyScreen,
  InstagramPostingScreen: Upcoming,
  PasswordChangeScreen: Upcoming,
  PromoCodeListScreen,
  QRCodeLinkScanScreen,
  RedeemInShopBountyScreen,
  ShopCustomerRelationshipScreen: Upcoming,
  MaterialAccountScreen: Upcoming,
  MaterialEditProfileScreen: Upcoming,
  StampPassDetailsScreen,
  StampPassScanScreen,
  GenericScreen,
  FriendInviteScreen: Upcoming,
  RedeemShippingRewardScreen,
  SendPointsScreen,
  GenericListScreen,
  GenericTabScreen,
};
