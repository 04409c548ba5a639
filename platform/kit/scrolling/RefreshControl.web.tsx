import { cloneElement, isValidElement, type ReactNode, useRef } from 'react';
import { ActivityIndicator, Pressable, View } from 'react-native';
import { describeIcon, useStyle } from '../engine';
import { Icon } from '../texts';
import type { RefreshControlProps } from './refreshControlTypes';

/** Wheeled up this far at the top, the list reloads. */
const PULL_DISTANCE = 80;

/**
 * A frame around the scroll view: a mouse can't pull, so there is the wheel, and a button below the
 * last row, where it covers none.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  style,
  styleName,
  children,
  testID,
  ...colours
}: RefreshControlProps) {
  const { tintColor, colors, progressBackgroundColor, indicator, ground, button, ...layout } =
    useStyle('trellik.ui.RefreshControl', { style, styleName });
  const color =
    colours.tintColor ?? tintColor ?? [colours.colors ?? colors].flat()[0] ?? button.color;
  const backgroundColor = colours.progressBackgroundColor ?? progressBackgroundColor;
  const onWheel = usePull(refreshing ? undefined : onRefresh);
  const ending = (
    <View style={ground}>
      {refreshing ? null : (
        <Pressable
          testID="refreshControl"
          role="button"
          aria-label={describeIcon('refresh')}
          style={[button, backgroundColor && { backgroundColor }]}
          onPress={onRefresh}
        >
          <Icon name="refresh" color={color} fontSize={18} />
        </Pressable>
      )}
    </View>
  );
  return (
    <View style={layout} testID={testID} {...{ onWheel }}>
      {onRefresh ? addAtEnd(children as ReactNode, ending) : (children as ReactNode)}
      {refreshing ? (
        <View style={[indicator, backgroundColor && { backgroundColor }]}>
          <ActivityIndicator color={color} />
        </View>
      ) : null}
    </View>
  );
}

const addAtEnd = (scroller: ReactNode, ending: ReactNode) =>
  isValidElement<{ children?: ReactNode }>(scroller)
    ? cloneElement(scroller, undefined, scroller.props.children, ending)
    : scroller;

function usePull(onRefresh?: () => void) {
  const pull = useRef({ distance: 0, movedAt: 0, fromTop: false }).current;
  return (event: WheelEvent) => {
    const scroller = (event.currentTarget as HTMLElement).firstElementChild;
    const atTop = !scroller || scroller.scrollTop <= 0;
    // The wheel runs on after a long way up: only a pull that starts at the top counts.
    if (Date.now() - pull.movedAt > 200) Object.assign(pull, { distance: 0, fromTop: atTop });
    pull.movedAt = Date.now();
    if (!atTop || event.deltaY > 0) pull.fromTop = false;
    if (!pull.fromTop) return;
    pull.distance -= event.deltaY;
    if (pull.distance < PULL_DISTANCE) return;
    pull.fromTop = false;
    onRefresh?.();
  };
}
