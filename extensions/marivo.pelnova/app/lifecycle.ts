import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { getAppId } from '~/extensions/trellik.application/app/getAppId';
import { type App, priorities, setPriority } from '~/platform/app-builder';
import { setKitDefaults } from '~/platform/kit';
import { registerResource } from '~/platform/resource-store';
import { keepApp } from './services/getApp';
import { initializeNavigationBadges } from './services/tabBadges';
import { BANNER_SCHEMA, fetchNetInfoStatus, modalQueueEnable } from './state/actions';

const getSettings = (app: App) => getPelnaSettings(app.getStore()!.getState(), 'application');

/** Screens and middleware need the network status from the first render on. */
export const appWillMount = setPriority(async (app: App) => {
  keepApp(app);
  try {
    await fetchNetInfoStatus();
  } catch (error) {
    console.warn('The network state could not be read', error);
  }
}, priorities.INIT);

export function appDidMount(app: App) {
  if (getSettings(app)?.disable_font_scaling === true) setKitDefaults({ allowFontScaling: false });
  registerResource({
    schema: BANNER_SCHEMA,
    request: {
      endpoint: `${API_ENDPOINT}/clients/${getAppId()}/app-banner/{key}/{?query*}`,
      headers: { Accept: 'application/vnd.api+json' },
    },
  });
}

export function appDidFinishLaunching(app: App) {
  const store = app.getStore()!;
  initializeNavigationBadges(store.getState());
  store.dispatch(modalQueueEnable());
}
