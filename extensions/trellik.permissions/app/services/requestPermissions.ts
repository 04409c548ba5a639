import {
  check,
  type PermissionResults,
  type PermissionType,
  RESULTS,
  request,
  requestMultiple,
} from '~/platform/device/permissions';

/**
 * Asks the member for those permissions that may still be asked for and gives the
 * results of all. Gives nothing when the question failed.
 */
export async function requestPermissions(
  ...permissions: PermissionType[]
): Promise<PermissionResults | undefined> {
  const results: PermissionResults = {};
  const denied: PermissionType[] = [];
  const checkOne = async (permission: PermissionType) => {
    try {
      const result = await check(permission);
      results[permission] = result;
      if (result === RESULTS.DENIED) denied.push(permission);
    } catch (error) {
      console.warn(`Check ${permission} permission failed:`, error);
    }
  };
  await Promise.all(permissions.map(checkOne));
  if (denied.length === 0) return results;

  const isSingle = denied.length === 1;
  try {
    const answers = isSingle
      ? { [denied[0]]: await request(denied[0]) }
      : await requestMultiple(denied);
    return { ...results, ...answers };
  } catch (error) {
    console.warn(`Request  ${isSingle ? 'permission' : 'permissions'} failed:`, error);
    return undefined;
  }
}
