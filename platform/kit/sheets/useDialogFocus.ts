import { type Ref, type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, type View } from 'react-native';

/** The sheet has come up by then. */
const OPENING_MS = 500;

/**
 * For the view around a layer that lies inside its screen: while it is open, the keyboard and the
 * screen reader stay in it, and Escape closes it. Phones have no such keys; their readers begin with
 * the heading.
 */
export function useDialogFocus(
  isOpen: boolean,
  _close: () => void,
  heading?: RefObject<HostInstance | null>,
): Ref<View> | undefined {
  const view = useRef<View>(null);
  useEffect(() => {
    if (!isOpen) return undefined;
    const timer = setTimeout(() => {
      const first = heading?.current ?? view.current;
      if (first) AccessibilityInfo.sendAccessibilityEvent(first, 'focus');
    }, OPENING_MS);
    return () => clearTimeout(timer);
  }, [isOpen, heading]);
  return view;
}
