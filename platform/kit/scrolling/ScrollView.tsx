/*
 * Resolves the style under the scroll view's own entry and hands the native part to Scroller,
 * which does the scrolling.
 */
import type { Ref } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import { drawInside, type StyleInput, useResolvedStyle } from '../engine/kit';
import { Scroller } from './Scroller';
import type { ScrollerProps } from './scrollerTypes';

export type ScrollViewProps = Omit<ScrollerProps, 'style'> & {
  style?: StyleInput;
  styleName?: string;
  ref?: Ref<NativeScrollView>;
};

const connection = { styleName: 'trellik.ui.ScrollView', startsAfresh: true };

/**
 * Everything besides the two style props, the ref included, reaches Scroller unchanged.
 */
export function ScrollView({ style, styleName, ...props }: ScrollViewProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  return drawInside(resolved, <Scroller {...props} style={resolved.native} />, true);
}
