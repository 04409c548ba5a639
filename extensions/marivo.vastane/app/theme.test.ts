/*
 * Checks the finished style sheet from the outside: each case of the table sets theme variables,
 * builds the sheet and reads one value at a path. Two more tests look at the defaults of fonts and
 * at how the sheet is merged into the whole theme tree. The variables are state shared through the
 * kit, so `sheetOf` has to run before anything that reads them.
 */
import { StyleSheet } from 'react-native';
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import { commonThemeVariables } from '~/extensions/trellik.theme/app/services/commonThemeVariables';
import { setThemeVariables } from '~/platform/kit';
import { getTheme } from './getTheme';
import { createStyles } from './theme';

/**
 * A missing step yields undefined instead of throwing, which is also what the case of the unset
 * height expects.
 */
const read = (tree: object, path: string[]) => path.reduce((value: any, key) => value?.[key], tree);

/** The sheet of a theme that sets nothing but these variables. */
function sheetOf(variables: object) {
  // The given variables are spread last and win over the common ones. The merge is shallow: an
  // object such as `text` replaces the whole common entry.
  setThemeVariables({ ...commonThemeVariables, ...variables });
  return createStyles();
}

const button = (variant: string, property: string) => ['trellik.ui.Button', variant, property];
const couponField = (property: string) => [
  'marivo.loyalty.LoyaltyScreen',
  'textInputStyle',
  property,
];
/**
 * These carry their number under `fontSize`, the shape that the fallbacks in `getButtonValues`
 * read. From the height of 44 the large button comes out at 52, 8 more than the base.
 */
const sizes = { primaryButtonHeight: { fontSize: 44 }, primaryButtonBorderWidth: { fontSize: 3 } };
const colors = { primaryButtonBackgroundColor: '#111111', primaryButtonBorderColor: '#222222' };
const pointsRadius = ['marivo.loyalty.LoyaltyPoints', 'container', 'borderRadius'];
const fulfilled = ['marivo.loyalty.BountyDetailsScreen', 'fullfilledRequirementIconStyle', 'color'];

// A row holds the name of the case, the variables, the path into the sheet and the expected value.
test.each<[string, object, string[], unknown]>([
  [
    'a width of 1 is a hairline',
    { buttonBaseBorderWidth: 1 },
    button('.general', 'borderWidth'),
    StyleSheet.hairlineWidth,
  ],
  [
    'a width of 0 counts as given',
    { buttonBaseBorderWidth: 0, ...sizes },
    button('.general', 'borderWidth'),
    0,
  ],
  [
    'no width falls back',
    { buttonBaseBorderWidth: null, ...sizes },
    button('.general', 'borderWidth'),
    3,
  ],
  ['no height falls back', sizes, button('.lg-pelna-button', 'height'), 52],
  ['no height at all stays unset', {}, button('.lg-pelna-button', 'height'), undefined],
  [
    'fields keep a border beside borderless buttons',
    { buttonBaseBorderWidth: 0, ...colors },
    couponField('borderWidth'),
    2,
  ],
  [
    'that border has the colour of the button',
    { buttonBaseBorderWidth: 0, ...colors },
    couponField('borderColor'),
    '#111111',
  ],
  [
    'other fields have the border of buttons',
    { buttonBaseBorderWidth: 2, ...colors },
    couponField('borderColor'),
    '#222222',
  ],
  ['a radius as a number', { pointsBorderRadius: 8 }, pointsRadius, 8],
  ['a radius as a font', { pointsBorderRadius: { fontSize: 12 } }, pointsRadius, 12],
  [
    'the old default of the icon colour gives way',
    { fullfilledRequirementIconColor: '#222222', featuredColor: '#abcdef' },
    fulfilled,
    '#abcdef',
  ],
])('%s', (_, variables, path, expected) => {
  expect(read(sheetOf(variables), path)).toBe(expected);
});

test('fonts fall back to the family of the body text', () => {
  // Called for its effect on the variables; the returned sheet isn't needed, as `getFontStyles`
  // reads the theme itself.
  sheetOf({ text: { fontFamily: 'Lato' } });
  expect(getFontStyles()).toEqual({
    fontFamily: 'Lato',
    fontWeight: 'normal',
    fontStyle: 'normal',
  });
  // An explicit null is kept as the weight, whereas the omitted one above became 'normal'.
  expect(getFontStyles('', null).fontWeight).toBeNull();
  expect(getFontStyles(7 as any)).toEqual({});
  // Without a family in the body text there is nothing to fall back to, so weight and style are
  // left out too.
  sheetOf({ text: {} });
  expect(getFontStyles()).toEqual({});
});

test("the sheet's entries replace those of extensions whole and extend those of the kit", () => {
  sheetOf({});
  const tree = getTheme();
  // An exact match: a key left over from the extension's own style would fail it. The match below
  // allows further keys, so the kit's `fontSize` may stand beside '.bold-font'.
  expect(tree['trellik.web-view.WebViewWithShareScreen'].pdfStyle).toEqual({ flex: 1 });
  expect(tree['trellik.ui.Title']).toMatchObject({
    fontSize: expect.any(Number),
    '.bold-font': {},
  });
});
