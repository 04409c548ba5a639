/*
 * Checks the pickers, the text input and the links of the kit by what is shown and pressed, and
 * isSelected by direct calls. The components are imported from the kit's index, as an app would do
 * it.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import {
  DateTimePickerModal,
  DropDownMenu,
  LinkText,
  RadioButtons,
  TextInput,
} from '~/platform/kit';
import { isSelected } from './options';

// Rows hold the rule, the option, the chosen record and the answer. The first two options have the
// member, so titles don't matter and false isn't 0; the rest lack it, so content decides unless
// nothing is chosen.
test.each([
  ['by their value, 0 and "" included', { value: 0 }, { value: 0, title: 'other' }, true],
  ['by their value, false included', { value: false }, { value: 0 }, false],
  [
    'by all they hold where they lack the member',
    { name: 'a', tags: [1] },
    { name: 'a', tags: [1] },
    true,
  ],
  ['by all they hold, differing', { name: 'a', tags: [1] }, { name: 'a', tags: [2] }, false],
  ['with nothing chosen', { name: 'a' }, null, false],
])('options are told apart %s', (_rule, option, selected, expected) => {
  expect(isSelected(option, selected, 'value')).toBe(expected);
});

test('a drop-down shows the choice, else the first option, and hands over the record itself', () => {
  const options = [
    { title: 'All', value: 0 },
    { title: 'Vienna', value: 1 },
  ];
  const choose = jest.fn();
  const draw = (selectedOption?: object) => (
    <DropDownMenu testID="menu" {...{ options, selectedOption }} onOptionSelected={choose} />
  );
  const { rerender, toJSON } = render(draw());
  expect(screen.getByText('All')).toBeTruthy();
  // The record has no title: Vienna comes from the option with the same value.
  rerender(draw({ value: 1 }));
  expect(screen.getByText('Vienna')).toBeTruthy();

  fireEvent.press(screen.getByTestId('menu'));
  // The button reads Vienna now, so All stands in the list alone and getByText finds just one.
  fireEvent.press(screen.getByText('All'));
  // toBe asks for the same object; an equal copy would fail.
  expect(choose.mock.calls[0][0]).toBe(options[0]);

  rerender(<DropDownMenu options={[]} />);
  expect(toJSON()).toBeNull();
});

test('radio buttons compare records by content and report the chosen one again', () => {
  const select = jest.fn();
  const option = { label: 'Female', value: { title: 'Female', value: 'f' } };
  // The spread makes another object, so only a comparison by content can check the button.
  render(<RadioButtons options={[option]} selectedValue={{ ...option.value }} onSelect={select} />);
  expect(screen.getByRole('radio', { checked: true })).toBeTruthy();
  fireEvent.press(screen.getByText('Female'));
  expect(select).toHaveBeenCalledWith(option.value, option);
});

test('an Android phone asks for the date, then for the time', () => {
  // Has to be a Jest mock already: jest.mocked changes the type only.
  const open = jest.mocked(DateTimePickerAndroid.open);
  const confirm = jest.fn();
  const dialog = { confirmText: 'OK', cancelText: 'Cancel', onCancel: jest.fn() };
  render(
    <DateTimePickerModal open date={new Date(0)} mode="datetime" onConfirm={confirm} {...dialog} />,
  );
  // Looks up the last call at each answer: the first answer opens the time dialog, and the second
  // has to reach the handler of that one.
  const answer = (date: Date) => open.mock.lastCall?.[0].onValueChange?.({} as any, date);
  expect(open.mock.lastCall?.[0].mode).toBe('date');
  answer(new Date(1));
  expect(open.mock.lastCall?.[0].mode).toBe('time');
  answer(new Date(2));
  // Dates one millisecond apart show whose answer is handed over: the time dialog's, not the
  // first.
  expect(confirm).toHaveBeenCalledWith(new Date(2));
});

test('an input shows its border while it has the focus', () => {
  const style = { withBorder: { borderColor: 'red' }, withoutBorder: { borderColor: 'grey' } };
  render(<TextInput testID="input" style={style} />);
  const input = screen.getByTestId('input');
  expect(input).toHaveStyle({ borderColor: 'grey' });
  fireEvent(input, 'focus');
  expect(input).toHaveStyle({ borderColor: 'red' });
});

// Written text, opened address and type: the phone number loses its spaces, and the web address
// without a scheme gets one.
test.each([
  ['+43 1 5130222', 'tel:+4315130222', 'phone'],
  ['anna@tesmar.at', 'mailto:anna@tesmar.at', 'email'],
  ['www.tesmar.at/a?b=1', 'http://www.tesmar.at/a?b=1', 'url'],
])('the link %s opens %s', (written, url, type) => {
  const press = jest.fn();
  // Text on both sides, with a lone less-than sign, must not hide the link. getByText matches
  // whole texts, so the link has to be an element of its own.
  const text = `5 < 6, see ${written} there`;
  render(<LinkText onPress={press}>{text}</LinkText>);
  fireEvent.press(screen.getByText(written));
  expect(press).toHaveBeenCalledWith(url, { type, text: written });
});
