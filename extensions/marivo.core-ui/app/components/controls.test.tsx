/*
 * Exercises the button group, the radio group and the sort list through what a user sees or
 * presses. The components keep no choice of their own, so the tests play the owner: they collect
 * the reported values and, where a new one should show, render again with it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { createStore } from 'redux';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { Text } from '~/platform/kit';
import { ButtonGroup } from './ButtonGroup';
import { Radio } from './Radio';
import { Sort } from './Sort';

describe('Radio.Group', () => {
  const choose = jest.fn();

  // The `null` between the buttons must neither break the group nor count as a choice.
  test('selects the button of its value and reports every press', () => {
    render(
      <Radio.Group value="b" onChange={choose}>
        <Radio value="a" onPress={choose}>
          <Text>A</Text>
        </Radio>
        {null}
        <Radio value="b" onPress={choose}>
          <Text>B</Text>
        </Radio>
      </Radio.Group>,
    );
    const [a, b] = screen.getAllByRole('radio');
    // The checked state may arrive under either name on the rendered element, so both are read.
    expect(
      [a, b].map((radio) => radio.props['aria-checked'] ?? radio.props.accessibilityState?.checked),
    ).toEqual([false, true]);
    // "b" is selected already and is still reported. The group's value stays "b" throughout, since
    // nothing renders it again.
    fireEvent.press(b);
    fireEvent.press(a);
    expect(choose.mock.calls).toEqual([['b'], ['a']]);
  });
});

// The trailing `false` must not count as a button, or "two" would get a gap after it.
test.each([
  ['horizontal', 'marginRight'],
  ['vertical', 'marginBottom'],
])('a %s group leaves gaps between its buttons only', (styleName, side) => {
  render(
    <ButtonGroup styleName={styleName} gutter="lg">
      <Text testID="one" style={{ margin: 99 }} />
      <Text testID="two" />
      {false}
    </ButtonGroup>,
  );
  const [one, two] = ['one', 'two'].map((id) =>
    StyleSheet.flatten(screen.getByTestId(id).props.style),
  );
  // 20 is what the large gutter resolves to here. The margin of 99 is gone because the group
  // replaces a button's style instead of merging it.
  expect(one[side]).toBe(20);
  expect(one.margin).toBeUndefined();
  expect(two[side]).toBe(0);
});

// Starts without an order, so no directions show. "Punkte" gives "-points", as descending is
// listed first there. After the new value is rendered, "Punkte" and "Viele" are both marked and
// stay silent; "Wenige" then gives "points". Five rows of steps thus leave two calls.
test('a sort list reports the field with its first direction, then the chosen direction', () => {
  const onChange = jest.fn();
  const settings = {
    sortFields: [
      { key: 'name', label: 'Name', showOrderFields: true },
      {
        key: 'points',
        label: 'Punkte',
        showOrderFields: true,
        orderFields: [
          { key: 'descending', label: 'Viele' } as const,
          { key: 'ascending', label: 'Wenige' } as const,
        ],
      },
    ],
  };
  const draw = (value: string) => <Sort value={value} settings={settings} onChange={onChange} />;
  render(draw(''), { wrapper: withStore(createStore(() => ({}))) });
  expect(screen.queryByText('Viele')).toBeNull();
  fireEvent.press(screen.getByText('Punkte'));
  screen.rerender(draw('-points'));
  fireEvent.press(screen.getByText('Punkte'));
  fireEvent.press(screen.getByText('Viele'));
  fireEvent.press(screen.getByText('Wenige'));
  expect(onChange.mock.calls).toEqual([['-points'], ['points']]);
});
