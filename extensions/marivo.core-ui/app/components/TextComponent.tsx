import type { ReactNode } from 'react';
import {
  Caption,
  Heading,
  type Style,
  Subtitle,
  Text,
  type TextProps,
  Title,
  View,
} from '~/platform/kit';

interface Props extends Omit<TextProps, 'style'> {
  text?: ReactNode;
  /** "text", "heading", "title", "subtitle" or "caption", in any case. */
  type?: string;
  /** Keeps the place of an empty text. */
  renderWithEmptyText?: boolean;
  style?: { container?: Style; text?: Style };
}

const TYPES: Record<string, typeof Text> = {
  TEXT: Text,
  HEADING: Heading,
  TITLE: Title,
  SUBTITLE: Subtitle,
  CAPTION: Caption,
};

/** A text whose kind is named by a configuration. An empty one takes no room. */
export function TextComponent({
  text = '',
  type = 'TEXT',
  renderWithEmptyText = false,
  style = {},
  ...props
}: Props) {
  if (!text && !renderWithEmptyText) return null;
  const name = typeof type === 'string' ? type.toUpperCase() : 'TEXT';
  if (!Object.hasOwn(TYPES, name)) {
    console.debug(`No text of type "${type}". There are: ${Object.keys(TYPES).join(', ')}.`);
    return null;
  }
  const Element = TYPES[name];
  return (
    <View style={style.container}>
      <Element {...props} style={style.text}>
        {text}
      </Element>
    </View>
  );
}
