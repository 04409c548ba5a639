import { withLoginRequired } from '~/extensions/marivo.auth/app/guard/withLoginRequired';
import { withOfflineMode } from '~/extensions/marivo.pelnova/app/components/withOfflineMode';
import { withScreenTracking } from '~/extensions/trellik.analytics/app/components/withScreenTracking';
import { withAppContext } from '~/extensions/trellik.application/app/components/withAppContext';
import { withLocale } from '~/extensions/trellik.i18n/app/components/withLocale';
import { withBackHandling } from '~/extensions/trellik.navigation/app/components/withBackHandling';
import { registerDecorator } from '~/extensions/trellik.navigation/app/services/Decorators';
import { os } from '~/platform/device/system';

/**
 * Wrappers of every screen, from the inside out. The order of the extensions doesn't give this
 * one, so they stand here together.
 */
export function registerScreenDecorators() {
  registerDecorator(withLocale);
  registerDecorator(withOfflineMode);
  if (os() !== 'ios') registerDecorator(withBackHandling);
  registerDecorator(withAppContext);
  registerDecorator(withLoginRequired);
  registerDecorator(withScreenTracking);
}
