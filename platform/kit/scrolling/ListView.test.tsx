/*
 * Draws a list, changes its props as a screen would while it loads, and checks what is shown and
 * when further rows are asked for. Scrolling, layout and reaching the end are events fired by
 * hand, as the test renderer measures nothing. The clock is fake, so whatever the list puts off
 * happens when a test moves the time on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, FlatList, RefreshControl, Text } from 'react-native';
import { setKitDefaults } from '../engine';
import { ListView, type ListViewProps } from './ListView';

interface Place {
  id: string;
  city: string;
}

/**
 * The index keeps ids apart when a city comes twice, and makes them depend on the order: Wien is
 * 'Wien 1' after Graz but 'Wien 0' before it. Each call builds new records, even for the same
 * cities.
 */
const places = (...cities: string[]): Place[] =>
  cities.map((city, index) => ({ id: `${city} ${index}`, city }));

const List = (props: Partial<ListViewProps<Place>>) => (
  <ListView
    testID="list"
    renderRow={(place) => <Text testID="row">{place.id}</Text>}
    ListEmptyComponent={<Text>Nothing here</Text>}
    {...props}
  />
);

const spinners = () => screen.UNSAFE_queryAllByType(ActivityIndicator);
/**
 * Texts come in the order of the tree, so comparing the whole array also checks where headers and
 * messages stand.
 */
const texts = () => screen.UNSAFE_getAllByType(Text).map(({ props }) => props.children);
const list = () => screen.getByTestId('list');
/**
 * Read anew at each call, since a redraw makes new elements and a kept one would show old props.
 */
const control = () => list().props.refreshControl.props.control;
const reachEnd = () => fireEvent(list(), 'endReached');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('loading, empty, filled and reloading are four looks', () => {
  const { rerender } = render(<List loading />);
  expect(spinners()).toHaveLength(1);
  expect(screen.queryByText('Nothing here')).toBeNull();

  rerender(<List data={[]} />);
  expect(spinners()).toHaveLength(0);
  expect(screen.getByText('Nothing here')).toBeOnTheScreen();

  rerender(<List data={places('Graz', 'Wien')} />);
  expect(texts()).toEqual(['Graz 0', 'Wien 1']);
  expect(control().props.refreshing).toBe(false);

  // With rows on the screen, loading turns the wheel of the refresh control; the rows stay, and
  // the empty text doesn't return.
  rerender(<List data={places('Graz', 'Wien')} loading />);
  expect(texts()).toEqual(['Graz 0', 'Wien 1']);
  expect(control().props.refreshing).toBe(true);
});

test.each([
  ['ios', 0, true],
  ['ios', 300, false],
  ['android', 300, true],
] as const)(
  '%s, at %i points: a list that reloads by itself shows its wheel: %s',
  (os, y, isShown) => {
    device?.set({ os });
    const data = places('Graz');
    const { rerender } = render(<List data={data} onRefresh={jest.fn()} />);
    const size = { width: 390, height: 800 };
    const scrolled = { contentOffset: { x: 0, y }, contentSize: size, layoutMeasurement: size };
    // The position has to be reported before the reload starts, because the list decides by it
    // whether to show the wheel. Nobody has pulled here: loading simply becomes true.
    fireEvent.scroll(list(), { nativeEvent: scrolled });
    rerender(<List data={data} onRefresh={jest.fn()} loading />);
    // iPhones move the rows to show it.
    expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(isShown);
    device?.set({ os: 'android' });
  },
);

test('asks for further rows once for each length, and never while it loads', () => {
  const onLoadMore = jest.fn();
  // The same array goes into several draws, so that loading is the one thing that changes between
  // them.
  const twoRows = places('Graz', 'Wien');
  const { rerender } = render(<List data={twoRows} loading onLoadMore={onLoadMore} />);
  reachEnd();
  expect(onLoadMore).not.toHaveBeenCalled();

  // The end was reached during the load. That isn't lost: the call comes as soon as loading is
  // over, without a second event.
  rerender(<List data={twoRows} onLoadMore={onLoadMore} />);
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  rerender(<List data={twoRows} loading onLoadMore={onLoadMore} />);
  expect(spinners()).toHaveLength(1);
  // This load was asked for at the end of the list, so its spinner is the one shown and the
  // refresh wheel stays still.
  expect(control().props.refreshing).toBe(false);

  // The load brought nothing new. At two rows the list has asked already, so reaching the end
  // again stays without effect until a third row comes.
  rerender(<List data={twoRows} onLoadMore={onLoadMore} />);
  reachEnd();
  expect(onLoadMore).toHaveBeenCalledTimes(1);

  rerender(<List data={places('Graz', 'Wien', 'Linz')} onLoadMore={onLoadMore} />);
  reachEnd();
  expect(onLoadMore).toHaveBeenCalledTimes(2);
});

