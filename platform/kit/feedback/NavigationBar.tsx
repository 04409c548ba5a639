/*
 * Draws a header bar with a left, a centre and a right slot, padded at the top for the phone's own
 * bar. The resolved style serves twice: its drawable part goes on the outer view, and its named
 * parts style the views inside.
 */
import type { ReactNode } from 'react';
import { View } from '../containers';
import { drawInside, type KitProps, useResolvedStyle } from '../engine/kit';
import { useSafeInsets } from '../engine/useSafeInsets';
import { TextLimit, Title } from '../texts';

export interface NavigationBarProps extends Omit<KitProps, 'children'> {
  /**
   * Drawn only while `centerComponent` is null or undefined; an empty title draws nothing.
   */
  title?: string;
  /**
   * Both side slots are drawn even when empty, so the theme's shares of 1, 3 and 1 keep the title
   * centred.
   */
  leftComponent?: ReactNode;
  /** Stands in place of the title. */
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
}

const connection = { styleName: 'trellik.ui.NavigationBar' };

/** A bar of its own for pages outside the navigators. Props it doesn't know have no effect. */
export function NavigationBar({
  title,
  leftComponent,
  centerComponent,
  rightComponent,
  style,
  styleName,
  testID,
}: NavigationBarProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  // With an inset of 24 the bar gets a `paddingTop` of 24, or 0 when a variant sets `isInline`. It
  // overrides the padding in `resolved.native`, but `parts.container` comes later and can still
  // change it.
  const { top } = useSafeInsets();
  const parts = resolved.style;
  return drawInside(
    resolved,
    <TextLimit value={1}>
      <View
        testID={testID}
        style={[resolved.native, { paddingTop: parts.isInline ? 0 : top }, parts.container]}
      >
        <View style={parts.componentsContainer}>
          <View style={parts.leftComponent}>{leftComponent}</View>
          <View style={parts.centerComponent}>
            {centerComponent ??
              (title ? (
                <Title numberOfLines={1} style={parts.title}>
                  {title}
                </Title>
              ) : null)}
          </View>
          <View style={parts.rightComponent}>{rightComponent}</View>
        </View>
      </View>
    </TextLimit>,
  );
}
