/**
 * Holds the app's date and time patterns in one module variable; setDateFormat replaces the whole
 * set, not single patterns.
 */
export interface DateFormat {
  date: string;
  datetime: string;
  datetimeHHmm: string;
  time: string;
}

let format: DateFormat = {
  date: 'DD.MM.YYYY',
  datetime: 'DD.MM.YYYY HH:mm:ss',
  datetimeHHmm: 'DD.MM.YYYY HH:mm',
  time: 'HH:mm',
};

export const getDateFormat = () => format;

export function setDateFormat(next: DateFormat) {
  format = next;
}
