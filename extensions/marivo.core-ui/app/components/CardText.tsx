import type { ReactNode } from 'react';
import { SoftHyphens, type Style, type TextProps, View } from '~/platform/kit';
import { TextComponent } from './TextComponent';

interface Props extends Omit<TextProps, 'style'> {
  text: ReactNode;
  style?: { container?: Style; text?: Style };
}

/** A text of a card, or the element that a screen puts in its place. */
export const CardText = ({ text, style, ...props }: Props) =>
  typeof text === 'object' && text !== null ? (
    <View style={style?.container}>{text}</View>
  ) : (
    <TextComponent
      {...props}
      text={typeof text === 'string' && text ? <SoftHyphens>{text}</SoftHyphens> : text}
      style={style}
    />
  );
