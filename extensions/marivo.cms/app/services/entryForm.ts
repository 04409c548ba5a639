import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { hasContent } from '~/extensions/marivo.form-builder/app/services/hasContent';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import type { CmsModelField, CmsModelInstance, CmsOption } from '../state/types';
import { formatDate, getPicture } from './fieldTexts';

dayjs.extend(customParseFormat);

const STORED_DATE = 'YYYY-MM-DD';
const LISTED_DATE = 'DD.MM.YYYY';

/** By field, whose type decides what it holds: a text, the chosen option, or a list with the one picture. */
export type EntryValues = Record<string, unknown>;

const convertDate = (date: string, from: string, to: string) => {
  const parsed = dayjs(date, from, true);
  return parsed.isValid() ? parsed.format(to) : date;
};

/** A date as lists show it, in the form that the picker takes and gives back. */
const toShownDate = (date: unknown) =>
  convertDate(String(formatDate(date, 'date')), LISTED_DATE, getDateFormat().date);

function getInitialValue(field: CmsModelField, instance?: CmsModelInstance) {
  const { key, type, options = [] } = field;
  const stored = instance?.data?.[key];
  if (type === 'image') {
    const picture = instance && getPicture(field, instance);
    return picture ? [picture] : [];
  }
  if (type === 'select') {
    return options.find(({ value }) => (value ?? '') === (stored ?? '')) ?? options[0];
  }
  if (type === 'date' && stored) return toShownDate(stored);
  return stored ?? '';
}

/** What the form of a new entry, or of the given one, starts with. */
export const getEntryValues = (fields: CmsModelField[], instance?: CmsModelInstance): EntryValues =>
  Object.fromEntries(fields.map((field) => [field.key, getInitialValue(field, instance)]));

function toStoredValue({ type }: CmsModelField, value: unknown) {
  if (type === 'select') return (value as CmsOption | undefined)?.value;
  if (type === 'image') return (value as string[] | undefined)?.[0];
  const isDate = type === 'date' && typeof value === 'string';
  return isDate ? convertDate(value, getDateFormat().date, STORED_DATE) : value;
}

/**
 * What is sent of the entered values; nothing when a required one is missing. A field that was
 * emptied is sent as an empty text, or the backend would keep the old value.
 */
export function getEntryData(
  fields: CmsModelField[],
  values: EntryValues,
  instance?: CmsModelInstance,
): Record<string, unknown> | undefined {
  const before = getEntryValues(fields, instance);
  const data: Record<string, unknown> = {};
  for (const field of fields) {
    const { key, type } = field;
    // A date may hold a time as well, which the form doesn't show.
    const isSameDate = type === 'date' && values[key] === before[key];
    const value = isSameDate ? instance?.data?.[key] : toStoredValue(field, values[key]);
    if (hasContent(value)) data[key] = value;
    else if (field.required) return undefined;
    else if (hasContent(toStoredValue(field, before[key]))) data[key] = '';
  }
  return data;
}
