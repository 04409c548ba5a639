/*
 * Checks PlainList through what is on the screen: which rows it draws, which it draws again, and
 * that header and footer survive empty data and failed loads. State kept inside a drawn component,
 * or a log of draws, shows what the final text alone wouldn't.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { FlatList, Text } from 'react-native';
import { setKitDefaults } from '../engine';
import { PlainList } from './PlainList';

const rows = (count: number) => Array.from({ length: count }, (_, id) => ({ id }));
const renderItem = () => <Text>row</Text>;

// Both counts exceed the ten rows a FlatList draws first by default, so a first batch alone can't
// pass.
test('draws every row, also later ones, where something else scrolls', () => {
  const { rerender } = render(
    <PlainList data={rows(40)} renderItem={renderItem} scrollEnabled={false} />,
  );
  expect(screen.getAllByText('row')).toHaveLength(40);
  rerender(<PlainList data={rows(60)} renderItem={renderItem} scrollEnabled={false} />);
  expect(screen.getAllByText('row')).toHaveLength(60);
});

/**
 * Filled at each draw of a Row and shared by the module, so a test empties it before it counts.
 */
const drawn: string[] = [];
const Row = ({ text, children }: { text: string; children?: ReactNode }) => {
  drawn.push(text);
  return <Text>{children}</Text>;
};
/**
 * `mark` changes how a row looks while its item stays the same, so comparing items alone would
 * miss it.
 */
const List = ({ texts, mark }: { texts: string[]; mark?: string }) => (
  <PlainList
    data={texts}
    // Made anew at each render, as most screens do.
    renderItem={({ item }) => (
      <>
        <Row text={item}>{item === mark ? <Text>marked</Text> : null}</Row>
      </>
    )}
  />
);

test('draws only the rows again that look different', () => {
  const { rerender } = render(<List texts={['a', 'b', 'c']} />);
  drawn.length = 0;
  rerender(<List texts={['a', 'b', 'c']} />);
  expect(drawn).toEqual([]);

  // The second row has a new text and the third a new child under the old text; "a" is equal in
  // both and must not be drawn.
  rerender(<List texts={['a', 'x', 'c']} mark="c" />);
  expect(drawn).toEqual(['x', 'c']);
  expect(screen.getByText('marked')).toBeOnTheScreen();
});

test('keeps its header and footer while it is empty', () => {
  render(
    <PlainList
      data={[]}
      renderItem={renderItem}
      ListHeaderComponent={<Text>header</Text>}
      ListFooterComponent={<Text>footer</Text>}
      ListEmptyComponent={<Text>empty</Text>}
    />,
  );
  // queryByText gives null for a missing text, so one check covers all three.
  expect(['header', 'empty', 'footer'].map((text) => screen.queryByText(text))).not.toContain(null);
});

/**
 * The count lives in the component: mounted anew, it would fall back to 0.
 */
function Counter({ name }: { name: string }) {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`${name} ${count}`}</Text>;
}

test.each([undefined, false])(
  'a failed reload leaves header and footer what they hold (scrolls: %s)',
  (scrollEnabled) => {
    // Without this default a failure draws nothing, and there would be no text to look for.
    setKitDefaults({ renderLoadFailure: () => <Text>failed</Text> });
    const list = (hasFailed: boolean, loading: boolean) => (
      <PlainList
        data={rows(2)}
        renderItem={renderItem}
        scrollEnabled={scrollEnabled}
        ListHeaderComponent={<Counter name="header" />}
        ListFooterComponent={<Counter name="footer" />}
        onRefresh={() => {}}
        onLoadMore={() => {}}
        hasFailed={hasFailed}
        loading={loading}
      />
    );
    const { rerender } = render(list(false, false));
    fireEvent.press(screen.getByText('header 0'));
    fireEvent.press(screen.getByText('footer 0'));
    // A 1 that is still there proves that header and footer were updated in place, not mounted
    // again.
    const show = (hasFailed: boolean, loading: boolean) => {
      rerender(list(hasFailed, loading));
      expect(screen.getByText('header 1')).toBeOnTheScreen();
      expect(screen.getByText('footer 1')).toBeOnTheScreen();
    };
    // No end was reached before this load, so its failure counts as a failed reload and shows the
    // notice before the rows.
    show(false, true);
    show(true, false);
    expect(screen.getByText('failed')).toBeOnTheScreen();
    show(false, true);
    show(false, false);
    // The same for a further page.
    act(() => screen.UNSAFE_getByType(FlatList).props.onEndReached({ distanceFromEnd: 0 }));
    // The end was reached with 2 rows and nothing loading, so this load is the page asked for, and
    // its failure shows after the rows.
    show(false, true);
    show(true, false);
    expect(screen.getByText('failed')).toBeOnTheScreen();
  },
);
