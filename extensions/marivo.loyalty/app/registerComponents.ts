/*
 * Makes this extension's components available by name, so that configuration can refer to them.
 * Tree components, list items and the navigation bar's points node each go to a registry of their
 * own. `registerComponents` has to run before anything looks these names up.
 */
import { BannerSwiper } from '~/extensions/marivo.pelnova/app/components/BannerSwiper';
import { navigationItemsMapping } from '~/extensions/marivo.pelnova/app/components/GenericNavigationBarItem';
import { HelpSection } from './configured/HelpSection';
import { LoyaltyCardComponent } from './configured/LoyaltyCardComponent';
import { PrismoraComponent } from './configured/PrismoraComponent';
import { SubNavigation } from './configured/SubNavigation';
import { registerGenericTreeComponent } from './configured/treeComponents';
import { registerUiComponent } from './configured/uiComponents';
import { ProfileComponent } from './dashboard/ProfileComponent';
import { genericComponents } from './genericComponents';
import { ActivityItem } from './history/ActivityItem';
import { FavouriteReward } from './rewards/details/FavouriteReward';
import { RewardGridItem } from './rewards/lists/RewardGridItem';
import { RewardLargeListItem } from './rewards/lists/RewardLargeListItem';
import { RewardListItem } from './rewards/lists/RewardListItem';
import { RewardsSlider } from './rewards/lists/RewardsSlider';
import { PointsNode } from './shared/PointsNode';
import { PointPoolComponent } from './stamps/PointPoolComponent';

/**
 * The keys are the registered names, so renaming one breaks configuration that uses it. The spread
 * stands first: an entry below replaces one of the same name from `genericComponents`.
 */
const treeComponents = {
  ...genericComponents,
  ProfileComponent,
  PrismoraComponent,
  SubNavigation,
  LoyaltyCardComponent,
  FavouriteReward,
  RewardsSlider,
  BannerSwiper,
  HelpSection,
  PointPoolComponent,
};

/**
 * Kept apart from the tree components because they are registered through `registerUiComponent`;
 * here, too, the key is the name.
 */
const listItems = { RewardListItem, RewardGridItem, RewardLargeListItem, ActivityItem };

/** What configured screens, lists and headers are drawn with. */
export function registerComponents() {
  for (const [name, component] of Object.entries(treeComponents)) {
    registerGenericTreeComponent(name, component);
  }
  for (const [name, component] of Object.entries(listItems)) registerUiComponent(name, component);
  // Writes into a mapping object shared with the extension that owns it, rather than calling a
  // register function.
  navigationItemsMapping.PointsNode = PointsNode;
}
