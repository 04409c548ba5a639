// Packages of which the app needs an answer or two.
import { randomFillSync, randomUUID } from 'node:crypto';
import type { Models, Phone } from '../../types';

export function createSmallModels(phone: Phone): Models {
  const hideSplash = () => {
    phone.isSplashHidden = true;
    return true;
  };

  return {
    turbo: {
      KeyboardController: {
        getConstants: () => ({ keyboardBorderRadius: 0 }),
        viewPositionInWindow: () => ({ x: 0, y: 0, width: phone.screen.width, height: 50 }),
      },
      RNSModule: {},
      RNCWebViewModule: {
        isFileUploadSupported: () => true,
        // `lock` is the number that `follow` in pages.ts gave its question; the answer ends that
        // wait, and the page loads only if `mayStart` is true.
        shouldStartLoadWithLockIdentifier: (mayStart: boolean, lock: number) =>
          phone.webViews.answer(mayStart, lock),
      },
    },
    expo: {
      ExpoFontLoader: { getLoadedFonts: () => [], loadAsync() {} },
      ExpoAsset: { downloadAsync: (uri: string) => uri },
      ExpoCrypto: {
        randomUUID,
        // Fills the caller's own array in place; `void` drops the array that Node returns.
        getRandomValues: (list: NodeJS.ArrayBufferView) => void randomFillSync(list),
      },
      ExpoSplashScreen: {
        preventAutoHideAsync: () => true,
        hide: hideSplash,
        hideAsync: hideSplash,
        setOptions() {},
      },
      ExpoKeepAwake: { activate: () => true, deactivate: () => true },
      ExpoVideo: {
        classes: {
          VideoPlayer: {
            // A method rather than an arrow function, because `this` has to be the player that
            // receives the source.
            create(this: { source: unknown }, source: unknown) {
              this.source = source;
            },
            play() {},
            pause() {},
            replay() {},
            replace(this: { source: unknown }, source: unknown) {
              this.source = source;
            },
            replaceAsync() {},
          },
        },
      },
    },
  };
}
