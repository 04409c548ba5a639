import { StackActions, useNavigation } from '@react-navigation/native';
import type { Navigation } from '../types';
import { goBack } from './navigation';

/** Whether a tab or a drawer entry begins with the screen. */
function isFirstOfEntry(navigation?: Pick<Navigation, 'getParent' | 'getState'>): boolean {
  if (!navigation) return false;
  const { type, index } = navigation.getState();
  if (type !== 'stack') return true;
  return index === 0 && isFirstOfEntry(navigation.getParent());
}

/** The same screen once more, without what the member has typed and sent. */
function startAfresh(navigation: Navigation) {
  const { routes, index } = navigation.getState();
  navigation.dispatch(StackActions.replace(routes[index].name, routes[index].params));
}

/**
 * Leaves the screen that `navigation` belongs to; `leave` may lead elsewhere than one screen back.
 * An answer that comes late must not close what the member has opened since: then the screen leaves
 * when it comes back. What can't be left, or would take a press on its tab back, starts afresh.
 */
export function leaveScreen(navigation: Navigation, leave: () => void = goBack) {
  if (navigation.isFocused()) {
    if (navigation.canGoBack()) leave();
    else startAfresh(navigation);
    return;
  }
  const stop = navigation.addListener('focus', () => {
    stop();
    // A second answer has waited as well.
    if (!navigation.isFocused()) return;
    if (isFirstOfEntry(navigation)) startAfresh(navigation);
    else leave();
  });
}

/** `leaveScreen` for the screen around the component. */
export function useLeaveScreen() {
  const navigation = useNavigation<Navigation>();
  return (leave?: () => void) => leaveScreen(navigation, leave);
}
