import { createContext, type ReactNode, useMemo } from 'react';
import type { Animated } from 'react-native';
import { useSelector } from 'react-redux';
import { getAppStyle } from '~/extensions/trellik.theme/app/state/selectors';
import { View } from '~/platform/kit';
import { createNavigatonStyles, type HeaderStyleSets } from '../services/HeaderStyles';
import type { NavBarSettings } from './header/HeaderBackground';

export const NavigationStylesContext = createContext<HeaderStyleSets | undefined>(undefined);

interface NavigationStylesProviderProps {
  animationDriver: Animated.Value;
  navBarSettings: NavBarSettings;
  children: ReactNode;
}

/** Builds the headers' looks from the theme; draws nothing until one is applied. */
export function NavigationStylesProvider({
  animationDriver,
  navBarSettings,
  children,
}: NavigationStylesProviderProps) {
  const theme = useSelector(getAppStyle);
  const isThemeApplied = Object.keys(theme).length > 0;
  // While rendering, not in an effect: the navigators below read the looks in this very pass.
  const styles = useMemo(
    () =>
      isThemeApplied
        ? createNavigatonStyles({ theme, animationDriver, navBarSettings })
        : undefined,
    [isThemeApplied, theme, animationDriver, navBarSettings],
  );
  if (!isThemeApplied) return null;
  return (
    <NavigationStylesContext.Provider value={styles}>
      <View styleName="flexible">{children}</View>
    </NavigationStylesContext.Provider>
  );
}
