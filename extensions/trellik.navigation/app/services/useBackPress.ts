import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandlerAndroid, type BackPressHandler } from './BackHandlerAndroid';

/** Takes the presses of the hardware back button while the screen is in front. */
export function useBackPress(handle: BackPressHandler) {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      // A screen that is closed and covered at once never hears that it is no longer in front.
      const handlePress = () => navigation.isFocused() && handle();
      BackHandlerAndroid.addListener(handlePress);
      return () => BackHandlerAndroid.removeListener(handlePress);
    }, [navigation, handle]),
  );
}
