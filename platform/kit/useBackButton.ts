import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useRef } from 'react';
import { BackHandler } from '~/platform/device/system';

/** True: the press has been taken. */
type Listener = () => boolean;

interface BackPresses {
  listen(listener: Listener): { remove(): void };
}

/** The presses that no modal of the system has taken. */
export const systemPresses: BackPresses = {
  listen: (listener) => BackHandler.addEventListener('hardwareBackPress', listener),
};

/** Phones tell only the modal of a press, so it asks what lies in it. */
export class ModalPresses implements BackPresses {
  private listeners: Listener[] = [];

  listen(listener: Listener) {
    this.listeners.push(listener);
    return {
      remove: () => {
        this.listeners = this.listeners.filter((other) => other !== listener);
      },
    };
  }

  isTaken() {
    return [...this.listeners].reverse().some((listener) => listener());
  }
}

export const BackPressContext = createContext(systemPresses);

/** Takes the presses of the hardware back button while `active`; modals say where they come from. */
export function useBackPresses(presses: BackPresses, active: boolean, onBack?: () => void) {
  const navigation = useContext(NavigationContext);
  const handler = useRef(onBack);
  handler.current = onBack;
  useEffect(() => {
    if (!active) return;
    const listen = () =>
      presses.listen(() => {
        if (navigation?.isFocused() === false) return false;
        handler.current?.();
        return true;
      });
    let subscription = listen();
    // The screen listens anew when it comes back, and would be asked first.
    const stopFocus = navigation?.addListener('focus', () => {
      subscription.remove();
      subscription = listen();
    });
    return () => {
      stopFocus?.();
      subscription.remove();
    };
  }, [active, navigation, presses]);
}

/**
 * Takes the hardware back button while `active`, before everything that listened earlier. While the
 * screen around is covered, the presses are for others.
 */
export const useBackButton = (active: boolean, onBack?: () => void) =>
  useBackPresses(useContext(BackPressContext), active, onBack);
