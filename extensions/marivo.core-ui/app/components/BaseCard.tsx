import type { ReactNode } from 'react';
import { connectStyle, type Style, View } from '~/platform/kit';
import { ext } from '../const';
import { shadow } from '../styles/shadow';

interface Props {
  /** 0 to 10: how high the card lies above the page. */
  elevation?: number;
  children?: ReactNode;
  style: Style;
}

const BaseCardView = ({ elevation = 3, children, style }: Props) => (
  <View style={[style, shadow(elevation)]}>{children}</View>
);

/** A surface with rounded corners and a shadow. */
export const BaseCard = connectStyle(ext('BaseCard'))(BaseCardView);
