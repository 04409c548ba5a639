import * as facility from 'react-native-permissions';
import type {
  NotificationsResult,
  PermissionResult,
  PermissionResults,
  PermissionType,
  Rationale,
} from './permission-names';

export * from './permission-names';

const toPackage = (permission: PermissionType) => permission as facility.Permission;

export const check = (permission: PermissionType): Promise<PermissionResult> =>
  facility.check(toPackage(permission));
export const request = (
  permission: PermissionType,
  rationale?: Rationale,
): Promise<PermissionResult> =>
  facility.request(
    toPackage(permission),
    rationale && { ...rationale, buttonPositive: rationale.buttonPositive ?? 'OK' },
  );
export const checkMultiple = (permissions: PermissionType[]): Promise<PermissionResults> =>
  facility.checkMultiple(permissions.map(toPackage));
export const requestMultiple = (permissions: PermissionType[]): Promise<PermissionResults> =>
  facility.requestMultiple(permissions.map(toPackage));
export const checkNotifications = (): Promise<NotificationsResult> => facility.checkNotifications();
export const requestNotifications = (
  options?: ('alert' | 'badge' | 'sound')[],
): Promise<NotificationsResult> => facility.requestNotifications(options);
/** Opens the app's page in the system settings. */
export const openSettings = (): Promise<void> => facility.openSettings();
