/*
 * Wraps a folder layout in a screen and, on the root screen, may put a picture into its header.
 * The guard around it supplies the folder with its visible children, so the layout is not drawn
 * for one that is replaced by a placeholder.
 */
import { useLayoutEffect } from 'react';
import { Screen } from '~/platform/kit';
import { getRouteParams } from '../services/navigation';
import type { ScreenComponent } from '../types';
import { HeaderBackground } from './header/HeaderBackground';
import { withChildrenRequired } from './withChildrenRequired';

/** Makes a screen of a folder layout; at the root of the app it draws its own header. */
export function withSubNavigationScreen(Layout: ScreenComponent): ScreenComponent {
  return withChildrenRequired(function FolderScreen(props) {
    const { navigation, navigationBarImage, showTitle, fitContainer, shortcut, styleName } = props;
    const { backgroundImageEnabledFirstScreen } = props;
    const { isRootScreen } = getRouteParams(props);
    const title = showTitle ? (shortcut.title ?? '') : '';

    // Runs before the screen is painted. It depends on the title's text instead of the shortcut,
    // so a new folder object with the same title doesn't set the header again.
    useLayoutEffect(() => {
      if (!backgroundImageEnabledFirstScreen || !navigationBarImage || !isRootScreen) return;
      const settings = {
        backgroundImage: navigationBarImage,
        backgroundImageEnabledFirstScreen,
        fitContainer,
        showTitle,
      };
      navigation.setOptions({
        headerBackground: () => <HeaderBackground settings={settings} alwaysShow />,
        title,
      });
    }, [
      navigation,
      isRootScreen,
      navigationBarImage,
      backgroundImageEnabledFirstScreen,
      fitContainer,
      showTitle,
      title,
    ]);

    return (
      <Screen styleName={styleName} testID="screen.subNavigation">
        <Layout {...props} />
      </Screen>
    );
  });
}
