export { assets } from './assets';
export { CompactListLayout } from './components/CompactListLayout';
export { DetailsLayout } from './components/DetailsLayout';
export { Grid122Layout } from './components/Grid122Layout';
export { LargeListLayout } from './components/LargeListLayout';
export { DetailsSkeletonPlaceholder } from './components/skeletons/DetailsSkeletonPlaceholder';
export {
  CompactListSkeletonPlaceholder,
  FixedGridSkeletonPlaceholder,
  LargeListSkeletonPlaceholder,
  TileListSkeletonPlaceholder,
} from './components/skeletons/ListSkeletonPlaceholders';
export { ShimmerPlaceholder } from './components/skeletons/ShimmerPlaceholder';
export { LAYOUT_TYPES } from './const';
