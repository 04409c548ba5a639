/*
 * Checks `GenericTree` through one fake component, `Shelf`, which is registered like a real one.
 * Its props steer it: `loads` names what it announces, `hasData` is what it reports, and its label
 * shows which shortcut reached it. The tests cover the drawing of nested nodes, the running of
 * loads and the text for an empty tree.
 */
import { act, render, screen } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { Text, View } from 'react-native';
import { GenericTree } from './GenericTree';
import {
  type GenericComponentNode,
  registerGenericTreeComponent,
  type TreeComponentProps,
  useTreeLoads,
} from './treeComponents';

jest.mock('~/extensions/trellik.state/app/getExtension', () => ({
  getExtension: () => undefined,
}));

const load = jest.fn();

/** Loads under its own name, and tells whether it has something to show. */
function Shelf({ label, loads = [], hasData, ...tree }: TreeComponentProps & any) {
  useTreeLoads(
    tree.componentMounted,
    loads.map((name: string) => ({ name, func: () => load(name) })),
  );
  // Reports only when told to, so a test can also have a component that stays silent.
  useEffect(() => {
    if (hasData !== undefined) tree.reportData(hasData);
  }, [hasData, tree.reportData]);
  return (
    <View testID={tree.testID}>
      <Text>{`${label} of ${tree.shortcut.title}`}</Text>
      {tree.children as ReactNode}
    </View>
  );
}
registerGenericTreeComponent('Shelf', Shelf);

const shelf = (props: object) => ({ name: 'Shelf', props }) as GenericComponentNode;
const labels = () => screen.UNSAFE_queryAllByType(Text).map((text) => text.props.children);
const draw = (components: GenericComponentNode[], props = {}) =>
  render(<GenericTree components={components} shortcut={{ title: 'the shop' }} {...props} />);

// A reset also drops the implementation that a test has set, such as the rejection of "b".
beforeEach(() => load.mockReset());

// "toString" stands for a name that plain objects inherit: a careless lookup would find a function
// there. The child `{}` has no name at all, and the text as children is no node.
test('draws nodes with their children, and skips what nobody has registered', () => {
  draw([
    { name: 'toString', props: { children: shelf({ label: 'lost' }) } },
    {
      ...shelf({ label: 'bread', children: [{}, shelf({ label: 'rolls' })] }),
      id: 'outer',
    },
    shelf({ label: 'cake', shortcut: { title: 'the café' }, children: shelf({ label: 'tart' }) }),
    shelf({ label: 'jam', children: 'no component' }),
  ]);
  // A shortcut in a node's own props beats the one of the tree, but only for that node: "cake"
  // gets the café, while its child "tart" gets the shop again.
  expect(labels()).toEqual([
    'bread of the shop',
    'rolls of the shop',
    'cake of the café',
    'tart of the shop',
    'jam of the shop',
  ]);
  expect(screen.getByTestId('outer')).toBeOnTheScreen();
});

test('runs each announced load once, and all of them at a refresh', async () => {
  // A rejected load must not keep the tree in its loading state.
  load.mockImplementation((name) => (name === 'b' ? Promise.reject(new Error('no')) : undefined));
  const status: boolean[] = [];
  let refresh = () => {};
  draw([shelf({ loads: ['a', 'b'] }), shelf({ loads: ['b', 'c', 'c'] })], {
    onLoadStatusChange: (isLoading: boolean) => status.push(isLoading),
    onFetchFunctionReceived: (next: () => void) => {
      refresh = next;
    },
  });
  await act(async () => {});
  // The first shelf brings "a" and "b". Of "b", "c", "c" from the second only one "c" is new.
  expect(load.mock.calls.flat()).toEqual(['a', 'b', 'c']);
  expect(status.at(-1)).toBe(false);

  load.mockClear();
  // The refresh runs all three as one batch, hence exactly one true and one false at the end.
  await act(async () => refresh());
  expect(load.mock.calls.flat()).toEqual(['a', 'b', 'c']);
  expect(status.slice(-2)).toEqual([true, false]);
});

test('says that it is empty when all its components have said so, and keeps them mounted', () => {
  const empty = [shelf({ hasData: false }), shelf({ hasData: false })];
  const text = { emptyStateText: 'Nothing yet' };
  const { rerender } = draw(empty, text);
  expect(screen.getByText('Nothing yet')).toBeOnTheScreen();
  // The shelves are hidden, not removed, so they can still report data later.
  expect(screen.UNSAFE_getAllByType(Shelf)).toHaveLength(2);

  // Name and position stay the same, so the second shelf keeps its path and its new report
  // replaces the old one.
  const withData = [shelf({ hasData: false }), shelf({ hasData: true })];
  rerender(<GenericTree components={withData} shortcut={{ title: '' }} {...text} />);
  expect(screen.queryByText('Nothing yet')).toBeNull();

  // One that says nothing has something to show.
  draw([...empty, shelf({})], text);
  // Two reports for three components are not enough to call the tree empty.
  expect(screen.queryByText('Nothing yet')).toBeNull();
});
