export { ProductsList } from './connectedScreens';
export { ProductDetails } from './ProductDetails';
