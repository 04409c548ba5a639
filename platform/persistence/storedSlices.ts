import AsyncStorage from '~/platform/device/storage';
import { deserialize, serialize } from './serialize';

/** One text per extension: phones limit the size of a single value. */
const PREFIX = 'store:';
const MAX_LENGTH = 1_000_000;

/** Slices by the name of their extension. */
export type StoredSlices = Record<string, Record<string, unknown> | undefined>;

const findKeys = async () =>
  (await AsyncStorage.getAllKeys()).filter((key) => key.startsWith(PREFIX));

/** What is stored, by extension name. Slices that can't be read are left out. */
export async function readSlices(): Promise<StoredSlices> {
  const slices: StoredSlices = {};
  for (const [key, text] of await AsyncStorage.multiGet(await findKeys())) {
    const extension = key.slice(PREFIX.length);
    try {
      if (text) slices[extension] = deserialize(text);
    } catch (error) {
      console.warn(`The stored state of ${extension} can't be used, it starts empty`, error);
    }
  }
  return slices;
}

export async function writeSlice(extension: string, slice: object): Promise<void> {
  try {
    const text = serialize(slice);
    if (text.length > MAX_LENGTH) {
      console.warn(
        `The state of ${extension} is too large to be stored: ${text.length} characters`,
      );
      // Else each start would bring back what it was then, and nothing newer would ever take its place.
      await AsyncStorage.removeItem(PREFIX + extension);
      return;
    }
    await AsyncStorage.setItem(PREFIX + extension, text);
  } catch (error) {
    console.warn(`The state of ${extension} could not be stored`, error);
  }
}

export async function removeSlices(): Promise<void> {
  await AsyncStorage.multiRemove(await findKeys());
}
