import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/** Reads the time of an activity, which the backend writes for people: "24.12.2024 18:30:00". */
export const parseBackendDate = (text?: string) => dayjs(text, 'DD.MM.YYYY HH:mm:ss');

/** An activity's time for members; the empty text when it has none. */
export function formatBackendDate(text: string | undefined, format: string) {
  const date = parseBackendDate(text);
  return date.isValid() ? date.format(format) : '';
}

/** Reads a day as the backend writes a birthday, "24.12.1990", or as it takes it, "1990-12-24". */
export const parseBackendDay = (text?: string) => dayjs(text, ['DD.MM.YYYY', 'YYYY-MM-DD']);
