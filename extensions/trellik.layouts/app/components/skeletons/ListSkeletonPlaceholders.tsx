/*
 * Draws the loading shapes for four kinds of list. Each exported placeholder lays out a fixed
 * number of items through `repeat` and hands them a style of its own. The compact, large and grid
 * items are connected under their own names as well and are put together from `ShimmerPlaceholder`
 * blocks, while the tile list repeats the bare block.
 */
import type { ComponentType } from 'react';
import { connectStyle, Divider, Row, type Style, type StyleInput, View } from '~/platform/kit';
import { ext } from '../../const';
import { ShimmerPlaceholder } from './ShimmerPlaceholder';

interface SkeletonProps {
  /**
   * Adds a block above the items of the compact list and of the grid; the large and the tile list
   * draw the same with or without it.
   */
  hasFeaturedItem?: boolean;
  style: Style;
}

/**
 * The position can serve as key because the items are never reordered: a count of 3 gives the keys
 * 0, 1 and 2.
 */
const repeat = (count: number, Item: ComponentType<{ style?: StyleInput }>, style: Style) =>
  Array.from({ length: count }, (_, place) => place).map((place) => (
    <Item key={place} style={style} />
  ));

/**
 * Is not connected itself and draws with the style of the item around it, which therefore has to
 * hold `shortLine`, `longLine` and `dateStampLine`.
 */
const Lines = ({ style }: { style: Style }) => (
  <View styleName="vertical stretch space-between">
    <ShimmerPlaceholder style={style.shortLine} />
    <ShimmerPlaceholder style={style.longLine} />
    <ShimmerPlaceholder style={style.dateStampLine} />
  </View>
);

const CompactListSkeletonItem = connectStyle(ext('CompactListSkeletonItem'))(
  ({ style }: { style: Style }) => (
    <View>
      <Row style={style.row}>
        <ShimmerPlaceholder style={style.image} />
        <Lines style={style} />
      </Row>
      <Divider styleName="line" />
    </View>
  ),
);

/**
 * The featured block stands outside the `paper` view, above the three rows.
 */
export const CompactListSkeletonPlaceholder = connectStyle(ext('CompactListSkeletonPlaceholder'))(
  ({ hasFeaturedItem = false, style }: SkeletonProps) => (
    <View styleName="flexible">
      {hasFeaturedItem ? <ShimmerPlaceholder style={style.featuredItem} /> : null}
      <View styleName="paper flexible">{repeat(3, CompactListSkeletonItem, style)}</View>
    </View>
  ),
);

/**
 * The picture stands above the row here, so `Lines` has the row to itself.
 */
const LargeListSkeletonItem = connectStyle(ext('LargeListSkeletonItem'))(
  ({ style }: { style: Style }) => (
    <View styleName="paper md-gutter-bottom">
      <ShimmerPlaceholder style={style.image} />
      <Row>
        <Lines style={style} />
      </Row>
    </View>
  ),
);

export const LargeListSkeletonPlaceholder = connectStyle(ext('LargeListSkeletonPlaceholder'))(
  ({ style }: SkeletonProps) => (
    <View styleName="flexible">{repeat(2, LargeListSkeletonItem, style)}</View>
  ),
);

/**
 * A card has four lines in an order of its own, so it does not use `Lines`, which draws three.
 */
const FixedGridSkeletonItem = connectStyle(ext('FixedGridSkeletonItem'))(
  ({ style }: { style: Style }) => (
    <View style={style.card}>
      <ShimmerPlaceholder style={style.image} />
      <View styleName="flexible content">
        <ShimmerPlaceholder style={style.shortLine} />
        <ShimmerPlaceholder style={style.longLine} />
        <ShimmerPlaceholder style={style.shortLine} />
        <ShimmerPlaceholder style={style.dateStampLine} />
      </View>
    </View>
  ),
);

/**
 * Shows four cards in two rows of two. Both `repeat` calls give the keys 0 and 1, which do not
 * clash because each row is a separate parent.
 */
export const FixedGridSkeletonPlaceholder = connectStyle(ext('FixedGridSkeletonPlaceholder'))(
  ({ hasFeaturedItem = false, style }: SkeletonProps) => (
    <View styleName="flexible">
      {hasFeaturedItem ? <ShimmerPlaceholder style={style.featuredItem} /> : null}
      <View styleName="paper flexible sm-gutter-top">
        <View styleName="horizontal space-around sm-gutter-horizontal">
          {repeat(2, FixedGridSkeletonItem, style)}
        </View>
        <View styleName="horizontal space-around sm-gutter">
          {repeat(2, FixedGridSkeletonItem, style)}
        </View>
      </View>
    </View>
  ),
);

/**
 * Passes on `style.itemContainer` alone, since `ShimmerPlaceholder` takes the style of one block
 * and not a set of named styles.
 */
export const TileListSkeletonPlaceholder = connectStyle(ext('TileListSkeletonPlaceholder'))(
  ({ style }: SkeletonProps) => (
    <View styleName="flexible">{repeat(3, ShimmerPlaceholder, style.itemContainer)}</View>
  ),
);
