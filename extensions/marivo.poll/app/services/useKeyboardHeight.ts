/*
 * Keeps the height of the on-screen keyboard as state, so that a component renders again when it
 * appears or goes; the listeners last from mount to unmount.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from '~/platform/device/system';

/** 0 while the keyboard is hidden. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return height;
}
