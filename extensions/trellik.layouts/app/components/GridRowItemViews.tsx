/*
 * Builds the three item views of the grid from one factory. `createItemView` closes over a
 * variant, which sets the default line count of the caption, the style name of the container and
 * the wrapping of the actions. Picture, texts and press handling are the same for all three.
 */
import type { ReactNode } from 'react';
import {
  Caption,
  connectStyle,
  Divider,
  ImageBackground,
  type Style,
  Subtitle,
  Tile,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { getImageSource } from '../services/getImageSource';

export interface GridItemProps {
  /**
   * `onPress` and `renderActions` get this id, not the record.
   */
  id: string;
  title: string;
  subtitle?: string;
  imageUrl?: string | null;
  /**
   * Applies to the subtitle; the title keeps to one line. A number given here wins over the
   * variant's `lines`.
   */
  numberOfLines?: number;
  onPress?: (id: string) => void;
  /** Lies over the picture. */
  renderActions?: (id: string) => ReactNode;
  style: Style;
}

interface Variant {
  lines: number;
  containerStyleName?: string;
  /**
   * Takes the place of the shared `drawActions`. It runs even when there is no `renderActions`,
   * and then gets undefined.
   */
  drawActions?: (actions: ReactNode) => ReactNode;
}

const drawActions = (actions: ReactNode) => <View styleName="actions">{actions}</View>;

const createItemView = (name: string, variant: Variant) =>
  connectStyle(ext(name))(
    ({
      id,
      title,
      subtitle = '',
      imageUrl,
      numberOfLines = variant.lines,
      onPress,
      renderActions,
      style,
    }: GridItemProps) => (
      <Touchable
        onPress={onPress && (() => onPress(id))}
        style={style.container}
        styleName={variant.containerStyleName}
      >
        <ImageBackground
          source={getImageSource(imageUrl)}
          style={style.imageContainer}
          imageStyle={style.image}
        >
          {(variant.drawActions ?? drawActions)(renderActions?.(id))}
        </ImageBackground>
        <View style={style.textContainer}>
          <Subtitle numberOfLines={1} style={style.title}>
            {title}
          </Subtitle>
          <Caption numberOfLines={numberOfLines} style={style.subtitle}>
            {subtitle}
          </Caption>
        </View>
        <Divider styleName="line" />
      </Touchable>
    ),
  );

/**
 * Made once as the module loads, so the component types stay the same between renders and can be
 * compared by identity.
 */
export const FullGridRowItemView = createItemView('FullGridRowItemView', { lines: 2 });
export const HalfGridRowItemView = createItemView('HalfGridRowItemView', { lines: 3 });
export const FeaturedGridRowItemView = createItemView('FeaturedGridRowItemView', {
  lines: 2,
  containerStyleName: 'flexible',
  // The inner `drawActions` is the module's constant, not this property, so the call does not
  // recurse.
  drawActions: (actions) => <Tile>{drawActions(actions)}</Tile>,
});
