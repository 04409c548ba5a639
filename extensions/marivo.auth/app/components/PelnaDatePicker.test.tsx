/*
 * Checks at which day the picker starts and what its owner gets back after a choice. The clock is
 * fixed, so that today is the same day in each run.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getStartDate, PelnaDatePicker } from './PelnaDatePicker';

const format = 'DD.MM.YYYY';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 10, 8) }));
afterEach(() => jest.useRealTimers());

// 31.02.2001 fails the strict parsing and falls back to today. Limits count only while no date is
// given, so 05.03.2001 stays despite the later minDate.
test.each([
  ['05.03.2001', {}, '05.03.2001'],
  ['31.02.2001', {}, '10.05.2026'],
  [null, {}, '10.05.2026'],
  [null, { minDate: '01.06.2026' }, '01.06.2026'],
  [null, { maxDate: new Date(2008, 0, 31) }, '31.01.2008'],
  ['05.03.2001', { minDate: '01.06.2026' }, '05.03.2001'],
])('with %s and the limits %j the picker starts at %s', (date, limits, expected) => {
  const start = getStartDate(date, { mode: 'date', format, ...limits });
  // The clock says 8, so the 12 shows that the date mode has moved the time to noon.
  expect(start.format(`${format} HH`)).toBe(`${expected} 12`);
});

test('the chosen date is handed back as text and date; the owner keeps it', () => {
  const onDateChange = jest.fn();
  render(<PelnaDatePicker placeholder="Geburtstag" onDateChange={onDateChange} />);
  fireEvent.press(screen.getByText('Geburtstag'));
  const [{ onValueChange }] = jest.mocked(DateTimePickerAndroid.open).mock.calls[0] as any;
  const chosen = new Date(2001, 2, 5, 12);
  onValueChange({}, chosen);
  expect(onDateChange).toHaveBeenCalledWith('05.03.2001', chosen);
  // The test passes no `date` after the choice, so the placeholder must still be there.
  expect(screen.getByText('Geburtstag')).toBeTruthy();
});
