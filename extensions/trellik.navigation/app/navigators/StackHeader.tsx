/*
 * Draws the header of a stack screen with the library's Header, after reworking its options. The
 * left side is first joined with its addition, then each item is put behind a failure boundary and
 * both sides are measured. The measured widths come back through state as minimum widths of the
 * side containers, and HeaderRoom hands them on to what is drawn inside. A header is therefore
 * drawn with widths of 0 first and again once the layout is known.
 */
import {
  Header,
  type StackHeaderProps,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { type ReactNode, useMemo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { FailureBoundary } from '~/platform/app-builder';
import { TextLimit } from '~/platform/kit';
import { HeaderRoom } from '../components/header/HeaderRoom';
import type { ScreenHeaderOptions } from '../types';

type DrawItem = (props: object) => ReactNode;
type Side = 'headerLeft' | 'headerRight';

/**
 * Runs draw as a component of its own. A boundary catches only what fails in the components below
 * it, so calling draw straight inside guard would let the error past.
 */
const Item = ({ draw, props }: { draw: DrawItem; props: object }) => draw(props);
const drawNothing = () => null;

const guard =
  (draw: DrawItem): DrawItem =>
  (props) => (
    <FailureBoundary renderFailure={drawNothing}>
      <Item draw={draw} props={props} />
    </FailureBoundary>
  );

const besideEachOther = { flexDirection: 'row', alignItems: 'center', gap: 8 } as const;

/** What the menu draws at the left and what stands beside it; one that fails leaves the other. */
function joinLeftSide({ headerLeft, headerLeftAddition, ...options }: ScreenHeaderOptions) {
  // Without an addition the item stays as it is, even undefined, so that an empty side is still
  // recognised as empty later.
  if (!headerLeftAddition) return { ...options, headerLeft };
  const drawMenuItem = headerLeft && guard(headerLeft as DrawItem);
  const drawAddition = guard(headerLeftAddition as DrawItem);
  return {
    ...options,
    headerLeft: (props: object) => (
      <View testID="header.button.left" style={besideEachOther}>
        {drawMenuItem?.(props)}
        {drawAddition(props)}
      </View>
    ),
  };
}

/**
 * Flattens first, since a style may be an array or missing. A paddingLeft of 8 and a paddingRight
 * of 4 give 12; no style gives 0.
 */
const getPadding = (style: unknown) => {
  const { paddingLeft = 0, paddingRight = 0 }: ViewStyle =
    StyleSheet.flatten(style as ViewStyle) ?? {};
  return Number(paddingLeft) + Number(paddingRight);
};

/** The library's header. An item that fails leaves its place empty; a long title is cut at the items. */
export function StackHeader(props: StackHeaderProps) {
  const [widths, setWidths] = useState({ headerLeft: 0, headerRight: 0 });
  // Kept while the options stay the same, because the larger memo below depends on this object and
  // would otherwise be rebuilt at every render.
  const given = useMemo(
    () => joinLeftSide(props.options as ScreenHeaderOptions) as StackNavigationOptions,
    [props.options],
  );
  // The measured view lies inside the container, so the container's padding has to be added: 40
  // measured and 12 of padding reach 52. A side without an item counts as 0, even if a width from
  // an earlier item is still stored.
  const getReach = (side: Side) =>
    given[side] ? widths[side] + getPadding(given[`${side}ContainerStyle`]) : 0;
  const left = getReach('headerLeft');
  const right = getReach('headerRight');
  const options = useMemo(() => {
    const drawSide = (side: Side) => {
      const draw = given[side] && guard(given[side] as DrawItem);
      // Merges into the latest known widths, so that when both sides report together neither
      // overwrites the other.
      const measure = ({ nativeEvent }: LayoutChangeEvent) =>
        setWidths((known) => ({ ...known, [side]: nativeEvent.layout.width }));
      // Stays undefined for an empty side, so the library doesn't get a function that draws
      // nothing.
      return draw && ((item: object) => <View onLayout={measure}>{draw(item)}</View>);
    };
    return {
      ...given,
      headerLeft: drawSide('headerLeft'),
      headerRight: drawSide('headerRight'),
      headerTitle:
        typeof given.headerTitle === 'function'
          ? guard(given.headerTitle as DrawItem)
          : given.headerTitle,
      // Else the sides share what the title leaves, whatever stands in them, and it covers them.
      headerLeftContainerStyle: [given.headerLeftContainerStyle, { minWidth: left }],
      headerRightContainerStyle: [given.headerRightContainerStyle, { minWidth: right }],
      headerTitleContainerStyle: [{ flexShrink: 1 }, given.headerTitleContainerStyle],
    };
  }, [given, left, right]);
  const { width } = props.layout;
  // Keeps one object until a number changes, so that readers of the room aren't redrawn for
  // nothing.
  const room = useMemo(() => ({ width, left, right }), [width, left, right]);
  return (
    <TextLimit value={1}>
      <HeaderRoom value={room}>
        <Header {...props} options={options as StackHeaderProps['options']} />
      </HeaderRoom>
    </TextLimit>
  );
}
