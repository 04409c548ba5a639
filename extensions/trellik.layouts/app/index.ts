export { assets } from './assets';
export { CompactListLayout } from './components/CompactListLayout';
export { DetailsLayout } from './components/DetailsLayout';
export { Grid122Layout } from './components/Grid122Layout';
export { LargeListLayout } from './components/LargeListLayout';
export { LAYOUT_TYPES } from './const';
export { DetailsSkeletonPlaceholder } from './skeletons/DetailsSkeletonPlaceholder';
export {
  CompactListSkeletonPlaceholder,
  FixedGridSkeletonPlaceholder,
  LargeListSkeletonPlaceholder,
  TileListSkeletonPlaceholder,
} from './skeletons/ListSkeletonPlaceholders';
export { ShimmerPlaceholder } from './skeletons/ShimmerPlaceholder';
