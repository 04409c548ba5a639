/*
 * Fills the navigation's list of screen wrappers. The shell calls it once while app.tsx loads,
 * before the app is built, and the order of the calls decides how the wrappers nest.
 */
import { withLoginRequired } from '~/extensions/marivo.auth/app/guard/withLoginRequired';
import { withOfflineMode } from '~/extensions/marivo.pelnova/app/components/withOfflineMode';
import { withScreenTracking } from '~/extensions/trellik.analytics/app/components/withScreenTracking';
import { withAppContext } from '~/extensions/trellik.application/app/components/withAppContext';
import { withLocale } from '~/extensions/trellik.i18n/app/components/withLocale';
import { withBackHandling } from '~/extensions/trellik.navigation/app/components/withBackHandling';
import { registerDecorator } from '~/extensions/trellik.navigation/app/services/Decorators';
import { os } from '~/platform/device/system';

/**
 * The wrappers of every screen, from the inside out. They come from several extensions, whose own
 * order is another one.
 */
export function registerScreenDecorators() {
  // First means innermost: this one sits next to the screen, and withScreenTracking, registered
  // last, encloses all the others.
  registerDecorator(withLocale);
  registerDecorator(withOfflineMode);
  // On iOS this layer is left out, and withAppContext directly encloses withOfflineMode.
  if (os() !== 'ios') registerDecorator(withBackHandling);
  registerDecorator(withAppContext);
  registerDecorator(withLoginRequired);
  registerDecorator(withScreenTracking);
}
