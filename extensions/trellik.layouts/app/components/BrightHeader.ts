/*
 * Draws nothing: rendering it is how a class component gets to run the hook.
 */
import { useBrightHeader } from '../services/useBrightHeader';

interface Props {
  navigation: Parameters<typeof useBrightHeader>[0];
  isOnPicture: boolean;
}

/** `useBrightHeader` for classes. */
export function BrightHeader({ navigation, isOnPicture }: Props) {
  useBrightHeader(navigation, isOnPicture);
  return null;
}
