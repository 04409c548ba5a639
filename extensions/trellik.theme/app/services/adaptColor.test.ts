/*
 * Each row holds an amount, a colour and the expected result, where undefined means refused input.
 * Covered are short and long hexadecimal, alpha, both function forms, colour names and an amount
 * out of range.
 */
import { adaptColor } from './adaptColor';

test.each<[number, string, string | undefined]>([
  [0.5, '#000000', '#b4b4b4'],
  [-0.45, '#ffffff', '#bdbdbd'],
  [0.2, '#336699', '#7b92b2'],
  [-0.2, '#336699', '#2e5b89'],
  [0, '#AbC', '#aabbcc'],
  [0.5, '#00000080', '#b4b4b480'],
  [0.5, '#0008', '#b4b4b488'],
  [0.1, '#ffff', '#ffffffff'],
  [0.25, 'rgb(10,20,30)', 'rgb(128,129,130)'],
  [0.5, 'rgba(0, 0, 0, 0.5)', 'rgba(180,180,180,0.5)'],
  [0.1, 'white', undefined],
  [0.1, 'red', undefined],
  [2, '#fff', undefined],
  [0.1, '#fffff', undefined],
])('%d of %s is %s', (amount, color, result) => {
  expect(adaptColor(amount, color)).toBe(result);
});
