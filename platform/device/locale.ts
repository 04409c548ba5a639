import { getCalendars, getLocales } from 'expo-localization';

/** The phone's first language, such as "de-AT". */
export const getDeviceLanguageTag = (): string => getLocales()[0].languageTag;

/** Read it at each use: members change it while the app runs. */
export const uses24HourClock = (): boolean => getCalendars()[0].uses24hourClock ?? true;

/** Phones read texts out in their own language. */
export const setSpokenLanguage = (_languageTag: string): void => undefined;
