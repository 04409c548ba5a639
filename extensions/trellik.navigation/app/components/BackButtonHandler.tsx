import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandlerAndroid } from '../services/BackHandlerAndroid';

/** Takes the presses of the hardware back button while its screen is in front. */
export function BackButtonHandler({ onPress }: { onPress: () => void }) {
  useFocusEffect(
    useCallback(() => {
      const handlePress = () => {
        onPress();
        return true;
      };
      BackHandlerAndroid.addListener(handlePress);
      return () => BackHandlerAndroid.removeListener(handlePress);
    }, [onPress]),
  );
  return null;
}
