/*
 * Answers permission questions in the browser from the state of the simulated device. A
 * permission's full name is first reduced to one of the device's kinds; the stored or newly asked
 * status of that kind is then translated into a result. Names of the other system give
 * `unavailable`. The list functions run the single ones in sequence, and the notification
 * functions read their kind directly.
 */
import {
  type PermissionResult,
  type PermissionResults,
  type PermissionType,
  RESULTS,
} from '../device/permission-names';
import { askPermission, device, type Permission, type Status } from '../device/simulated-device';

export { openSettings } from '../device/links';
export * from '../device/permission-names';

/**
 * The first matching pattern wins. Several names can share a kind: READ_CALENDAR, WRITE_CALENDAR
 * and CALENDARS all become `calendar`, so an answer for one holds for the others.
 */
const kinds: [RegExp, Permission][] = [
  [/CAMERA/, 'camera'],
  [/LOCATION/, 'location'],
  [/NOTIFICATIONS/, 'notifications'],
  [/CALENDAR/, 'calendar'],
  [/STORAGE|PHOTO/, 'storage'],
  [/TRACKING/, 'tracking'],
];

/** Nothing for a permission that the simulated system doesn't have. */
function kindOf(permission: PermissionType): Permission | undefined {
  // The names start with their system. While the device plays `android`, `ios.permission.CAMERA`
  // stops here, although the pattern for cameras would match it.
  if (!permission.startsWith(device.state.os)) return undefined;
  return kinds.find(([pattern]) => pattern.test(permission))?.[1];
}

/**
 * `denied` also stands for a permission that was never asked for, so that `canAskAgain` is true
 * for it.
 */
const toResult = (status: Status): PermissionResult =>
  status === 'undetermined' ? RESULTS.DENIED : status;

export async function check(permission: PermissionType): Promise<PermissionResult> {
  const kind = kindOf(permission);
  return kind ? toResult(device.state.permissions[kind]) : RESULTS.UNAVAILABLE;
}

export async function request(permission: PermissionType): Promise<PermissionResult> {
  const kind = kindOf(permission);
  return kind ? toResult(askPermission(kind)) : RESULTS.UNAVAILABLE;
}

export const canAskAgain = async (permission: PermissionType) =>
  (await check(permission)) === RESULTS.DENIED;

/**
 * Waits for each answer before the next question. A permission listed twice is read twice, and the
 * later result replaces the earlier.
 */
async function each(permissions: PermissionType[], read: typeof check) {
  const results: PermissionResults = {};
  for (const permission of permissions) results[permission] = await read(permission);
  return results;
}

export const checkMultiple = (permissions: PermissionType[]) => each(permissions, check);
export const requestMultiple = (permissions: PermissionType[]) => each(permissions, request);
export const checkNotifications = async () => ({
  status: toResult(device.state.permissions.notifications),
});
export const requestNotifications = async () => ({
  status: toResult(askPermission('notifications')),
});
