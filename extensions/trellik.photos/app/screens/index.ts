export {
  CompactGridPhotosScreen,
  FixedGridPhotosScreen,
  PhotosScreen,
  PhotosScreen as PhotosCompactList,
  PhotosScreen as PhotosLargeList,
  PhotosScreen as PhotosMediumList,
  PhotosScreen as PhotosTileList,
} from './connectedScreens';
export { PhotoDetailsScreen } from './PhotoDetailsScreen';
