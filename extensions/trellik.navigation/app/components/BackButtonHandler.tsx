import { useCallback } from 'react';
import { useBackPress } from '../services/useBackPress';
import { useSwipeLock } from '../services/useSwipeLock';

interface Props {
  onPress: () => void;
  /** Where a press does no more than a swipe would. */
  allowsSwipe?: boolean;
}

/** Takes the presses of the hardware back button while its screen is in front. */
export function BackButtonHandler({ onPress, allowsSwipe = false }: Props) {
  useSwipeLock(!allowsSwipe);
  useBackPress(
    useCallback(() => {
      onPress();
      return true;
    }, [onPress]),
  );
  return null;
}
