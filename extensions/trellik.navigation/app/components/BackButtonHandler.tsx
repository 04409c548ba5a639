import { useCallback } from 'react';
import { useBackPress } from '../services/useBackPress';

/** Takes the presses of the hardware back button while its screen is in front. */
export function BackButtonHandler({ onPress }: { onPress: () => void }) {
  useBackPress(
    useCallback(() => {
      onPress();
      return true;
    }, [onPress]),
  );
  return null;
}
