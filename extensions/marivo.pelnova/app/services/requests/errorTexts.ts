import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { toFailure } from './Failure';

/** Backend codes and HTTP statuses to translation keys (or plain texts) of an extension. */
export type ErrorTexts = Readonly<Record<string | number, string>>;

const UNEXPECTED_TITLE = 'marivo.auth.errorTitles.unexpectedError';
const UNEXPECTED_MESSAGE = 'marivo.auth.errorMessages.unexpectedError';

const translate = (key: string): string => I18n.t(key, { defaultValue: key });

function findText(thrown: unknown, texts: ErrorTexts): string | undefined {
  const { code: ownCode, status, payload } = toFailure(thrown);
  const code = payload?.response?.code || payload?.response?.data?.code;
  const candidates = [
    ownCode,
    status || payload?.status,
    typeof code === 'string' ? code : undefined,
  ];
  const known = candidates.find((candidate) => candidate && Object.hasOwn(texts, candidate));
  return known ? translate(texts[known]) : undefined;
}

/**
 * The backend's own texts about single fields: {field: [text, {subfield: [text]}]}. Only lists hold
 * them; a code or a wait time beside them is none.
 */
const getFieldErrors = (data: object | null = {}): string[] =>
  Object.values(data ?? {})
    .filter(Array.isArray)
    .flat()
    .flatMap((item) => (typeof item === 'object' ? getFieldErrors(item) : item))
    .filter((item) => typeof item === 'string');

const isKnown = (failure: unknown, texts: ErrorTexts): failure is string =>
  typeof failure === 'string' && Object.hasOwn(texts, failure);

const NO_TEXTS: ErrorTexts = {};

/** What the language or the system throws is written for developers. */
const isProgramError = (failure: unknown) => failure instanceof Error && failure.name !== 'Error';

export function getErrorMessage(thrown: unknown, texts: ErrorTexts = NO_TEXTS): string {
  if (isKnown(thrown, texts)) return translate(texts[thrown]);
  const { message, payload } = toFailure(thrown);
  if (message && !isProgramError(thrown)) return message;
  const text = findText(thrown, texts);
  if (text) return text;
  const fieldErrors = getFieldErrors(payload?.response?.data);
  return fieldErrors.length > 0
    ? fieldErrors.map((error) => ` ${error}`).join('')
    : translate(texts.UNEXPECTED_ERROR ?? UNEXPECTED_MESSAGE);
}

export function getErrorTitle(thrown: unknown, texts: ErrorTexts = NO_TEXTS): string {
  if (isKnown(thrown, texts)) return translate(texts[thrown]);
  return findText(thrown, texts) || translate(texts.UNEXPECTED_ERROR ?? UNEXPECTED_TITLE);
}
