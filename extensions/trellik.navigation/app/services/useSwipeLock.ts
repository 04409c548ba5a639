import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { os } from '~/platform/device/system';
import type { Navigation } from '../types';

/** How many screens in front keep a card. The next one begins before the last one has ended. */
const keepers = new WeakMap<Navigation, number>();

function keep(card: Navigation | undefined, change: 1 | -1) {
  if (!card) return;
  const count = (keepers.get(card) ?? 0) + change;
  keepers.set(card, count);
  card.setOptions({ gestureEnabled: count > 0 ? false : undefined });
  // Else the swipe would take away the whole stack that the screen is in.
  keep(card.getParent(), change);
}

/**
 * While the screen is in front, no swipe from the edge closes it. Only iPhones have that swipe: it
 * knows nothing of what the header's way back and Android's button do in place of going back.
 */
export function useSwipeLock(isLocked = true) {
  const navigation = useNavigation<Navigation>();
  useFocusEffect(
    useCallback(() => {
      if (!isLocked || os() !== 'ios') return undefined;
      keep(navigation, 1);
      return () => keep(navigation, -1);
    }, [navigation, isLocked]),
  );
}
