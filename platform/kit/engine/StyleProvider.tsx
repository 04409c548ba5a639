import { type ReactNode, useMemo } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { pressGuard } from '~/platform/device/press-shield';
import { KeyboardProvider } from './keyboard';
import { StyleContext } from './StyleContext';
import { StyleScope } from './StyleScope';
import type { Style } from './types';

export interface StyleProviderProps {
  /** The whole style tree; a new one redraws every connected component. */
  style: Style;
  children?: ReactNode;
}

const fill = { flex: 1 };

/** Gives the style tree, gestures and the keyboard's position to everything inside. */
export function StyleProvider({ style, children }: StyleProviderProps) {
  const scope = useMemo(() => new StyleScope(style), [style]);
  return (
    <GestureHandlerRootView style={fill} {...pressGuard}>
      <KeyboardProvider>
        <StyleContext value={scope}>{children}</StyleContext>
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}
