import {
  canAskAgain,
  check,
  openSettings,
  type PermissionResult,
  type Rationale,
  RESULTS,
  request,
} from '~/platform/device/permissions';
import { AppState, os } from '~/platform/device/system';
import { PERMISSION_TYPES } from './permissionTypes';

/** The permission to know where the member is. */
export const getLocationPermission = () =>
  os() === 'ios'
    ? PERMISSION_TYPES.IOS_LOCATION_WHEN_IN_USE
    : PERMISSION_TYPES.ANDROID_ACCESS_FINE_LOCATION;

/** Ends when the member is back in the app. */
async function visitSettings() {
  const isBack = new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
  await openSettings();
  await isBack;
}

/**
 * For members who have just said that they want to allow it: asks them, or leads to the phone's
 * settings where the system no longer asks. Gives what holds afterwards.
 */
export async function allowLocation(rationale?: Rationale): Promise<PermissionResult> {
  const permission = getLocationPermission();
  const isAsked = await canAskAgain(permission);
  const result = await request(permission, rationale);
  // Who has refused in this very moment isn't sent on.
  if (result !== RESULTS.BLOCKED || isAsked) return result;
  await visitSettings();
  return check(permission);
}
