/*
 * Checks the header looks that are built from theme variables. `applyTheme` sets the variables,
 * creates the styles and has the looks written into the shared `HeaderStyles`, so a test calls it
 * before it reads a look. All themes use the same `driver`, which stands for the scroll position.
 */
import { Animated } from 'react-native';
import { defaultThemeVariables, setThemeVariables } from '~/platform/kit';
import { createStyles } from '../theme';
import { composeNavigationStyles, createNavigatonStyles, HeaderStyles } from './HeaderStyles';

const driver = new Animated.Value(0);
const image = { backgroundImage: 'https://files/bar.png' };

/**
 * `variables` are spread last and can therefore replace the bar's text style or background.
 */
function applyTheme(navBarSettings = {}, variables = {}) {
  const navBarText = { color: '#222222', fontSize: 16 };
  setThemeVariables({
    ...defaultThemeVariables,
    sizes: { window: { width: 375 }, tabBarItemHeight: 60 },
    'trellik.navigation': { navBarText, navBarBackground: '#ffffff', ...variables },
  });
  createNavigatonStyles({ theme: createStyles(), animationDriver: driver, navBarSettings });
}

// The title turns transparent only if there is an image, `showTitle` is off and the image is not
// limited to first screens.
test.each([
  ['no image', {}, '#222222'],
  ['an image that carries the title', image, 'transparent'],
  ['an image and the title', { ...image, showTitle: true }, '#222222'],
  [
    'an image on first screens only',
    { ...image, backgroundImageEnabledFirstScreen: true },
    '#222222',
  ],
])('title colour with %s', (_, settings, color) => {
  applyTheme(settings);
  expect(HeaderStyles.default?.headerTitleStyle?.color).toBe(color);
});

test('a clear header becomes solid while the screen below it scrolls', () => {
  applyTheme();
  // The order matters: `clear` takes the background away and `solidify` puts an animated one back.
  // `headerTransparent` survives because `solidify` has no such key.
  const options = composeNavigationStyles(['clear', 'solidify']);
  expect(options.headerTransparent).toBe(true);
  const { style } = options.headerBackground!().props as any;
  driver.setValue(0);
  expect(style.opacity.__getValue()).toBe(0);
  driver.setValue(275);
  expect(style.opacity.__getValue()).toBe(0.5);
  // Half at 275 would make about 1.64 at 900 in a straight line, so this shows that the opacity
  // stops at 1.
  driver.setValue(900);
  expect(style.opacity.__getValue()).toBe(1);
});

test('another theme reaches whoever holds the styles', () => {
  // Taken before the theme changes: the looks must be replaced inside this object, not by a new
  // one.
  const held = HeaderStyles;
  applyTheme({}, { statusBarStyle: { dropdownValue: 'dark' }, navBarBackground: '#000000' });
  expect(held.default?.headerStyle?.backgroundColor).toBe('#000000');
  expect(held.statusBarStyle).toBe('dark-content');
});

test('a single name is no list of looks', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // A string has a length too, so it passes the check for an empty list and is turned down as no
  // array.
  expect(composeNavigationStyles('clear' as never)).toEqual({});
  expect(warn).toHaveBeenCalled();
});
