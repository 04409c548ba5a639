import { useTheme } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Keeps screens clear of the phone's own buttons at the lower edge. The tab bar does so itself;
 * this is for what stands without one.
 */
export function AboveSystemBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const { colors } = useTheme();
  return (
    <View style={{ flex: 1, paddingBottom: bottom, backgroundColor: colors.background }}>
      {children}
    </View>
  );
}
