// All native modules that the script finds by their names.
import type { ModelsByName, Phone } from '../types';
import { createCalls } from './binding/calls';
import { createExpoBinding } from './binding/expo';
import { createOldBinding } from './binding/older';
import { createTurboBinding } from './binding/reactNative';
import { createViewChecks } from './binding/viewChecks';
import { createAccountModels } from './models/accounts';
import { createAnimationModels } from './models/animations';
import { createDialogModels } from './models/dialogs';
import { createErrorModels } from './models/errors';
import { createFileModels } from './models/files';
import { createGestureModels } from './models/gestures';
import { createLinkModels } from './models/links';
import { createNetworkModels } from './models/network';
import { createPermissionModels } from './models/permissions';
import { createPictureModels } from './models/pictures';
import { createPositionModels } from './models/position';
import { createPushModels } from './models/push';
import { createSharingModels } from './models/sharing';
import { createSmallModels } from './models/smallPackages';
import { createStorageModels } from './models/storage';
import { createSystemModels } from './models/system';
import { createUpdateModels } from './models/updates';
import { createPermissions } from './permissions';
import { readFeatureFlags } from './signatures/reactNative';

/**
 * Turns the models into what the script can reach: `createModules` merges their parts by module
 * name, wraps them in bindings and returns the lookup for React Native's modules. The old and the
 * new binding share one table and one `calls` object, while Expo's binding and the view checks go
 * to `phone.binding`. In the merge a later model replaces an earlier one's module of the same
 * name.
 */
const models = [
  createAccountModels,
  createAnimationModels,
  createDialogModels,
  createErrorModels,
  createFileModels,
  createGestureModels,
  createLinkModels,
  createNetworkModels,
  createPermissionModels,
  createPictureModels,
  createPositionModels,
  createPushModels,
  createSharingModels,
  createSmallModels,
  createStorageModels,
  createSystemModels,
  createUpdateModels,
];

/** Gives the function that finds React Native's modules; Expo's come with `phone.binding`. */
export function createModules(phone: Phone) {
  // Set before the models are built, since they ask through `phone.permissions`, as the calendar
  // does.
  phone.permissions = createPermissions(phone);
  const parts = models.map((create) => create(phone));
  const calls = createCalls(phone);
  // The merge is shallow: a module that two models define isn't combined, and the later definition
  // wins whole. A model without a `turbo` part adds nothing.
  const turbo: ModelsByName = Object.assign({}, ...parts.map((part) => part.turbo));
  const expo: ModelsByName = Object.assign({}, ...parts.map((part) => part.expo));
  const bindOldModule = createOldBinding(phone.os, turbo, calls);
  const { bindTurboModule, components } = createTurboBinding(phone.os, turbo, calls);
  // `types` is taken out because it isn't spread into `phone.binding` from here; the view checks
  // receive it together with the rest.
  const { types, ...expoBinding } = createExpoBinding(phone.os, expo, calls);
  // The view checks are spread last, so they win over a member of Expo's binding with the same
  // name.
  phone.binding = {
    ...expoBinding,
    ...createViewChecks(phone.os, components, { ...expoBinding, types }),
  };
  // Null marks a name that was looked up and not found. The test below therefore uses `has`, as
  // `get` alone couldn't tell a miss from a name not yet asked for.
  const known = new Map<string, object | null>();
  const cxx: Record<string, object> = {
    NativeReactNativeFeatureFlagsCxx: readFeatureFlags(),
    NativeDOMCxx: phone.views.dom,
    NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => void Promise.resolve().then(run) },
  };
  // The check for Facebook stands before the cache, so it runs at each lookup of that name while
  // no view exists, not just at the first.
  return (name: string) => {
    // Facebook's package asks for it as soon as it loads, and Android starts the SDK within the call.
    if (name === 'FBAppEventsLogger' && phone.views.list().length === 0)
      phone.report(
        'start',
        "The first picture waits for Facebook: something loads 'react-native-fbsdk-next' at the start",
      );
    // The first source that knows the name wins: the modules above, then the old binding, then the
    // turbo binding.
    if (!known.has(name))
      known.set(name, cxx[name] ?? bindOldModule(name) ?? bindTurboModule(name) ?? null);
    return known.get(name);
  };
}
