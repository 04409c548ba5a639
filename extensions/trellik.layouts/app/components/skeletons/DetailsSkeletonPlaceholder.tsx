/*
 * Draws the outline of a details page, which `DetailsLayout` shows while loading: an image block,
 * a title line and two pairs of a long and a short line, all sized by the connected style.
 */
import { connectStyle, type Style, View } from '~/platform/kit';
import { ext } from '../../const';
import { ShimmerPlaceholder } from './ShimmerPlaceholder';

export const DetailsSkeletonPlaceholder = connectStyle(ext('DetailsSkeletonPlaceholder'))(
  ({ style }: { style: Style }) => (
    <View styleName="flexible">
      <ShimmerPlaceholder style={style.image} />
      <View style={style.contentContainer}>
        <ShimmerPlaceholder style={style.titleLine} />
        <ShimmerPlaceholder style={style.longLine} />
        <ShimmerPlaceholder style={style.shortLine} />
        <ShimmerPlaceholder style={style.longLine} />
        <ShimmerPlaceholder style={style.shortLine} />
      </View>
    </View>
  ),
);
