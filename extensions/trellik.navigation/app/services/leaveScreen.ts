import { useNavigation } from '@react-navigation/native';
import { goBack } from './navigation';

interface Navigation {
  isFocused(): boolean;
}

/**
 * Leaves the screen that `navigation` belongs to, if it is still in front: an answer that comes
 * late must not close what the member has opened since. Tells whether the screen was left; `leave`
 * may lead elsewhere than one screen back.
 */
export function leaveScreen(navigation: Navigation, leave: () => void = goBack): boolean {
  const isInFront = navigation.isFocused();
  if (isInFront) leave();
  return isInFront;
}

/** `leaveScreen` for the screen around the component. */
export function useLeaveScreen() {
  const navigation = useNavigation();
  return (leave?: () => void) => leaveScreen(navigation, leave);
}