test('rows that fit the screen are followed by others, though nobody can scroll', () => {
  const onLoadMore = jest.fn();
  // Reports the height of the list and that of its rows; 300 in 800 leaves nothing to scroll, so
  // no end would be reached by hand.
  const lay = (height: number, contentHeight: number) => {
    fireEvent(list(), 'layout', { nativeEvent: { layout: { height, width: 390, x: 0, y: 0 } } });
    fireEvent(list(), 'contentSizeChange', 390, contentHeight);
  };
  const { rerender } = render(<List data={places('Graz')} onLoadMore={onLoadMore} />);
  // Draws first and reports the new height afterwards, as layout follows a draw. The 200 ms then
  // let a delayed call happen; without a height given, the last one reported still counts.
  const show = (props: Partial<ListViewProps<Place>>, contentHeight?: number) => {
    rerender(<List onLoadMore={onLoadMore} {...props} />);
    if (contentHeight) fireEvent(list(), 'contentSizeChange', 390, contentHeight);
    act(() => jest.advanceTimersByTime(200));
  };
  lay(800, 300);
  act(() => jest.advanceTimersByTime(200));
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  show({ data: places('Graz', 'Wien') });
  expect(onLoadMore).toHaveBeenCalledTimes(2);
  // A page may bring records that give no row.
  show({ data: places('Graz', 'Wien'), loadedCount: 9 });
  // Still two rows, but the count of loaded records has changed, and that is enough to ask once
  // more.
  expect(onLoadMore).toHaveBeenCalledTimes(3);
  // Rows that don't fit were still as high as the old ones when they came.
  show({ data: places('Graz', 'Wien', 'Linz') }, 2000);
  // The height of 2000 arrives before the wait is over, so the call that the old 300 would have
  // caused doesn't come.
  expect(onLoadMore).toHaveBeenCalledTimes(3);
  // In another order the list begins with its first rows.
  show({ data: places('Wien', 'Graz') }, 300);
  expect(onLoadMore).toHaveBeenCalledTimes(4);
});

test('says where rows are missing, and loads just them again', () => {
  setKitDefaults({ renderLoadFailure: (retry) => <Text onPress={retry}>failed</Text> });
  const load = { onLoadMore: jest.fn(), onRefresh: jest.fn() };
  const data = places('Graz', 'Wien');
  const { rerender, unmount } = render(<List data={data} {...load} />);
  // This request is what makes the later failure one of a further page: its message stands below
  // the rows, and its retry calls onLoadMore.
  reachEnd();
  rerender(<List data={data} loading {...load} />);
  expect(screen.queryByText('failed')).toBeNull();
  rerender(<List data={data} hasFailed {...load} />);
  expect(texts()).toEqual(['Graz 0', 'Wien 1', 'failed']);
  // After a failure, reaching the end doesn't ask again by itself; pressing the message does.
  reachEnd();
  expect(load.onLoadMore).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('failed'));
  expect(load.onLoadMore).toHaveBeenCalledTimes(2);

  // A newly mounted list has asked for no further page, so the same props now mean that the first
  // load failed. The message stands on top and its retry refreshes.
  unmount();
  render(<List data={data} hasFailed {...load} />);
  expect(texts()).toEqual(['failed', 'Graz 0', 'Wien 1']);
  fireEvent.press(screen.getByText('failed'));
  // One call in all: the earlier press on the message below the rows didn't refresh.
  expect(load.onRefresh).toHaveBeenCalledTimes(1);
});

