import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

/** Until the bars are measured the content stands there without them: its hooks don't wait. */
const getUnmeasured = () => {
  const { width, height } = Dimensions.get('window');
  return {
    frame: { x: 0, y: 0, width, height },
    insets: { top: 0, right: 0, bottom: 0, left: 0 },
  };
};

/**
 * Tells all content what the system's bars take of the screen. They have to be measured: Android may
 * load the script for a push, and tells a script only once.
 */
export const SystemBars = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics ?? getUnmeasured()}>
    {children}
  </SafeAreaProvider>
);
