/*
 * Checks and requests permissions through react-native-permissions, and evens out what Android
 * does with exact and approximate positions. A single request first checks, then explains if
 * needed, and only then puts the system's question. Questions go through the shared queue of
 * `askInTurn`, while checks go straight to the package because they show nothing. Lists pass
 * through `addApproximate` on the way in and `countApproximate` on the way out, so that an
 * approximate position counts as a granted exact one.
 */
import * as facility from 'react-native-permissions';
import { showAlert } from '../device/alerts';
import { wasRefusedOnce } from '../device/android-permissions';
import { askInTurn } from '../device/permission-turns';
import { os } from '../device/system';
import {
  type NotificationsResult,
  PERMISSIONS,
  type PermissionResult,
  type PermissionResults,
  type PermissionType,
  type Rationale,
  RESULTS,
} from './permission-names';

export * from './permission-names';

/**
 * Changes the type alone; the text reaches the package as it is.
 */
const toPackage = (permission: PermissionType) => permission as facility.Permission;

/** Android 12 ignores who asks for the exact position alone, and lets members give only the other. */
const { ACCESS_FINE_LOCATION: EXACT, ACCESS_COARSE_LOCATION: APPROXIMATE } = PERMISSIONS.ANDROID;

/**
 * Resolves to true or false when a button is pressed, and the request waits until then.
 */
const explain = ({ title, message, buttonPositive = 'OK', buttonNegative }: Rationale) =>
  new Promise<boolean>((resolve) => {
    const accept = { text: buttonPositive, onPress: () => resolve(true) };
    const refuse = { text: buttonNegative, onPress: () => resolve(false) };
    showAlert(title, message, buttonNegative ? [refuse, accept] : [accept]);
  });

/**
 * The set drops duplicates, also when the caller has already listed both positions. `[EXACT]`
 * becomes `[EXACT, APPROXIMATE]`, so the results can hold a permission that the caller didn't
 * name.
 */
const addApproximate = (permissions: PermissionType[]) =>
  [...new Set(permissions.includes(EXACT) ? [...permissions, APPROXIMATE] : permissions)].map(
    toPackage,
  );

/**
 * With exact `denied` and approximate `granted`, exact becomes `granted`. Results without an exact
 * entry stay as they are, so nobody is told about a permission they didn't ask for.
 */
const countApproximate = (results: PermissionResults): PermissionResults =>
  results[EXACT] && results[APPROXIMATE] === RESULTS.GRANTED
    ? { ...results, [EXACT]: RESULTS.GRANTED }
    : results;

/**
 * Calls itself once at most, since the second call is for the approximate position. A `blocked`
 * exact position is returned as it is, without a look at the approximate one.
 */
export async function check(permission: PermissionType): Promise<PermissionResult> {
  const result = await facility.check(toPackage(permission));
  return permission === EXACT && result === RESULTS.DENIED ? check(APPROXIMATE) : result;
}
/** Asks the member where the system still lets the app ask, on Android after an explanation. */
export async function request(
  permission: PermissionType,
  rationale?: Rationale,
): Promise<PermissionResult> {
  // Through `check`, a granted approximate position is enough here, and a member who chose it
  // isn't asked for the exact one again.
  const known = await check(permission);
  if (known === RESULTS.GRANTED) return known;
  // The order matters: the explanation appears only if there is one and the member has refused
  // before. Declining it returns the earlier result and leaves the system's question unasked.
  if (rationale && (await wasRefusedOnce(permission)) && !(await explain(rationale))) return known;
  // Takes the way for lists, which adds the approximate position and asks for both in a single
  // turn. It must not be wrapped in `askInTurn` here: the inner question would wait for the outer
  // one, which waits for it.
  if (permission === EXACT) return (await requestMultiple([EXACT]))[EXACT]!;
  return askInTurn(() => facility.request(toPackage(permission)));
}
/** Whether the system would show its question to a member who has refused before. */
export const canAskAgain = async (permission: PermissionType): Promise<boolean> =>
  os() === 'android'
    ? wasRefusedOnce(permission)
    : (await facility.check(toPackage(permission))) === RESULTS.DENIED;
export const checkMultiple = async (permissions: PermissionType[]) =>
  countApproximate(await facility.checkMultiple(addApproximate(permissions)));
export const requestMultiple = async (permissions: PermissionType[]) =>
  countApproximate(await askInTurn(() => facility.requestMultiple(addApproximate(permissions))));
export const checkNotifications = (): Promise<NotificationsResult> => facility.checkNotifications();
export const requestNotifications = (
  options?: ('alert' | 'badge' | 'sound')[],
): Promise<NotificationsResult> => askInTurn(() => facility.requestNotifications(options));
/** Opens the app's page in the system settings. */
export const openSettings = (): Promise<void> => facility.openSettings();
