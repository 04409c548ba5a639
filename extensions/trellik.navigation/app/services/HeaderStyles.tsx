import type { Animated } from 'react-native';
import type { Style } from '~/platform/kit';
import { HeaderBackground, type NavBarSettings } from '../components/header/HeaderBackground';
import { ext } from '../const';

/** Options of a stack's header. The tint colour is the theme's icon style, a record. */
export interface HeaderOptions {
  headerStyle?: Style;
  headerTitleStyle?: Style;
  headerTintColor?: Style;
  headerLeftContainerStyle?: Style;
  headerRightContainerStyle?: Style;
  headerBackground?: () => React.ReactElement;
  headerTransparent?: boolean;
}

type SetName = 'default' | 'clear' | 'noBorder' | 'featured' | 'solidify' | 'boxing' | 'fade';

export type HeaderStyleSets = { readonly [name in SetName]?: HeaderOptions } & {
  readonly statusBarStyle?: 'dark-content' | 'light-content';
};

/**
 * The looks of a header by name, for the theme in use. Read them when rendering: they are empty
 * until the first theme is applied and change with it.
 */
export const HeaderStyles: HeaderStyleSets = {};

interface NavigationStyleSource {
  theme: Style;
  animationDriver?: Animated.Value;
  navBarSettings: NavBarSettings;
}

/** Builds the looks from the theme's navigation bar and puts them into `HeaderStyles`. */
export function createNavigatonStyles({
  theme,
  animationDriver,
  navBarSettings: settings,
}: NavigationStyleSource): HeaderStyleSets | undefined {
  const bar = theme[ext('NavigationBar')];
  if (!bar) return undefined;

  const { container, icon, '.clear': clear, '.no-border': noBorder, '.featured': featured } = bar;
  // The image carries the title.
  const isTitleHidden =
    Boolean(settings.backgroundImage) &&
    !settings.showTitle &&
    !settings.backgroundImageEnabledFirstScreen;
  const hidden = isTitleHidden ? { color: 'transparent' } : {};
  const title = { ...bar.title, ...hidden };

  const draw = (style: Style) => () => <HeaderBackground style={style} settings={settings} />;
  const animate = (name: string): Record<string, Style | undefined> =>
    bar[name]?.(animationDriver) ?? {};

  const standard: HeaderOptions = {
    headerStyle: container,
    headerTitleStyle: title,
    headerTintColor: icon,
    headerLeftContainerStyle: bar.leftContainer,
    headerRightContainerStyle: bar.rightContainer,
    headerBackground: draw(container),
  };

  const sets: HeaderStyleSets = {
    default: standard,
    clear: {
      ...standard,
      headerStyle: { ...container, ...clear?.container },
      headerTitleStyle: { ...title, ...clear?.title },
      headerTransparent: true,
      headerBackground: undefined,
    },
    noBorder: { ...standard, headerStyle: { ...container, ...noBorder?.container } },
    featured: {
      ...standard,
      headerTintColor: { ...icon, ...featured?.icon },
      headerStyle: { ...container, ...featured?.container },
      headerTitleStyle: { ...title, ...featured?.title, ...hidden },
      headerBackground: draw({ ...container, ...featured?.container }),
    },
    get solidify() {
      const animation = animate('solidifyAnimation');
      return {
        ...standard,
        headerTitleStyle: { ...title, ...animation.title, ...hidden },
        headerBackground: draw({ ...animation.container }),
      };
    },
    get boxing() {
      const animation = animate('boxingAnimation');
      const style = { ...container, ...animation.container };
      return {
        ...standard,
        headerStyle: style,
        headerTitleStyle: { ...title, ...animation.title },
        headerBackground: draw(style),
      };
    },
    get fade() {
      const style = {
        ...animate('solidifyAnimation').container,
        ...animate('fadeAnimation').container,
      };
      return { ...sets.solidify, headerBackground: draw(style) };
    },
    statusBarStyle:
      bar.statusBar?.statusBarStyle?.dropdownValue === 'dark' ? 'dark-content' : 'light-content',
  };
  // With their getters: the animated ones are built anew for each screen.
  Object.defineProperties(HeaderStyles, Object.getOwnPropertyDescriptors(sets));
  return sets;
}

/** Header options from several looks; later names win. */
export function composeNavigationStyles(names?: readonly string[]): HeaderOptions {
  if (!names?.length) return {};
  if (!Array.isArray(names)) {
    console.warn('composeNavigationStyles expects to receive array of string stylenames');
    return {};
  }
  return Object.assign({}, ...names.map((name) => HeaderStyles[name as SetName]));
}
