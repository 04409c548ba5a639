import type { ComponentType } from 'react';
import { AppContextProvider } from '~/platform/app-builder';
import { View } from '~/platform/kit';

/** Puts what the app context holds above and below the content of a screen. */
export const withAppContext = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenWithAppContext(props: Props) {
    return (
      <AppContextProvider>
        {({ renderContentHeader, renderContentFooter }) => (
          <View styleName="flexible">
            {renderContentHeader}
            <Screen {...props} />
            {renderContentFooter}
          </View>
        )}
      </AppContextProvider>
    );
  };
