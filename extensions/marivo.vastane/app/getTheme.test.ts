/*
 * Checks the themes of the demo configuration for readable texts, for includes that lead somewhere
 * and for a full set of variables. The variables are state shared through the kit: apply sets them
 * before each test of a theme, and resolveVariable and getTheme then read them. Colours are
 * compared by the WCAG contrast ratio, with 4.5 as the lowest that passes.
 */
import type { ThemeAttributes } from '~/config';
import { readDemoConfiguration } from '~/config/demo';
import { commonThemeVariables } from '~/extensions/trellik.theme/app/services/commonThemeVariables';
import { INCLUDE, resolveVariable, type Style, setThemeVariables } from '~/platform/kit';
import { getTheme } from './getTheme';

const themes = readDemoConfiguration('http://server')
  .included.filter(({ type }) => type === 'trellik.core.themes')
  .map(({ attributes }) => attributes as ThemeAttributes);

/**
 * The theme's variables are spread last and win over the common ones. The spread is shallow, so a
 * nested group such as 'trellik.navigation' replaces the common group whole.
 */
const apply = (variables: object = {}) =>
  setThemeVariables({ ...commonThemeVariables, ...variables });

/**
 * Turns an sRGB channel between 0 and 1 into linear light: 0.5 becomes about 0.214, while 0 and 1
 * stay as they are.
 */
const channel = (value: number) =>
  value <= 0.03928 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;

/**
 * Needs six hex digits, read in pairs: '#ffffff' gives 1. A short '#fff' has a single pair, so
 * green and blue would be missing and the result NaN.
 */
function luminance(color: string) {
  const [red, green, blue] = color.match(/[\da-f]{2}/gi)!.map((byte) => parseInt(byte, 16) / 255);
  return 0.2126 * channel(red) + 0.7152 * channel(green) + 0.0722 * channel(blue);
}

/**
 * Sorting by luminance makes the order of the arguments irrelevant. Black and white give 1.05 /
 * 0.05 = 21, two equal colours give 1.
 */
function contrast(one: string, other: string) {
  const [dark, light] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

const SURFACES = ['backgroundColor', 'paperColor', 'modalBackgroundColor'];

/** Texts and what they stand on. */
const GROUNDS: [text: string, surfaces: string[]][] = [
  ['text.color', SURFACES],
  ['caption.color', SURFACES],
  ['featuredColor', SURFACES],
  ['backgroundColor', ['featuredColor']],
  ['primaryButtonText.color', ['primaryButtonBackgroundColor']],
  ['secondaryButtonTextColor', ['secondaryButtonBackgroundColor', 'featuredColor']],
  ['modalBackgroundColor', ['modalHighlightColor']],
  ['onboardingText.color', ['onboardingBackgroundColor']],
  ['onboardingButtonText.color', ['onboardingButtonBackgroundColor']],
  ['pointsText.color', ['pointsBackgroundColor']],
  ['chipText.color', ['chipColor']],
  ['cardSubTitle.color', ['surface']],
  ['cardSectionAction.color', ['cardSectionBackgroundColor']],
  ['filterFieldFontStyle.color', ['itemButtonNeutralFillColor', 'searchBoxBackgroundColor']],
  ['itemButtonActiveTextColor', ['itemButtonActiveFillColor']],
  ['trellik.navigation.navBarText.color', ['trellik.navigation.navBarBackground']],
  ['trellik.navigation.tabbarItemText.color', ['trellik.navigation.mainNavBackground']],
  ['trellik.navigation.mainNavSelectedItemTextColor', ['trellik.navigation.mainNavBackground']],
  ['trellik.navigation.featuredNavBarTitleColor', ['featuredColor']],
  ['trellik.navigation.subNavItemColor', ['trellik.navigation.subNavItemBackground']],
];

/**
 * One row for each pair, so 'text.color' with its three surfaces becomes three tests and a failure
 * names the exact pair.
 */
const TEXTS = GROUNDS.flatMap(([text, surfaces]) => surfaces.map((surface) => [text, surface]));

describe.each(themes.map((theme) => [theme.title, theme] as const))('%s', (_, theme) => {
  beforeEach(() => apply(theme.settings?.variables));

  test.each(TEXTS)('%s can be read on %s', (text, surface) =>
    expect(contrast(resolveVariable(text), resolveVariable(surface))).toBeGreaterThanOrEqual(4.5),
  );

  it('builds a tree whose entries include only what exists', () => {
    const tree = getTheme();
    // Names are collected at every depth but looked up among the top-level entries of the tree.
    // Comparing with an empty list makes a failure print the missing names.
    const included = new Set<string>();
    const collect = (record: Style) => {
      for (const name of record[INCLUDE] ?? []) included.add(name);
      for (const value of Object.values(record)) {
        if (value && typeof value === 'object') collect(value);
      }
    };
    collect(tree);
    expect([...included].filter((name) => !(name in tree))).toEqual([]);
  });
});

// The first theme in the configuration is the measure. Its navigation variables are laid beside
// the top-level ones, so a missing nested name is noticed too. Other themes may have more
// variables than the first.
it('leaves out no variable of the built-in theme in another one', () => {
  const [names, ...others] = themes.map(({ settings }) =>
    Object.keys({ ...settings?.variables, ...settings?.variables?.['trellik.navigation'] }),
  );
  for (const other of others) expect(other).toEqual(expect.arrayContaining(names));
});
