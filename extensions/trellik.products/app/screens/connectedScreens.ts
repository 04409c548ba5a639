/*
 * Connects the product list to the store, with the latest products as its collections and its own
 * style name.
 */
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { ext } from '../const';
import { getLatestProducts } from '../state/reducer';
import * as list from './ProductsList';

export const ProductsList = connectContentList(list.ProductsList, {
  styleName: ext('ProductsList'),
  selectCollections: getLatestProducts,
});
