import { getCalendars, getLocales } from 'expo-localization';

/** The phone's first language, such as "de-AT". */
export const getDeviceLanguageTag = (): string => getLocales()[0].languageTag;

/** Read it at each use: members change it while the app runs. */
export const uses24HourClock = (): boolean => getCalendars()[0].uses24hourClock ?? true;

/** Where the phone is now, such as "Europe/Vienna"; dates stay in the zone of the app's start. */
export const getTimeZone = (): string | null => getCalendars()[0].timeZone;

/** Phones read texts out in their own language. */
export const setSpokenLanguage = (_languageTag: string): void => undefined;
