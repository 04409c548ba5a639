import type { ReactElement, Ref } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
  type ScrollViewProps,
  View,
} from 'react-native';
import { type StyleInput, useSameElement } from '../engine/kit';
import { KeyboardAwareScrollView } from '../inputs';
import { RefreshControl } from './RefreshControl';
import { Scroller } from './Scroller';
import type { ScrollerProps } from './scrollerTypes';

export interface BaseListProps<Item>
  extends Omit<FlatListProps<Item>, 'onRefresh' | 'refreshing' | 'style'> {
  ref?: Ref<FlatList<Item>>;
  style?: StyleInput;
  onRefresh?: (() => void) | null;
  refreshing?: boolean | null;
  refreshControlStyle?: StyleInput;
  /** Keeps the focused input of a row above the keyboard. */
  keyboardAware?: boolean;
}

const drawScroller = (props: ScrollViewProps): ReactElement<ScrollViewProps> => (
  <Scroller {...(props as ScrollerProps)} />
);
const drawKeyboardAware = (props: ScrollViewProps): ReactElement<ScrollViewProps> => (
  <KeyboardAwareScrollView {...props} />
);
const drawContainer = (props: ScrollViewProps): ReactElement<ScrollViewProps> => (
  <Container {...props} />
);

function Container({
  ref,
  testID,
  style,
  contentContainerStyle,
  children,
}: ScrollViewProps & { ref?: Ref<View> }) {
  return (
    <View ref={ref} testID={testID} style={[style, contentContainerStyle]}>
      {children}
    </View>
  );
}

interface ListRowProps<Item> {
  draw: ListRenderItem<Item>;
  info: ListRenderItemInfo<Item>;
}

/** Lists ask for all their rows again whenever anything around them changes. */
const ListRow = <Item,>({ draw, info }: ListRowProps<Item>) => useSameElement(draw(info));

/** React Native's list with the kit's way of scrolling and refreshing. */
export function BaseList<Item>({
  style,
  onRefresh,
  refreshing,
  refreshControlStyle,
  keyboardAware,
  renderItem,
  ...props
}: BaseListProps<Item>) {
  const list = {
    windowSize: 11,
    ...props,
    renderItem:
      renderItem && ((info: ListRenderItemInfo<Item>) => <ListRow draw={renderItem} info={info} />),
    style: style as FlatListProps<Item>['style'],
  };
  if (props.scrollEnabled === false) {
    // It stands in something else that scrolls: all rows are drawn, at once.
    return (
      <FlatList
        {...list}
        initialNumToRender={props.data?.length ?? 0}
        renderScrollComponent={drawContainer}
      />
    );
  }
  const pulls = onRefresh != null || refreshing != null;
  return (
    <FlatList
      renderScrollComponent={keyboardAware ? drawKeyboardAware : drawScroller}
      refreshControl={
        pulls ? (
          <RefreshControl
            refreshing={refreshing === true}
            onRefresh={onRefresh ?? undefined}
            style={refreshControlStyle}
          />
        ) : undefined
      }
      {...list}
    />
  );
}
