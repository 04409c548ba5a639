// @ts-nocheck
// What the app hands to the system: links, shared things, texts, reviews; and the smaller packages.
import { Buffer } from 'node:buffer';
/**
 * Takes what the app hands to the system and notes it on the phone instead of acting on it. Opened
 * links, the settings and reviews go to `phone.left`, shared things to `phone.shared` and copied
 * text to `phone.clipboard`. Content that is shared as data also becomes a file on the phone's
 * disk before the share sheet is presented. Functions look at `device` when they are called, but
 * the constants of the updates are fixed when the models are made. Many of the smaller modules
 * give fixed answers.
 */
export function createServiceModels(phone) {
  const { client, device, os, screen } = phone;
  const openURL = (url) => {
    // An address needs a scheme: `tel:1` passes, and `page/1` throws. The check comes first, so a
    // refused address isn't noted as opened.
    if (!/^[a-z][\w+.-]*:/i.test(url)) throw new Error(`Unable to open URL: ${url}`);
    phone.left.push(url);
    return true;
  };
  const linking = {
    getInitialURL: () => phone.launchedBy.link,
    canOpenURL(url) {
      const [scheme] = url.split(':');
      if (!/^https?$/.test(scheme)) phone.demand(`query ${scheme}`, `The question for ${url}`);
      return true;
    },
    openURL,
    openSettings: () => void phone.left.push('settings'),
  };

  /** The package writes what is shared into a file, which stays. */
  function keepShared({ url, urls = [url], filename, useInternalStorage, showAppsToView }) {
    // Android's sheet then offers apps that view files; the value of the option doesn't matter.
    if (os === 'android' && url && showAppsToView !== undefined)
      phone.report('native', 'The share sheet offers apps that open nothing');
    // Only the first address counts, and only if it carries its content:
    // `data:image/png;base64,AAAA` gives the type `png` and the content `AAAA`. The address of a
    // page or a file doesn't match, and nothing is written for it.
    const [, type, content] = /^data:\w+\/(\w+);base64,(.*)$/.exec(urls[0] ?? '') ?? [];
    if (!type) return;
    // On Android such content needs `useInternalStorage`. Without it the call fails before a file
    // is written or the sheet is shown.
    if (os === 'android' && !useInternalStorage)
      throw new Error("Attempt to invoke virtual method 'getScheme()' on a null object reference");
    // This is reported but doesn't stop the sharing.
    if (!filename) phone.report('native', 'What is shared has no name');
    // Android's package adds the extension itself: `list` with the type `pdf` becomes `list.pdf`
    // there and stays `list` on iPhones.
    const name = os === 'android' ? `${filename}.${type}` : filename;
    phone.disk.files.set(`${phone.shareFolder}/${name}`, Buffer.from(content, 'base64'));
  }

  // `hide` and `hideAsync` both lead here, so `isSplashHidden` is set whichever of them the app
  // uses.
  const hideSplash = () => {
    phone.isSplashHidden = true;
    return true;
  };

  return {
    turbo: {
      [os === 'android' ? 'IntentAndroid' : 'LinkingManager']: linking,
      DeviceEventManager: { invokeDefaultBackPressHandler: () => void phone.left.push('home') },
      KeyboardController: {
        getConstants: () => ({ keyboardBorderRadius: 0 }),
        viewPositionInWindow: () => ({ x: 0, y: 0, width: screen.width, height: 50 }),
      },
      RNSModule: {},
      RNShare: {
        getConstants: () => ({}),
        open(options) {
          // Comes before the sheet, so the file is there even if the member then closes it.
          keepShared(options);
          return phone.windows.present('The share sheet', () => {
            // Noted whether the member shares or cancels; `device.isSharing` decides only what the
            // app is told.
            phone.shared.push(options);
            return device.isSharing
              ? { success: true, message: 'com.android.bluetooth' }
              : { success: false, message: 'CANCELED' };
          });
        },
        isBase64File: (url) => /^data:/.test(url),
      },
      RNCWebViewModule: {
        isFileUploadSupported: () => true,
        // Passes on the app's decision whether a page may load; the lock tells which waiting
        // question it belongs to.
        shouldStartLoadWithLockIdentifier: (mayStart, lock) =>
          phone.webViews.answer(mayStart, lock),
      },
      RNMapsAirModule: {
        getCamera: () => ({ center: device.position, zoom: 14, heading: 0, pitch: 0, altitude: 0 }),
        getMapBoundaries: () => ({}),
      },
    },
    expo: {
      ExpoFontLoader: { getLoadedFonts: () => [], loadAsync() {} },
      ExpoAsset: { downloadAsync: (uri) => uri },
      ExpoCrypto: {
        randomUUID: () => phone.randomUUID(),
        // Returns nothing, because the app reads the values from the list that it has passed in.
        getRandomValues: (list) => void phone.fillRandomly(list),
      },
      ExpoSplashScreen: {
        preventAutoHideAsync: () => true,
        hide: hideSplash,
        hideAsync: hideSplash,
        setOptions() {},
      },
      ExpoKeepAwake: { activate: () => true, deactivate: () => true },
      ExpoClipboard: {
        setStringAsync(text) {
          phone.clipboard = text;
          return true;
        },
        // Before anything is copied the app gets a text and not undefined.
        getStringAsync: () => phone.clipboard ?? '',
      },
      ExpoStoreReview: {
        isAvailableAsync: () => true,
        // The app gets nothing back, so it can't tell whether a review was written.
        requestReview: () => void phone.left.push('review'),
      },
      ExpoUpdates: {
        constants: {
          isEnabled: device.hasUpdates,
          isEmergencyLaunch: false,
          isEmbeddedLaunch: true,
          channel: '',
          runtimeVersion: client.version,
          checkAutomatically: 'ERROR_RECOVERY_ONLY',
          isUsingEmbeddedAssets: true,
          shouldDeferToNativeForAPIMethodAvailabilityInDevelopment: false,
          manifest: {},
          launchDuration: 1,
          localAssets: {},
          initialContext: {
            isStartupProcedureRunning: false,
            isUpdateAvailable: false,
            isUpdatePending: false,
            isChecking: false,
            isDownloading: false,
            isRestarting: false,
            restartCount: 0,
            sequenceNumber: 0,
            downloadProgress: 0,
          },
        },
        checkForUpdateAsync() {
          // There are three cases: this one text orders the return to the embedded script, another
          // value is the manifest of a new update, and a missing one means that there is nothing
          // new.
          const { update } = device;
          if (update === 'the script of the store')
            return { isAvailable: false, isRollBackToEmbedded: true };
          return update
            ? { isAvailable: true, manifest: update, isRollBackToEmbedded: false }
            : {
                isAvailable: false,
                isRollBackToEmbedded: false,
                reason: 'noUpdateAvailableOnServer',
              };
        },
        fetchUpdateAsync() {
          // Tells the same three cases apart as `checkForUpdateAsync`, and the two must agree. The
          // return to the embedded script isn't counted as new, and a manifest is included only
          // with an update.
          const { update } = device;
          if (update === 'the script of the store')
            return { isNew: false, isRollBackToEmbedded: true };
          return {
            isNew: Boolean(update),
            isRollBackToEmbedded: false,
            ...(update && { manifest: update }),
          };
        },
        reload: () => void phone.requestRestart('update'),
      },
      ExpoVideo: {
        classes: {
          VideoPlayer: {
            // The player only remembers its source; playing, pausing and replaying change nothing
            // on it.
            create(source) {
              this.source = source;
            },
            play() {},
            pause() {},
            replay() {},
            replace(source) {
              this.source = source;
            },
            replaceAsync() {},
          },
        },
      },
    },
  };
}