test('another question begins at the top, and its failure is none of a further page', () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  setKitDefaults({ renderLoadFailure: () => <Text>failed</Text> });
  const onLoadMore = jest.fn();
  // Question 'a' stands before the spread, so a test step can replace it. The function may name
  // rerender before its declaration, as it first runs after it.
  const show = (props: Partial<ListViewProps<Place>>) =>
    rerender(<List question="a" onLoadMore={onLoadMore} {...props} />);
  const { rerender } = render(<List question="a" data={places('Graz', 'Wien')} />);
  show({ data: places('Graz', 'Wien', 'Linz') });
  expect(scroll).not.toHaveBeenCalled();
  // Leaves a request open under question 'a'. If it still counted under 'b', the failure below
  // would be shown as that of a further page.
  reachEnd();
  show({ data: places('Wien'), question: 'b', loading: true });
  expect(scroll).toHaveBeenCalledWith({ offset: 0, animated: false });
  show({ data: places('Wien'), question: 'b', hasFailed: true });
  expect(screen.queryByText('failed')).toBeNull();
  // The spy sits on the prototype that all lists share, so it has to go before the next test.
  scroll.mockRestore();
});

test('a refreshed list asks for its further rows again', () => {
  const onLoadMore = jest.fn();
  const onRefresh = jest.fn();
  const data = places('Graz');
  const { rerender } = render(<List data={data} onRefresh={onRefresh} onLoadMore={onLoadMore} />);
  reachEnd();
  // Pulling must make the list forget that it has asked at one row; otherwise the unchanged length
  // would block the second call below.
  act(() => control().props.onRefresh());
  rerender(<List data={data} loading onRefresh={onRefresh} onLoadMore={onLoadMore} />);
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(control().props.refreshing).toBe(true);

  rerender(<List data={data} onRefresh={onRefresh} onLoadMore={onLoadMore} />);
  reachEnd();
  expect(onLoadMore).toHaveBeenCalledTimes(2);
});

test.each([
  ['fewer rows', places('Linz', 'Wels'), false],
  ['the first rows loaded anew', places('Graz', 'Wien', 'Linz'), true],
])('%s may be followed by others as before', (_change, rows, isLoaded) => {
  const onLoadMore = jest.fn();
  const { rerender } = render(<List data={places('Graz', 'Wien')} onLoadMore={onLoadMore} />);
  const show = (data: Place[], loading = false) =>
    rerender(<List data={data} loading={loading} onLoadMore={onLoadMore} />);
  reachEnd();
  show(places('Graz', 'Wien', 'Linz'));
  if (isLoaded) {
    // Uses up the request for three rows, so that the same three rows loaded anew are a real test.
    // With fewer rows, it is the request made at two that must not stand in the way.
    reachEnd();
    act(() => jest.advanceTimersByTime(300));
    show(places('Graz', 'Wien', 'Linz'), true);
  }
  // Drops the calls made on the way here, so that the count below belongs to the final rows.
  onLoadMore.mockClear();
  show(rows);
  reachEnd();
  expect(onLoadMore).toHaveBeenCalledTimes(1);
});

test('puts a header before each run of rows, and the featured record before all', () => {
  // Graz comes back after Wien and gets a second header: a header marks a change from the row
  // before, not a group of all equal cities.
  const sections: Partial<ListViewProps<Place>> = {
    data: places('Graz', 'Graz', 'Wien', 'Graz'),
    getSectionId: (place) => place.city,
    renderSectionHeader: (city: string) => <Text>{city}</Text>,
  };
  const { rerender } = render(<List {...sections} />);
  expect(texts()).toEqual(['Graz', 'Graz 0', 'Graz 1', 'Wien', 'Wien 2', 'Graz', 'Graz 3']);

  rerender(
    <List
      {...sections}
      hasFeaturedItem
      renderFeaturedItem={(place) => <Text>{`Featured: ${place.id}`}</Text>}
    />,
  );
  // The featured record leaves the rows, so the first run goes on with 'Graz 1' and still has its
  // header.
  expect(texts().slice(0, 3)).toEqual(['Featured: Graz 0', 'Graz', 'Graz 1']);
});

test("takes its style from a screen's whole record", () => {
  const screenStyle = {
    backgroundColor: 'red',
    list: { backgroundColor: 'white' },
    listContent: { padding: 10 },
  };
  render(<List data={places('Graz')} style={screenStyle} />);
  // White comes from the record's own entry for the list; the red beside it belongs to the screen
  // and must not win.
  expect(list()).toHaveStyle({ backgroundColor: 'white' });
  // The content style is an array that may hold other entries too, so the check asks just that the
  // padding is among them.
  expect(list().props.contentContainerStyle).toEqual(expect.arrayContaining([{ padding: 10 }]));
});
