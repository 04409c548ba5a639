/*
 * Draws a row of pressable dots and marks the one at `activeIndex`. It keeps no state: the parent
 * passes the index, and a press only hands the dot's position to a callback, so the mark moves
 * once the parent passes a new index.
 */
import { useContext } from 'react';
import { Pressable, View } from 'react-native';
import { type KitProps, type StyleInput, useResolvedStyle } from '../engine/kit';
import { PagerContext } from './PagerContext';

export interface PageIndicatorsProps extends Omit<KitProps, 'children'> {
  count: number;
  activeIndex: number;
  /** Called with a pressed dot; inside a pager the dots turn its pages by themselves. */
  onSelect?: (index: number) => void;
  dotStyle?: StyleInput;
  /** Laid over `dotStyle`. */
  activeDotStyle?: StyleInput;
}

const connection = { styleName: 'trellik.ui.PageIndicators' };
/**
 * Only upwards and downwards: a dot's room of 24 becomes 44 high to the finger, while sideways it
 * would reach into the neighbouring dots.
 */
const hitSlop = { top: 10, bottom: 10 };

/** One dot a page, the shown one marked. */
export function PageIndicators({
  count,
  activeIndex,
  onSelect,
  dotStyle,
  activeDotStyle,
  style,
  styleName,
  testID,
}: PageIndicatorsProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const { dot, activeDot } = resolved.style;
  const turnTo = useContext(PagerContext);
  // The caller's own handler goes before the pager's. With neither, the dots are disabled and lose
  // their button role, and merely show the position.
  const select = onSelect ?? turnTo;
  return (
    <View testID={testID} style={resolved.native} pointerEvents="box-none">
      {Array.from({ length: count }, (_, index) => {
        const isActive = index === activeIndex;
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
            key={index}
            testID={`pageIndicators.${index}`}
            role={select ? 'button' : undefined}
            aria-label={`${index + 1} / ${count}`}
            aria-current={isActive}
            disabled={!select}
            hitSlop={hitSlop}
            onPress={() => select?.(index)}
            style={resolved.style.room}
          >
            <View style={[dot, dotStyle, isActive && [activeDot, activeDotStyle]]} />
          </Pressable>
        );
      })}
    </View>
  );
}
