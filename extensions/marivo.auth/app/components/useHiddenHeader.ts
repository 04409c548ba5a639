import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Gives the style of the screen: in large letters it begins right below the phone's own bar. */
export function useHiddenHeader(navigation: { setOptions(options: object): void }) {
  useEffect(() => {
    navigation.setOptions({ headerShown: false });
  }, [navigation]);
  return { paddingTop: useSafeAreaInsets().top };
}
