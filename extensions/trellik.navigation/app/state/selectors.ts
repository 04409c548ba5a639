import {
  getExtensionSettings,
  getFirstShortcut,
} from '~/extensions/trellik.application/app/state/selectors';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { ext, TAB_BAR } from '../const';
import type { reducer } from './reducer';

const sliceOf = sliceReader<typeof reducer>(ext());

export const getNavInitialized = (state: unknown) => sliceOf(state)?.navigationInitialized ?? false;

/** Whether the app's main layout is the tab bar. */
export const isTabBarNavigation = (state: unknown): boolean =>
  getFirstShortcut(state)?.screens?.[0]?.canonicalName === TAB_BAR;

/** How the configuration decorates the navigation bar, for screens that draw it themselves. */
export function mapExtensionSettingsToProps(state: unknown) {
  const { backgroundImage, backgroundImageEnabledFirstScreen, showTitle, fitContainer } =
    getExtensionSettings(state, ext());
  return {
    navigationBarImage: backgroundImage as string | undefined,
    backgroundImageEnabledFirstScreen: backgroundImageEnabledFirstScreen as boolean | undefined,
    showTitle: showTitle as boolean | undefined,
    fitContainer: fitContainer as boolean | undefined,
  };
}
