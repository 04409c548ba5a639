import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { ext } from '../const';
import { getAllMenuItems } from '../state/reducer';
import { MenuDetailsScreen } from './MenuDetailsScreen';
import { MenuListScreen } from './MenuListScreen';
import { MenuSmallListScreen } from './MenuSmallListScreen';

export const screens = {
  MenuListScreen: connectContentList(MenuListScreen, {
    styleName: ext('MenuListScreen'),
    selectCollections: getAllMenuItems,
  }),
  MenuSmallListScreen: connectContentList(MenuSmallListScreen, {
    styleName: ext('MenuSmallListScreen'),
    selectCollections: getAllMenuItems,
  }),
  MenuDetailsScreen,
};
