import { AccessibilityInfo } from 'react-native';

/**
 * Tells now and after each change whether nothing should move by itself: the member wants less
 * motion, or has the screen read out. Gives the end of the watch.
 */
export function watchCalm(listener: (isCalm: boolean) => void): () => void {
  const reasons = { lessMotion: false, screenReader: false };
  const update = (change: Partial<typeof reasons>) => {
    Object.assign(reasons, change);
    listener(reasons.lessMotion || reasons.screenReader);
  };
  const subscriptions = [
    AccessibilityInfo.addEventListener('reduceMotionChanged', (lessMotion) =>
      update({ lessMotion }),
    ),
    AccessibilityInfo.addEventListener('screenReaderChanged', (screenReader) =>
      update({ screenReader }),
    ),
  ];
  AccessibilityInfo.isReduceMotionEnabled().then((lessMotion) => update({ lessMotion }));
  AccessibilityInfo.isScreenReaderEnabled().then((screenReader) => update({ screenReader }));
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
