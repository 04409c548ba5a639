/*
 * Offers the store to the components below it and wraps them in a view that fills the space
 * available.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';

interface Props {
  store: Store;
  children: ReactNode;
}

export const StoreProvider = ({ store, children }: Props) => (
  <Provider store={store}>
    <View style={styles.container}>{children}</View>
  </Provider>
);

const styles = StyleSheet.create({ container: { flex: 1 } });
