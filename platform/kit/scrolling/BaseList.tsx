import {
  type ComponentType,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useMemo,
  useRef,
} from 'react';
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
import { useEndInView } from './useEndInView';
import { useRowsInReach } from './useRowsInReach';
import { useTopOfAnswer } from './useTopOfAnswer';

export interface BaseListProps<Item>
  extends Omit<FlatListProps<Item>, 'onRefresh' | 'refreshing' | 'style'> {
  ref?: Ref<FlatList<Item>>;
  style?: StyleInput;
  onRefresh?: (() => void) | null;
  refreshing?: boolean | null;
  refreshControlStyle?: StyleInput;
  /** Keeps the focused input of a row above the keyboard. */
  keyboardAware?: boolean;
  /** How many records are loaded, where a record isn't a row. */
  loadedCount?: number;
  /** See `MoreRowsProps`. */
  question?: string;
  /** Stands between the header and the rows. */
  notice?: ReactNode;
  /** Stands between the rows and the footer. */
  ending?: ReactNode;
}

const drawPart = (Part: ComponentType | ReactElement | null | undefined) =>
  Part && !isValidElement(Part) ? <Part /> : (Part as ReactElement | null);

const drawScroller = (props: ScrollViewProps): ReactElement<ScrollViewProps> => (
  <Scroller {...(props as ScrollerProps)} />
);
const drawKeyboardAware = (props: ScrollViewProps): ReactElement<ScrollViewProps> => (
  <KeyboardAwareScrollView {...props} />
);
const drawContainer = (props: ScrollViewProps): ReactElement<ScrollViewProps> => (
  <Container {...props} />
);

/** In browsers, lists ask what scrolls for its element, 20 times a second until they get it. */
const nameElement = (view: View | null) =>
  view && Object.assign(view, { getScrollableNode: () => view });

function Container({
  ref,
  testID,
  style,
  contentContainerStyle,
  children,
}: ScrollViewProps & { ref?: Ref<View> }) {
  const element = useRef<View>(null);
  useImperativeHandle(ref, () => nameElement(element.current)!, []);
  return (
    <View ref={element} testID={testID} style={[style, contentContainerStyle]}>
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

const join = (first: ReactNode, second: ReactNode) =>
  first || second ? (
    <>
      {first}
      {second}
    </>
  ) : undefined;

/** Stands in something else that scrolls, and so draws all its rows. */
function WholeList<Item>({ data, ...list }: FlatListProps<Item>) {
  const { count, start, rest } = useRowsInReach(data?.length ?? 0);
  const rows = rest ? Array.from(data!).slice(0, count) : data;
  return (
    <FlatList
      {...list}
      ListHeaderComponent={join(drawPart(list.ListHeaderComponent), start)}
      ListFooterComponent={join(rest, drawPart(list.ListFooterComponent))}
      data={rows}
      initialNumToRender={rows?.length ?? 0}
      renderScrollComponent={drawContainer}
    />
  );
}

/** React Native's list with the kit's way of scrolling and refreshing. */
export function BaseList<Item>({
  style,
  onRefresh,
  refreshing,
  refreshControlStyle,
  keyboardAware,
  loadedCount,
  question,
  notice,
  ending,
  renderItem,
  ref,
  ...props
}: BaseListProps<Item>) {
  const end = useEndInView({ ...props, loadedCount });
  const top = useTopOfAnswer(question, ref);
  const drawRow = useMemo(
    () =>
      renderItem &&
      ((info: ListRenderItemInfo<Item>) => {
        end.rowDrawn(info.index);
        return <ListRow draw={renderItem} info={info} />;
      }),
    [renderItem, end.rowDrawn],
  );
  const list = {
    ref: top,
    windowSize: 11,
    ...props,
    ...end.handlers,
    // Wrapped with and without them, or the parts would start anew and lose what they hold.
    ListHeaderComponent: join(drawPart(props.ListHeaderComponent), notice),
    ListFooterComponent: join(ending, drawPart(props.ListFooterComponent)),
    renderItem: drawRow,
    style: style as FlatListProps<Item>['style'],
  };
  if (props.scrollEnabled === false) return <WholeList {...list} />;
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
