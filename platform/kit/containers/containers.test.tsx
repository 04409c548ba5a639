/*
 * Checks the layout rules of the containers through the kit's public entry: positions, mounting,
 * and the filling of grid rows.
 */
import { render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Animated } from 'react-native';
import { Button, GridRow, groupIntoRows, Row, Text, View } from '~/platform/kit';

const styleOf = (testID: string) => screen.getByTestId(testID).props.style;

// h- and v- name the axes of the screen. A View runs downwards, so h-end becomes alignItems; a Row
// runs sideways, so the same name becomes justifyContent. The variants horizontal and vertical
// swap the two.
test.each([
  [View, 'h-end v-center', { alignItems: 'flex-end', justifyContent: 'center' }],
  [View, 'v-center horizontal h-end', { alignItems: 'center', justifyContent: 'flex-end' }],
  [Row, 'h-end v-start', { alignItems: 'flex-start', justifyContent: 'flex-end' }],
  [Row, 'vertical h-end v-start', { alignItems: 'flex-end', justifyContent: 'flex-start' }],
  [Button, 'h-start', { justifyContent: 'flex-start' }],
])(
  'positions are those of the screen, whichever way the container runs (%#)',
  (Box, names, style) => {
    render(<Box testID="box" styleName={names} />);
    expect(styleOf('box')).toMatchObject(style);
  },
);

/**
 * Counts mounts: the effect has no dependencies, so a redraw alone does not call it.
 */
const mounted = jest.fn();
function Child() {
  useEffect(mounted, []);
  return null;
}

test('the end of an animation does not mount the children anew', () => {
  const draw = (opacity: unknown) => (
    <View style={{ opacity }}>
      <Child />
    </View>
  );
  const { rerender } = render(draw(new Animated.Value(0)));
  // The opacity turns from an animated value into a plain number. If the view changed its root
  // component with it, React would mount Child a second time.
  rerender(draw(1));
  expect(mounted).toHaveBeenCalledTimes(1);
});

test('rows of a grid hold what fits, in order', () => {
  const span = (item: string) => (item === 'wide' ? 2 : undefined);
  expect(groupIntoRows(['a', 'b', 'c'], 2)).toEqual([['a', 'b'], ['c']]);
  // The first item leaves one place free, the wide one needs two and opens a row, which it fills,
  // so b opens the third.
  expect(groupIntoRows(['a', 'wide', 'b', 'c'], 2, span)).toEqual([['a'], ['wide'], ['b', 'c']]);
  expect(groupIntoRows([], 3)).toEqual([]);
});

test('a missing last cell leaves its place empty', () => {
  render(
    <GridRow columns={3} testID="row">
      <Text>a</Text>
      {null}
      <Text>b</Text>
    </GridRow>,
  );
  // The null is dropped, so b moves up to the second place and the third cell is the empty one.
  expect(screen.getByTestId('row').children).toHaveLength(3);
});
