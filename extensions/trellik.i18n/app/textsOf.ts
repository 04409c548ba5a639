import { I18n } from './I18n';

/** Reads the texts of one screen or part: `const text = textsOf(ext('loginScreen'))`. */
export const textsOf = (scope: string) => (key: string, values?: object) =>
  I18n.t(`${scope}.${key}`, values);
