/*
 * Chooses a placeholder by the list type, so that the screen has roughly its later shape while
 * records load. Both grid types share one, and an unknown or missing type gets the compact list.
 * The tile and large placeholders are drawn without regard to hasFeaturedItem.
 */
import {
  CompactListSkeletonPlaceholder,
  FixedGridSkeletonPlaceholder,
  LargeListSkeletonPlaceholder,
  TileListSkeletonPlaceholder,
} from '~/extensions/trellik.layouts/app/components/skeletons/ListSkeletonPlaceholders';
import { LAYOUT_TYPES } from '~/extensions/trellik.layouts/app/const';

interface Props {
  hasFeaturedItem?: boolean;
  listType?: string;
}

/** The shape of the list that is on its way. */
export function SkeletonLoading({ hasFeaturedItem, listType }: Props) {
  switch (listType) {
    case LAYOUT_TYPES.FIXED_GRID:
    case LAYOUT_TYPES.GRID_LIST:
      return <FixedGridSkeletonPlaceholder hasFeaturedItem={hasFeaturedItem} />;
    case LAYOUT_TYPES.TILE_LIST:
      return <TileListSkeletonPlaceholder />;
    case LAYOUT_TYPES.LARGE_LIST:
      return <LargeListSkeletonPlaceholder />;
    default:
      return <CompactListSkeletonPlaceholder hasFeaturedItem={hasFeaturedItem} />;
  }
}
