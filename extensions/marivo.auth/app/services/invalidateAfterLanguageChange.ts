import AsyncStorage from '~/platform/device/storage';
import { LANGUAGE_CHANGED_KEY } from '../start/startWork';
import { invalidateResourceSchemas } from './invalidateResourceSchemas';

/** For `appDidMount`: what the last run stored is in the language that the member has just left. */
export async function invalidateAfterLanguageChange(schemas: string[]): Promise<boolean> {
  if ((await AsyncStorage.getItem(LANGUAGE_CHANGED_KEY)) !== 'yes') return true;
  return invalidateResourceSchemas(schemas);
}
