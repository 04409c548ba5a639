import { Fragment } from 'react';
import { ScrollView, View, type ViewProps } from 'react-native';

/** Browsers move the page above the keyboard themselves. */
export { Fragment as KeyboardProvider, ScrollView as KeyboardAwareScrollView };

export const KeyboardAvoidingView = ({
  enabled: _enabled,
  behavior: _behavior,
  ...props
}: ViewProps & { enabled?: boolean; behavior?: string }) => <View {...props} />;
