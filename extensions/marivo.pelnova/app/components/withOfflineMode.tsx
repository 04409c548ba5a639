import { useSelector } from 'react-redux';
import type { ScreenComponent, ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { OfflineModeScreen } from '../screens/OfflineModeScreen';
import { getIsInternetAvailable } from '../state/selectors';

/** Shows the offline screen while the app is offline, but for folders and screens that can do without. */
export function withOfflineMode(WrappedScreen: ScreenComponent): ScreenComponent {
  const { offlineModeCapable } = WrappedScreen as { offlineModeCapable?: boolean };
  return function ScreenWithOfflineMode(props: Partial<ScreenProps>) {
    const isOnline = useSelector(getIsInternetAvailable) === true;
    const isFolder = props.route?.name?.includes('trellik.sub-navigation') === true;
    const Shown =
      isOnline || offlineModeCapable === true || isFolder ? WrappedScreen : OfflineModeScreen;
    return <Shown {...props} />;
  };
}
