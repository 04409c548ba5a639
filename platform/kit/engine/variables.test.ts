/*
 * Checks the look-up of theme variables and the helpers for fonts, colours and line heights, all
 * through the kit's public entry. The variables are one set for the whole module, so each test
 * that reads them replaces the set first.
 */
import {
  calculateLineHeight,
  changeColorAlpha,
  createScopedResolver,
  registerFontFaces,
  resolveFontFamily,
  resolveVariable,
  setThemeVariables,
} from '~/platform/kit';

describe('theme variables', () => {
  // In the last row the longer key `marivo.shop.bar` matches first but holds 1, which has no
  // `size`. The look-up must then go back to the shorter `marivo` and find 5 there.
  test.each([
    ['under the extension name', { 'marivo.shop': { bar: { size: 5 } } }],
    ['nested', { marivo: { shop: { bar: { size: 5 } } } }],
    ['flat', { 'marivo.shop.bar.size': 5 }],
    ['behind a dead end', { 'marivo.shop.bar': 1, marivo: { 'shop.bar': { size: 5 } } }],
  ])('are found when stored %s', (_form, variables) => {
    setThemeVariables(variables);
    expect(resolveVariable('marivo.shop.bar.size')).toBe(5);
    // The path goes on beyond the number 5, and a value that is not an object ends the search.
    expect(resolveVariable('marivo.shop.bar.size.width')).toBeUndefined();
    // Only own keys count, or this would return what every object inherits.
    expect(resolveVariable('constructor')).toBeUndefined();
  });

  test('belong to an extension first, then to all', () => {
    setThemeVariables({ 'marivo.ui': { radius: 0, gone: null }, radius: 4, gone: 5, gutter: 8 });
    const resolve = createScopedResolver('marivo.ui');
    // The extension's 0 is a value and wins over 4, while its null counts as missing and lets the
    // common 5 through.
    expect(['radius', 'gone', 'gutter', 'none'].map(resolve)).toEqual([0, 5, 8, undefined]);
  });
});

test('a family, a weight and a style give the loaded face', () => {
  registerFontFaces({ Rubik: { regular: 'R', bold: 'B', italic: 'I', boldItalic: 'BI' } });
  expect(resolveFontFamily('Rubik-Regular', null)).toBe('R');
  // There is no face for 500 itself; it has to give the bold one.
  expect(resolveFontFamily('Rubik', '500')).toBe('B');
  expect(resolveFontFamily('Rubik', '400', 'italic')).toBe('I');
  expect(resolveFontFamily('Rubik', 'bold', 'italic')).toBe('BI');
  // A family that was never registered passes through unchanged, whatever the weight.
  expect(resolveFontFamily('Arial', 'bold')).toBe('Arial');
});

test.each([
  ['#f00', 'rgba(255, 0, 0, 0.4)'],
  ['#ff000080', 'rgba(255, 0, 0, 0.4)'],
  ['rgb(1, 2, 3)', 'rgba(1, 2, 3, 0.4)'],
  ['rgba(1,2,3,1)', 'rgba(1, 2, 3, 0.4)'],
  ['tomato', 'tomato'],
  [undefined, undefined],
])('%s at an alpha of 0.4 is %s', (colour, expected) => {
  // The new alpha replaces one the colour already has, and what cannot be parsed comes back as it
  // was.
  expect(changeColorAlpha(colour, 0.4)).toBe(expected);
});

test('a missing font size gives no line height', () => {
  expect([calculateLineHeight(15), calculateLineHeight(undefined)]).toEqual([21, undefined]);
});
