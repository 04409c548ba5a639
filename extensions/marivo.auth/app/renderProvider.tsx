import type { ReactElement } from 'react';
import { ActionSheetProvider, View } from '~/platform/kit';

/** Action sheets open from every screen. */
export const renderProvider = (children: ReactElement) => (
  <ActionSheetProvider>
    <View styleName="flexible">{children}</View>
  </ActionSheetProvider>
);
