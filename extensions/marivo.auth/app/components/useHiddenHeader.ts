import { useEffect } from 'react';

export function useHiddenHeader(navigation: { setOptions(options: object): void }) {
  useEffect(() => {
    navigation.setOptions({ headerShown: false });
  }, [navigation]);
}
