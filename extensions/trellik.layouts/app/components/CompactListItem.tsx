import type { ReactNode } from 'react';
import {
  connectStyle,
  Divider,
  Image,
  type PictureSource,
  Row,
  type Style,
  Subtitle,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { ItemSubtitle, type SubtitleProps } from './ItemSubtitle';

export interface ListItemProps<Item = any> extends SubtitleProps {
  item: Item;
  title: string;
  imageSource?: PictureSource;
  onPress?: (item: Item) => void;
  /** What stands at the end of the row. */
  renderActions?: (item: Item) => ReactNode;
  numberOfLines?: number;
  style: Style;
}

/** A small picture with a title and a line below it. */
export const CompactListItem = connectStyle(ext('CompactListItem'))(
  ({
    item,
    title,
    imageSource,
    onPress,
    renderActions,
    numberOfLines = 2,
    style,
    ...subtitle
  }: ListItemProps) => (
    <Touchable onPress={onPress && (() => onPress(item))} style={style.container}>
      <Row>
        <Image
          source={imageSource}
          styleName="small rounded-corners placeholder"
          style={style.imageContainer}
        />
        <View styleName="vertical space-between">
          <Subtitle numberOfLines={numberOfLines} style={style.title}>
            {title}
          </Subtitle>
          <ItemSubtitle {...subtitle} />
        </View>
        {renderActions?.(item)}
      </Row>
      <Divider styleName="line" />
    </Touchable>
  ),
);
