import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Browsers would step into the tabs behind the selected one with the tab key. */
export function TabScene({ children }: { children: ReactNode }) {
  const outOfReach = { inert: !useIsFocused() } as ViewProps;
  return (
    <View {...outOfReach} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
