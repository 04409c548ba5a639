import { AppInitQueue } from '~/extensions/trellik.application/app/services/AppInitQueue';
import { setQueueTargetComplete } from '~/extensions/trellik.application/app/state/actions';
import {
  getConfiguration,
  getExtensionSettings,
} from '~/extensions/trellik.application/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import type { App } from '~/platform/app-builder';
import { Appearance } from '~/platform/device/system';
import { ext } from './const';
import { applyTheme, selectTheme, setThemeResolvers } from './state/actions';
import {
  getActiveTheme,
  getAllThemes,
  getSelectedTheme,
  getTheme,
  getThemeResolvers,
  hasSelectedTheme,
} from './state/selectors';
import type { Theme } from './state/types';

AppInitQueue.addExtension(ext());

export function appWillMount(app: App) {
  app.getStore()!.dispatch(setThemeResolvers(app.getThemes()));
}

export function appDidMount(app: App) {
  const { getState, ...store } = app.getStore()!;
  const dispatch = store.dispatch as AppDispatch;
  const state = getState();
  const theme = findStartTheme(state);
  dispatch(hasSelectedTheme(state) ? applyTheme(theme) : selectTheme(theme.id));
  dispatch(setQueueTargetComplete(ext()));
}

/**
 * The member's choice, else the one for the phone's colour scheme, else the configured one.
 * Ids that name no theme are passed over, so that the start never hangs on them.
 */
function findStartTheme(state: unknown): Theme {
  const themes = getAllThemes(state);
  const { activeTheme, defaultTheme } = getConfiguration(state) ?? {};
  // The configuration refers to its themes by their canonical names.
  const findConfigured = (reference?: { id: string }) =>
    themes.find(({ canonicalName }) => canonicalName === reference?.id);
  const candidates = [
    hasSelectedTheme(state) ? getSelectedTheme(state) : findForColorScheme(state),
    findConfigured(activeTheme),
    findConfigured(defaultTheme),
    ...themes,
  ];
  const resolvers = getThemeResolvers(state);
  // Without any usable theme the active one says what is wrong.
  return (candidates.find((theme) => theme && resolvers[theme.canonicalName]) ??
    getActiveTheme(state)) as Theme;
}

function findForColorScheme(state: unknown) {
  const { autoSelectEnabled, darkThemeId, lightThemeId } = getExtensionSettings(state, ext());
  const scheme = autoSelectEnabled && Appearance.getColorScheme();
  return scheme ? getTheme(state, scheme === 'dark' ? darkThemeId : lightThemeId) : undefined;
}
