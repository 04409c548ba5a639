import { useContext } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const NONE = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the phone's own bars and rounded corners take, outside the navigators too. */
export const useSafeInsets = () =>
  useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? NONE;
