// Newer scripts that the app loads by itself, as expo-updates' `UpdatesModule` tells of them.
// `device.update` is what the server offers.
import type { Models, Phone } from '../../types';

/**
 * Plays the update service from a single value, `device.update`: nothing means no update, one
 * particular text means going back to the built-in script, and anything else is the manifest of a
 * newer one. Checking and fetching read it afresh and keep no state between them, so a fetch works
 * without a check before it. The constants describe a start from the built-in script.
 */
export function createUpdateModels(phone: Phone): Models {
  const { client, device } = phone;

  return {
    expo: {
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
        // The rollback is tested first, because its text is truthy and would otherwise be handed
        // out as a manifest.
        checkForUpdateAsync() {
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
        // Without an update `isNew` is false and the spread adds nothing, so the answer has no
        // `manifest` key.
        fetchUpdateAsync() {
          const { update } = device;
          if (update === 'the script of the store')
            return { isNew: false, isRollBackToEmbedded: true };
          return {
            isNew: Boolean(update),
            isRollBackToEmbedded: false,
            ...(update && { manifest: update }),
          };
        },
        // Only asks `phone` for a restart, with `update` as the reason; nothing is returned to
        // wait for.
        reload: () => void phone.requestRestart('update'),
      },
    },
  };
}
