import type { ReactNode } from 'react';
import {
  connectStyle,
  ImageBackground,
  Overlay,
  Row,
  Subtitle,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import type { ListItemProps } from './CompactListItem';
import { ItemSubtitle } from './ItemSubtitle';

export interface OverlayProps {
  /** Lays something over the picture, such as the sign that it is a film. */
  hasOverlay?: boolean;
  overlayStyleName?: string;
  renderOverlayChild?: () => ReactNode;
}

/** A picture across the screen with a title and a line below it. */
export const LargeListItem = connectStyle(ext('LargeListItem'))(
  ({
    item,
    title,
    imageSource,
    onPress,
    renderActions,
    numberOfLines = 2,
    hasOverlay = false,
    overlayStyleName = '',
    renderOverlayChild,
    style,
    ...subtitle
  }: ListItemProps & OverlayProps) => (
    <Touchable onPress={onPress && (() => onPress(item))} style={style.mainContainer}>
      <ImageBackground
        source={imageSource}
        styleName="large-wide placeholder"
        style={style.imageContainer}
      >
        {hasOverlay ? (
          <Overlay styleName={overlayStyleName}>{renderOverlayChild?.()}</Overlay>
        ) : null}
      </ImageBackground>
      <Row>
        <View styleName="vertical">
          <Subtitle numberOfLines={numberOfLines} styleName="sm-gutter-bottom">
            {title}
          </Subtitle>
          <ItemSubtitle {...subtitle} />
        </View>
        {renderActions?.(item)}
      </Row>
    </Touchable>
  ),
);
