import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { hasContent } from '~/extensions/marivo.form-builder/app/services/hasContent';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ext } from '../const';
import type { CmsModel, CmsModelField, CmsModelInstance } from '../state/types';

dayjs.extend(customParseFormat);

const FORMATS: Record<string, string> = {
  date: 'DD.MM.YYYY',
  datetime: 'DD.MM.YYYY HH:mm:ss',
};
const ISO_8601 = /^\d{4}-\d{2}-\d{2}(T\d{2}:\d{2}(:\d{2}(\.\d+)?)?(Z|[+-]\d{2}:?\d{2})?)?$/;

/** A date in local time; whatever isn't written the backend's way stays as it is. */
export function formatDate(value: unknown, type: string) {
  if (typeof value !== 'string' || !ISO_8601.test(value)) return value;
  const date = dayjs(value);
  return date.isValid() ? date.format(FORMATS[type]) : value;
}

/** What a list shows of an entry's field. */
export function getFieldText(
  { key, type, options = [] }: CmsModelField,
  { data }: CmsModelInstance,
) {
  const none = I18n.t(ext('emptyFieldText'));
  const value = hasContent(data?.[key]) ? data[key] : none;
  if (type === 'select') return options.find((option) => option.value === value)?.name ?? none;
  return type in FORMATS ? formatDate(value, type) : value;
}

/** What an entry is called where its page can't be read: its first field that says something. */
export function getEntryName({ definition }: CmsModel, instance: CmsModelInstance) {
  const field = definition?.fields?.find(({ key }) => hasContent(instance.data?.[key]));
  return field ? String(getFieldText(field, instance)) : definition?.title;
}

/** The address of an entry's PDF; files of other kinds have no button. */
export function getPdf({ key }: CmsModelField, { files = [] }: CmsModelInstance) {
  const file = files.find((each) => each.key === key)?.file;
  return typeof file === 'string' && file.endsWith('.pdf') ? file : undefined;
}

export const getPicture = ({ key }: CmsModelField, { images = [] }: CmsModelInstance) =>
  images.find((each) => each.key === key)?.image;
