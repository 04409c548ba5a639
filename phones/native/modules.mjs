// All native modules that the script finds by their names.
import { createBinding } from './binding.mjs';
import { createAccountModels } from './models/accounts.mjs';
import { createAnimationModels } from './models/animations.mjs';
import { createDialogModels } from './models/dialogs.mjs';
import { createErrorModels } from './models/errors.mjs';
import { createGestureModels } from './models/gestures.mjs';
import { createNetworkModels } from './models/network.mjs';
import { createPermissionModels } from './models/permissions.mjs';
import { createPictureModels } from './models/pictures.mjs';
import { createPushModels } from './models/push.mjs';
import { createServiceModels } from './models/services.mjs';
import { createStorageModels } from './models/storage.mjs';
import { createSystemModels } from './models/system.mjs';
import { readFeatureFlags } from './signatures/reactNative.mjs';

/**
 * Collects the models, joins their modules into one table for `turbo` and one for `expo`, and
 * hands both to the binding. The result is a lookup by name that the script uses to find its
 * modules. When two models define the same module, the later one in this list replaces the earlier
 * one whole.
 */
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
  // Remembers misses as null too, so a name is bound at most once and the script gets the same
  // object each time.
  const known = new Map();
  // These are found before the binding is asked. `phone.views` has to exist by now, as its `dom`
  // is read here.
  const cxx = {
    NativeReactNativeFeatureFlagsCxx: readFeatureFlags(),
    NativeDOMCxx: phone.views.dom,
    NativeMicrotasksCxx: { queueMicrotask: (run) => void Promise.resolve().then(run) },
  };
  return (name) => {
    if (!known.has(name)) known.set(name, cxx[name] ?? phone.binding.bindTurboModule(name) ?? null);
    return known.get(name);
  };
}
