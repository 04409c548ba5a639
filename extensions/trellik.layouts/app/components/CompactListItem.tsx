/*
 * Draws one record of a list as a pressable row: picture, title, a line of subtitle, optional
 * actions and a dividing line. Props that the component does not take out by name gather in
 * `subtitle` and go on to `ItemSubtitle`, which chooses between the single line and the two
 * captions. `LargeListItem` takes the same `ListItemProps`.
 */
import type { ReactNode } from 'react';
import {
  connectStyle,
  Divider,
  type PictureSource,
  Row,
  SoftHyphens,
  type Style,
  Subtitle,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { ItemImage, type OverlayProps } from './ItemImage';
import { ItemSubtitle, type SubtitleProps } from './ItemSubtitle';

export interface ListItemProps<Item = unknown> extends SubtitleProps, OverlayProps {
  item: Item;
  title: string;
  imageSource?: PictureSource;
  /**
   * Gets the whole record back, not its id. Without it `Touchable` gets no handler either, rather
   * than a function that does nothing.
   */
  onPress?(item: Item): void;
  /** What stands at the end of the row. */
  renderActions?(item: Item): ReactNode;
  /**
   * Limits the title only; `ItemSubtitle` cuts a text subtitle to one line by itself.
   */
  numberOfLines?: number;
  /** A size of the kit's pictures. */
  imageSize?: 'small' | 'medium';
  style: Style;
}

/**
 * Stands outside the component, so that every render passes the same object.
 */
const APART = { rowGap: 4 };

/** A small picture with a title and a line below it. */
export const CompactListItem = connectStyle(ext('CompactListItem'))(
  ({
    item,
    title,
    imageSource,
    onPress,
    renderActions,
    numberOfLines = 2,
    imageSize = 'small',
    hasOverlay,
    overlayStyleName,
    renderOverlayChild,
    style,
    ...subtitle
  }: ListItemProps) => (
    <Touchable onPress={onPress && (() => onPress(item))} style={style.container}>
      <Row>
        <ItemImage
          source={imageSource}
          styleName={`${imageSize} rounded-corners placeholder`}
          style={style.imageContainer}
          hasOverlay={hasOverlay}
          overlayStyleName={overlayStyleName}
          renderOverlayChild={renderOverlayChild}
        />
        <View styleName="vertical space-between" style={APART}>
          <Subtitle numberOfLines={numberOfLines} style={style.title}>
            <SoftHyphens>{title}</SoftHyphens>
          </Subtitle>
          <ItemSubtitle {...subtitle} />
        </View>
        {renderActions?.(item)}
      </Row>
      <Divider styleName="line" />
    </Touchable>
  ),
);
