import { type PickedFile, toFilePart } from '~/platform/device/documents';
import type { FormDefinition, FormField } from '../state/types';
import { type FormValues, getChoice, getFields } from './formValues';

const isFile = (value: unknown): value is PickedFile =>
  typeof value === 'object' && value !== null && 'uri' in value;

const appendPart = (body: FormData, name: string, value: unknown) =>
  body.append(name, isFile(value) ? toFilePart(value) : String(value));

const isListField = ({ type }: FormField, value: unknown): value is unknown[] =>
  (type === 'image' || type === 'file') && Array.isArray(value);

/** Pictures and files travel as numbered parts. Gives false for a field that is no list. */
function appendList(body: FormData, name: string, field: FormField, value: unknown) {
  if (!isListField(field, value)) return false;
  for (const [index, item] of value.entries()) appendPart(body, `${name}_${index}`, item);
  return true;
}

/** A choice travels as its key. */
const appendValue = (body: FormData, name: string, field: FormField, value: unknown) =>
  appendPart(body, name, field.type === 'select' ? (getChoice(value) ?? '') : value);

/** The entered data as form data, to which the caller may add parts of its own. */
export function prepareDataForSubmission(
  data: FormValues | undefined,
  definition?: FormDefinition,
  prefix = '',
): FormData {
  const body = new FormData();
  for (const field of getFields(definition)) {
    const value = data?.[field.key];
    if (value === undefined || value === null) continue;
    const name = `${prefix}${field.key}`;
    appendList(body, name, field, value);
    appendValue(body, name, field, value);
  }
  return body;
}

/** The entered data as the form screen sends it: lists only in numbered parts. */
export function getSubmissionBody(data: FormValues, definition?: FormDefinition): FormData {
  const body = new FormData();
  for (const field of getFields(definition)) {
    const value = data[field.key];
    if (field.type !== 'select' && (value === undefined || value === null)) continue;
    if (!appendList(body, field.key, field, value)) appendValue(body, field.key, field, value);
  }
  return body;
}
