import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Style } from '../engine/kit';
import { Text } from '../texts';

interface HtmlListItemProps {
  /** A bullet or a number, as a text or drawn by the caller. */
  prefix: ReactNode;
  /** The list's font, for a prefix that is a text. */
  fontStyle: Style;
  style: Style;
  children: ReactNode;
}

// Themes written for pages pull items together by 10.
const GAP = 14;

export function HtmlListItem({ prefix, fontStyle, style, children }: HtmlListItemProps) {
  const { marginTop, marginBottom = 0, ...content } = style;
  return (
    <View style={{ flexDirection: 'row', marginTop, marginBottom: marginBottom + GAP }}>
      {typeof prefix === 'string' ? (
        <Text style={[fontStyle, { minWidth: 16, marginRight: 6 }]}>{prefix}</Text>
      ) : (
        prefix
      )}
      <View style={[content, { flex: 1 }]}>{children}</View>
    </View>
  );
}
