import { connectStyle, Row, SoftHyphens, Subtitle, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import type { ListItemProps } from './CompactListItem';
import { ItemImage } from './ItemImage';
import { ItemSubtitle } from './ItemSubtitle';

/** A picture across the screen with a title and a line below it. */
export const LargeListItem = connectStyle(ext('LargeListItem'))(
  ({
    item,
    title,
    imageSource,
    onPress,
    renderActions,
    numberOfLines = 2,
    hasOverlay,
    overlayStyleName,
    renderOverlayChild,
    style,
    ...subtitle
  }: ListItemProps) => (
    <Touchable onPress={onPress && (() => onPress(item))} style={style.mainContainer}>
      <ItemImage
        source={imageSource}
        styleName="large-wide placeholder"
        style={style.imageContainer}
        hasOverlay={hasOverlay}
        overlayStyleName={overlayStyleName}
        renderOverlayChild={renderOverlayChild}
      />
      <Row>
        <View styleName="vertical">
          <Subtitle numberOfLines={numberOfLines} styleName="sm-gutter-bottom">
            <SoftHyphens>{title}</SoftHyphens>
          </Subtitle>
          <ItemSubtitle {...subtitle} />
        </View>
        {renderActions?.(item)}
      </Row>
    </Touchable>
  ),
);
