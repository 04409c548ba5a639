import type { AppleSignIn } from '~/platform/device/apple';
import AsyncStorage from '~/platform/device/storage';

const STORAGE_KEY = 'appleName';

/** Apple tells the name at the first sign-in only, so it is kept until the backend has it. */
export async function recallAppleName({ user, fullName }: AppleSignIn) {
  try {
    if (fullName?.givenName || fullName?.familyName) {
      await AsyncStorage.setItem(STORAGE_KEY, JSON.stringify({ user, fullName }));
      return fullName;
    }
    const kept = JSON.parse((await AsyncStorage.getItem(STORAGE_KEY)) ?? 'null');
    return kept?.user === user ? (kept.fullName as typeof fullName) : fullName;
  } catch {
    // A login without a name is better than none.
    return fullName;
  }
}

export const forgetAppleName = () =>
  AsyncStorage.removeItem(STORAGE_KEY).catch(() =>
    console.warn("The name of Apple's account could not be deleted"),
  );
