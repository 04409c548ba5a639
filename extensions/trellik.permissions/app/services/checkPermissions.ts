/*
 * Reads the state of one or several permissions without asking the member. One argument gives a
 * bare result, more give results keyed by permission.
 */
import {
  check,
  checkMultiple,
  type PermissionResult,
  type PermissionResults,
  type PermissionType,
} from '~/platform/device/permissions';

/** Gives nothing when the phone could not answer. */
export function checkPermissions(permission: PermissionType): Promise<PermissionResult | undefined>;
export function checkPermissions(
  first: PermissionType,
  second: PermissionType,
  ...others: PermissionType[]
): Promise<PermissionResults | undefined>;
export async function checkPermissions(...permissions: PermissionType[]) {
  const isSingle = permissions.length === 1;
  try {
    // The await has to stay inside the try, since a promise returned without it would reject past
    // the catch.
    return await (isSingle ? check(permissions[0]) : checkMultiple(permissions));
  } catch (error) {
    const noun = isSingle ? 'permission' : 'permissions';
    console.warn(`Check ${permissions.join(',')} ${noun} failed:`, error);
    return undefined;
  }
}
