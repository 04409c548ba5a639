import { hasNotch } from '~/platform/device/info';
import { os } from '~/platform/device/system';
import { useStyle, View } from '~/platform/kit';
import { ext } from '../const';

const STATUS_BAR_HEIGHT = 20;

/** The band behind the clock of iPhones without a notch. */
export function StatusBarSpacer() {
  const { container } = useStyle(ext('NavigationBar'));
  if (os() !== 'ios' || hasNotch()) return null;
  return (
    <View style={{ height: STATUS_BAR_HEIGHT, backgroundColor: container?.backgroundColor }} />
  );
}
