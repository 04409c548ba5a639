import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { BackHandler } from '~/platform/device/system';
import { showToast } from '~/platform/kit';
import { ext } from '../const';

const EXIT_WINDOW = 3000;

/** Gives true when it has dealt with the press; otherwise the next handler gets it. */
export type BackPressHandler = () => boolean;

const subscriptions = new Map<BackPressHandler, { remove(): void }>();
let alertDisplayed = false;

/** The hardware back button, and the notice before it leaves the app. */
export const BackHandlerAndroid = {
  displayAlert() {
    alertDisplayed = true;
    showToast(I18n.t(ext('androidExitMessage')), 'long');
    setTimeout(() => {
      alertDisplayed = false;
    }, EXIT_WINDOW);
  },
  isAlertDisplayed: () => alertDisplayed,
  exitApp: () => BackHandler.exitApp(),
  addListener(handler: BackPressHandler) {
    if (!subscriptions.has(handler)) {
      subscriptions.set(handler, BackHandler.addEventListener('hardwareBackPress', handler));
    }
  },
  removeListener(handler: BackPressHandler) {
    subscriptions.get(handler)?.remove();
    subscriptions.delete(handler);
  },
};
