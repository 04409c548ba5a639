// @ts-nocheck
// All native modules that the script finds by their names.
import { createBinding } from './binding';
import { createAccountModels } from './models/accounts';
import { createAnimationModels } from './models/animations';
import { createDialogModels } from './models/dialogs';
import { createErrorModels } from './models/errors';
import { createGestureModels } from './models/gestures';
import { createNetworkModels } from './models/network';
import { createPermissionModels } from './models/permissions';
import { createPictureModels } from './models/pictures';
import { createPushModels } from './models/push';
import { createServiceModels } from './models/services';
import { createStorageModels } from './models/storage';
import { createSystemModels } from './models/system';
import { readFeatureFlags } from './signatures/reactNative';

const models = [
  createAccountModels,
  createAnimationModels,
  createDialogModels,
  createErrorModels,
  createGestureModels,
  createNetworkModels,
  createPermissionModels,
  createPictureModels,
  createPushModels,
  createServiceModels,
  createStorageModels,
  createSystemModels,
];

/** Gives the function that finds React Native's modules; Expo's come with `phone.binding`. */
export function createModules(phone) {
  const parts = models.map((create) => create(phone));
  phone.binding = createBinding(phone, {
    turbo: Object.assign({}, ...parts.map((part) => part.turbo)),
    expo: Object.assign({}, ...parts.map((part) => part.expo)),
  });
  const known = new Map();
  const cxx = {
    NativeReactNativeFeatureFlagsCxx: readFeatureFlags(),
    NativeDOMCxx: phone.views.dom,
    NativeMicrotasksCxx: { queueMicrotask: (run) => void Promise.resolve().then(run) },
  };
  return (name) => {
    // Facebook's package asks for it as soon as it loads, and Android starts the SDK within the call.
    if (name === 'FBAppEventsLogger' && phone.views.list().length === 0)
      phone.report(
        'start',
        "The first picture waits for Facebook: something loads 'react-native-fbsdk-next' at the start",
      );
    if (!known.has(name)) known.set(name, cxx[name] ?? phone.binding.bindTurboModule(name) ?? null);
    return known.get(name);
  };
}
