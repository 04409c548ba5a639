import { AccountScreen } from './AccountScreen';
import { ActivityFeedScreen } from './ActivityFeedScreen';
import { BountyDetailsScreen } from './BountyDetailsScreen';
import { BountyListScreen } from './BountyListScreen';
import { ContestDetailScreen } from './ContestDetailScreen';
import { ContestListScreen } from './ContestListScreen';
import { EditProfileScreen } from './EditProfileScreen';
import { FriendInviteScreen } from './FriendInviteScreen';
import { GenericListScreen } from './GenericListScreen';
import { GenericScreen } from './GenericScreen';
import { GenericTabScreen } from './GenericTabScreen';
import { InstagramPostingScreen } from './InstagramPostingScreen';
import { LoyaltyScreen } from './LoyaltyScreen';
import { MaterialAccountScreen } from './MaterialAccountScreen';
import { MaterialEditProfileScreen } from './MaterialEditProfileScreen';
import { PasswordChangeScreen } from './PasswordChangeScreen';
import { PointExpirationScreen } from './PointExpirationScreen';
import { PromoCodeListScreen } from './PromoCodeListScreen';
import { QRCodeLinkScanScreen } from './QRCodeLinkScanScreen';
import { RedeemInShopBountyScreen } from './RedeemInShopBountyScreen';
import { RedeemShippingRewardScreen } from './RedeemShippingRewardScreen';
import { RewardRowScreen } from './RewardRowScreen';
import { SendPointsScreen } from './SendPointsScreen';
import { ShopCustomerRelationshipScreen } from './ShopCustomerRelationshipScreen';
import { StampPassDetailsScreen } from './StampPassDetailsScreen';
import { StampPassScanScreen } from './StampPassScanScreen';

/** The extension's screens, known to navigation under its name and theirs. */
export const screens = {
  AccountScreen,
  PointExpirationScreen,
  ActivityFeedScreen,
  BountyDetailsScreen,
  BountyListScreen,
  ContestDetailScreen,
  ContestListScreen,
  EditProfileScreen,
  ListBountiesView: RewardRowScreen,
  LoyaltyScreen,
  InstagramPostingScreen,
  PasswordChangeScreen,
  PromoCodeListScreen,
  QRCodeLinkScanScreen,
  RedeemInShopBountyScreen,
  ShopCustomerRelationshipScreen,
  MaterialAccountScreen,
  MaterialEditProfileScreen,
  StampPassDetailsScreen,
  StampPassScanScreen,
  GenericScreen,
  FriendInviteScreen,
  RedeemShippingRewardScreen,
  SendPointsScreen,
  GenericListScreen,
  GenericTabScreen,
};
