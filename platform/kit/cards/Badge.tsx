/*
 * Draws a short text in a pill. The theme entry has two parts, containerStyle for the view and
 * textStyle for the caption, and the caller's style of the same name follows each, so that it
 * wins.
 */
import { View } from '../containers';
import { connectStyle } from '../engine/connectStyle';
import type { KitProps, Style, StyleInput } from '../engine/kit';
import { Caption } from '../texts';

export interface BadgeProps extends KitProps {
  containerStyle?: StyleInput;
  textStyle?: StyleInput;
}

/**
 * styleName is taken out of the props, since the spread would otherwise hand it on to View, which
 * looks up variants of its own with it.
 */
function BadgeView({
  containerStyle,
  textStyle,
  style,
  styleName: _,
  children,
  ...props
}: BadgeProps & { style: Style }) {
  return (
    <View {...props} style={[style.containerStyle, containerStyle]}>
      <Caption numberOfLines={1} style={[style.textStyle, textStyle]}>
        {children}
      </Caption>
    </View>
  );
}

/** A few characters in a pill. */
export const Badge = connectStyle('trellik.ui.Badge')(BadgeView);
