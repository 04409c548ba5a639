/*
 * Reads the bar's settings and the shortcuts from the store and hands them to RouteConfigProvider,
 * which builds the navigation. It also asks for the header's picture ahead of time.
 */
import { Image } from 'react-native';
import { useSelector } from 'react-redux';
import {
  getAllShortcuts,
  getExtensionSettings,
  getFirstShortcut,
} from '~/extensions/trellik.application/app/state/selectors';
import { toMediaAddress } from '~/platform/device/addresses';
import { ext } from '../const';
import type { Screens } from '../types';
import { RouteConfigProvider } from './RouteConfigProvider';

/** The app's navigation as the configuration describes it. */
export function NavigationProvider({ screens }: { screens: Screens }) {
  const settings = useSelector((state) => getExtensionSettings(state, ext()));
  const shortcuts = useSelector(getAllShortcuts);
  const firstShortcut = useSelector(getFirstShortcut);

  // Without an answer the header loads the picture when it draws it.
  if (settings.backgroundImage) {
    // Stands in the render itself, so each render asks again. The empty catch keeps a failed
    // download from becoming an unhandled rejection.
    Image.prefetch(toMediaAddress(settings.backgroundImage)).catch(() => {});
  }

  return (
    <RouteConfigProvider
      key="route_provider"
      screens={screens}
      shortcuts={shortcuts}
      firstShortcut={firstShortcut}
      navBarSettings={settings}
    />
  );
}
