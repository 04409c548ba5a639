import AsyncStorage from '~/platform/device/storage';
import { setCustomUserStorage } from '../state/anonymousUser';
import { getPelnaSettings } from '../state/selectors';
import type { CustomFieldValue, UserRecord } from '../state/types';
import { getChosen } from './customAnswers';
import type { ProfileUpdate } from './profile';

const ANONYMOUS_USER_KEY = 'anonymous_user';

export const areAnonymousUsersEnabled = (state: unknown) =>
  getPelnaSettings(state, 'auth')?.enabled_anonymous_users === true;

const store = (profile: Partial<UserRecord>) =>
  AsyncStorage.setItem(ANONYMOUS_USER_KEY, JSON.stringify(profile)).catch((error) =>
    console.warn('The anonymous profile could not be stored', error),
  );

/** What a member without an account has entered on this phone. */
export async function getAnonymousUser(): Promise<Partial<UserRecord>> {
  try {
    const kept = JSON.parse((await AsyncStorage.getItem(ANONYMOUS_USER_KEY)) ?? '{}');
    const { password, ...profile } = kept;
    // Earlier versions kept it here.
    if (password) await store(profile);
    return profile;
  } catch (error) {
    console.warn('Could not get anonymous user profile data -> ', error);
    return {};
  }
}

/** The backend gets the id of a shop and gives back the shop. Here it has to be kept whole. */
function getCustomFields({ updates, user, answers = {} }: ProfileUpdate) {
  const sent = updates.custom_fields as CustomFieldValue[] | undefined;
  if (!sent) return undefined;
  const fields = sent.map(({ key, value }) => {
    const chosen = getChosen(answers[key]);
    return { key, value: chosen && 'id' in chosen ? chosen : value };
  });
  const others = user?.custom_fields?.filter(({ key }) => !sent.some((field) => field.key === key));
  return { custom_fields: [...(others ?? []), ...fields] };
}

/** The backend keeps the parts of an address that an update doesn't name. */
const getAddress = ({ updates, user }: ProfileUpdate) =>
  updates.address ? { address: { ...user?.address, ...updates.address } } : undefined;

/** The backend takes "1988-03-14", too, but serves "14.03.1988". */
const getBirthday = ({ updates: { birthday } }: ProfileUpdate) =>
  typeof birthday === 'string'
    ? { birthday: birthday.replace(/^(\d{4})-(\d\d)-(\d\d)$/, '$3.$2.$1') }
    : undefined;

export async function keepAnonymousProfile(update: ProfileUpdate) {
  // A password is for the backend alone.
  const { image, password, ...fields } = update.updates;
  const photos = typeof image === 'string' && {
    photos: [{ id: 1, order: 1, photo_url: `data:image/png;base64,${image}` }],
  };
  const profile = {
    ...(await getAnonymousUser()),
    ...fields,
    ...getAddress(update),
    ...getBirthday(update),
    ...getCustomFields(update),
    ...photos,
  };
  setCustomUserStorage(profile);
  store(profile);
}

export const removeAnonymousProfile = () =>
  AsyncStorage.removeItem(ANONYMOUS_USER_KEY).catch((error) =>
    console.warn('The anonymous profile could not be removed', error),
  );
