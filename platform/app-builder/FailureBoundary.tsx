import { Component, type ReactNode, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { hideSplash } from '~/platform/device/splash';

/** Needs no theme and no texts: where the start fails, there may be none. */
function FailureScreen({ error }: { error: unknown }) {
  useEffect(() => {
    hideSplash();
  }, []);

  return (
    <View style={styles.screen}>
      <Text accessibilityRole="alert" style={styles.message}>
        {error instanceof Error ? error.message : String(error)}
      </Text>
    </View>
  );
}

/** Shows the message of whatever its children throw, instead of an empty screen. */
export class FailureBoundary extends Component<{ children: ReactNode }> {
  static getDerivedStateFromError = (error: unknown) => ({ failure: { error } });

  override state: { failure?: { error: unknown } } = {};

  override render() {
    const { failure } = this.state;
    return failure ? <FailureScreen error={failure.error} /> : this.props.children;
  }
}

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    backgroundColor: '#ffffff',
    flex: 1,
    justifyContent: 'center',
    padding: 32,
  },
  message: { color: '#222222', fontSize: 17, lineHeight: 24, textAlign: 'center' },
});
