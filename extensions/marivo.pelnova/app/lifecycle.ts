/*
 * Does the extension's share of the app start in three hooks and traces how long it takes. The
 * first hook reads the network status and opens a transaction, the second registers the banner
 * resource, and the last applies the remaining set-up and closes the transaction. They count on
 * running in that order, and the last two need the store to exist.
 */
import { API_ENDPOINT } from '~/config/servers';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import { holdRestartWhile } from '~/extensions/trellik.application/app/services/holdRestart';
import { type App, priorities, setPriority } from '~/platform/app-builder';
import { complete, type Sent } from '~/platform/http';
import { setImagePropsTransformer, setKitDefaults } from '~/platform/kit';
import { registerResource } from '~/platform/resource-store';
import { ext } from './const';
import { isNonEmptyString } from './services/format/text';
import { hasOpenOrders } from './services/requests/openOrders';
import { resizeImageSource, setResizeImageSourceFormatString } from './services/resizeImageSource';
import { finishSpan, finishTransaction, startSpan, startTransaction } from './services/tracing';
import { BANNER_SCHEMA, fetchNetInfoStatus, modalQueueEnable } from './state/actions';
import type { Banner } from './state/types';

const TRANSACTION = `mounting ${ext()}`;

const getSettings = (app: App) => getPelnaSettings(app.getStore()!.getState(), 'application');

/** Screens and middleware need the network status from the first render on. */
export const appWillMount = setPriority(async () => {
  // A failed reading is only logged, so it doesn't keep the app from starting.
  try {
    await fetchNetInfoStatus();
  } catch (error) {
    console.warn('The network state could not be read', error);
  }
  // Opened after the network status is in, so waiting for it doesn't count towards the measured
  // time.
  startTransaction(TRANSACTION);
}, priorities.INIT);

export function appDidMount(app: App) {
  startSpan(TRANSACTION, 'appDidMount', {}, 'calling appDidMount()');
  // Only a real true switches font scaling off; a missing setting or a text such as "true" leaves
  // it as it is.
  if (getSettings(app)?.disable_font_scaling === true) setKitDefaults({ allowFontScaling: false });
  registerResource({
    schema: BANNER_SCHEMA,
    request: {
      endpoint: `${API_ENDPOINT}/clients/${getAppId()}/app-banner/{key}/{?query*}`,
      headers: { Accept: 'application/vnd.api+json' },
    },
    accept: ({ slides, ...banner }: Sent<Banner>) => ({
      ...banner,
      slides: complete(slides, 'image'),
    }),
  });
  finishSpan(TRANSACTION, 'appDidMount');
}

export function appDidFinishLaunching(app: App) {
  startSpan(TRANSACTION, 'appDidFinishLaunching', {}, 'calling appDidFinishLaunching()');
  app.getStore()!.dispatch(modalQueueEnable());
  holdRestartWhile(hasOpenOrders);

  const resizing = getSettings(app)?.resize_image_source_format_string;
  // Without a format text the transformer isn't installed at all. The format is set first, so the
  // transformer finds it from its first call.
  if (isNonEmptyString(resizing)) {
    setResizeImageSourceFormatString(resizing);
    setImagePropsTransformer(resizeImageSource);
  }
  finishSpan(TRANSACTION, 'appDidFinishLaunching');
  finishTransaction(TRANSACTION);
}
