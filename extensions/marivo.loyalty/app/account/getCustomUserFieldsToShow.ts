import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type {
  CustomFieldValue,
  CustomUserField,
  UserRecord,
} from '~/extensions/marivo.auth/app/state/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ext } from '../const';

dayjs.extend(customParseFormat);

export interface ShownCustomField {
  key: string;
  name: string;
  /** As the member reads it. */
  value: string;
  /** What stands behind it. */
  identifier: unknown;
}

function getDisplay({ type, metadata }: CustomUserField, value: CustomFieldValue['value']) {
  if (type === 'date') {
    const date = typeof value === 'string' ? dayjs(value, 'YYYY-MM-DD') : undefined;
    return date?.isValid() ? date.format('DD.MM.YYYY') : undefined;
  }
  if (type === 'location') return typeof value === 'object' ? value?.name : undefined;
  if (type !== 'select') return value;
  return findChoice(metadata?.choices, value)?.title ?? value;
}

/** The choice of a value; without one that of the field's default. */
const findChoice = (choices: { value: string; title?: string }[] = [], value: unknown) =>
  choices.find((choice) => (value === undefined ? 'default' in choice : choice.value === value));

const isEmpty = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === '' ||
  (typeof value === 'object' && Object.keys(value).length === 0);

const toText = (value: unknown) =>
  typeof value === 'boolean'
    ? I18n.t(ext(value ? 'booleanCustomUserFieldTrue' : 'booleanCustomUserFieldFalse'))
    : String(value);

/** What the member's custom fields say, in the order of their definitions. */
export const getCustomUserFieldsToShow = (
  definitions: CustomUserField[] = [],
  user?: UserRecord,
): ShownCustomField[] =>
  definitions
    .filter((field) => field.show_in_app)
    .map((field) => {
      const { key, name, type, metadata } = field;
      const answer = user?.custom_fields?.find((entry) => entry.key === key);
      // An answer without a value is an open one: the default would speak for the member.
      const value = answer ? (answer.value ?? null) : metadata?.default;
      const choice = type === 'select' ? findChoice(metadata?.choices, value) : undefined;
      return { key, name, value: getDisplay(field, value), identifier: choice?.value ?? value };
    })
    .filter(({ value }) => !isEmpty(value))
    .map((field) => ({ ...field, value: toText(field.value) }));
