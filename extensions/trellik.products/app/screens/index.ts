import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { ext } from '../const';
import { getLatestProducts } from '../state/reducer';
import { ProductDetails } from './ProductDetails';
import { ProductsList } from './ProductsList';

export const screens = {
  ProductsList: connectContentList(ProductsList, {
    styleName: ext('ProductsList'),
    selectCollections: getLatestProducts,
  }),
  ProductDetails,
};
