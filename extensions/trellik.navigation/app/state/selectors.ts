import {
  getExtensionSettings,
  getFirstShortcut,
} from '~/extensions/trellik.application/app/state/selectors';
import { ext, TAB_BAR } from '../const';

export const getNavInitialized = (state: any): boolean =>
  state[ext()]?.navigationInitialized ?? false;

/** Whether the app's main layout is the tab bar. */
export const isTabBarNavigation = (state: any): boolean =>
  getFirstShortcut(state)?.screens?.[0]?.canonicalName === TAB_BAR;

/** How the configuration decorates the navigation bar, for screens that draw it themselves. */
export function mapExtensionSettingsToProps(state: any) {
  const { backgroundImage, backgroundImageEnabledFirstScreen, showTitle, fitContainer } =
    getExtensionSettings(state, ext());
  return {
    navigationBarImage: backgroundImage as string | undefined,
    backgroundImageEnabledFirstScreen: backgroundImageEnabledFirstScreen as boolean | undefined,
    showTitle: showTitle as boolean | undefined,
    fitContainer: fitContainer as boolean | undefined,
  };
}
