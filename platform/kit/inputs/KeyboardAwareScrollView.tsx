/*
 * Draws a scroll view that makes room for the keyboard, with the style and behaviour of the kit's
 * scroll views. The style is resolved first, useScroller turns it and the other props into those
 * of the native view, and the result is drawn inside the resolved style.
 */
import { KeyboardAwareScrollView as AwareScrollView } from '../engine/keyboard';
import { drawInside, type StyleConnection, type StyleInput, useResolvedStyle } from '../engine/kit';
import type { ScrollerProps } from '../scrolling/scrollerTypes';
import { useScroller } from '../scrolling/useScroller';

export type KeyboardAwareScrollViewProps = Omit<ScrollerProps, 'style'> & {
  style?: StyleInput;
  styleName?: string;
  /** Space kept free between the focused input and the keyboard. */
  extraScrollHeight?: number;
};

/**
 * Shares the theme entry of ScrollView, so a change there shows here as well.
 */
const connection: StyleConnection = { styleName: 'trellik.ui.ScrollView', startsAfresh: true };

/** A scroll view that keeps the focused input above the keyboard. */
export function KeyboardAwareScrollView({
  style,
  styleName,
  extraScrollHeight = 0,
  ...props
}: KeyboardAwareScrollViewProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  // Gets the resolved style, not the caller's `style`, which may still need the theme.
  const scroller = useScroller({ ...props, style: resolved.native });
  return drawInside(
    resolved,
    scroller.frame(
      <AwareScrollView
        keyboardShouldPersistTaps="handled"
        {...scroller.props}
        bottomOffset={extraScrollHeight}
      />,
    ),
    true,
  );
}
