import { BannerSwiper } from '~/extensions/marivo.pelnova/app/components/BannerSwiper';
import { ActivityItem } from './components/ActivityItem';
import { FavouriteReward } from './components/FavouriteReward';
import { genericComponents } from './components/genericComponents';
import { HelpSection } from './components/HelpSection';
import { LoyaltyCardComponent } from './components/LoyaltyCardComponent';
import { PointPoolComponent } from './components/PointPoolComponent';
import { PrismoraComponent } from './components/PrismoraComponent';
import { ProfileComponent } from './components/ProfileComponent';
import { RewardGridItem } from './components/RewardGridItem';
import { RewardLargeListItem } from './components/RewardLargeListItem';
import { RewardListItem } from './components/RewardListItem';
import { RewardsSlider } from './components/RewardsSlider';
import { SubNavigation } from './components/SubNavigation';
import { registerGenericTreeComponent } from './services/treeComponents';
import { registerUiComponent } from './services/uiComponents';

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

const listItems = { RewardListItem, RewardGridItem, RewardLargeListItem, ActivityItem };

/** What configured screens and lists are drawn with. */
export function registerComponents() {
  for (const [name, component] of Object.entries(treeComponents)) {
    registerGenericTreeComponent(name, component);
  }
  for (const [name, component] of Object.entries(listItems)) registerUiComponent(name, component);
}
