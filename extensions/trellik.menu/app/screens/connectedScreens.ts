/*
 * Connects both list classes to the store, each under its own style name but with one selector, so
 * they show the same collections. The namespace imports keep the classes apart from the exports of
 * equal name.
 */
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { ext } from '../const';
import { getAllMenuItems } from '../state/reducer';
import * as list from './MenuListScreen';
import * as smallList from './MenuSmallListScreen';

export const MenuListScreen = connectContentList(list.MenuListScreen, {
  styleName: ext('MenuListScreen'),
  selectCollections: getAllMenuItems,
});

export const MenuSmallListScreen = connectContentList(smallList.MenuSmallListScreen, {
  styleName: ext('MenuSmallListScreen'),
  selectCollections: getAllMenuItems,
});
