import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** Reads the time of an activity, which the backend writes for people: "24.12.2024 18:30:00". */
export const parseBackendDate = (text?: string) => dayjs(text, 'DD.MM.YYYY HH:mm:ss');

/** Reads a day as the backend writes a birthday: "24.12.1990". */
export const parseBackendDay = (text?: string) => dayjs(text, 'DD.MM.YYYY');
