/*
 * Checks that a maxLength of 0 sets no native limit, while 20 stays 20 above a value of 4
 * characters.
 */
import { render, screen } from '@testing-library/react-native';
import { TextInput } from './TextInput';

test.each([
  [0, undefined],
  [20, 20],
])('a limit of %s characters reaches the phone as %s', (maxLength, expected) => {
  render(<TextInput testID="input" maxLength={maxLength} value="Anni" />);
  expect(screen.getByTestId('input').props.maxLength).toBe(expected);
});
