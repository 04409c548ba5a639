import type { CustomUserField } from '../state/types';

export const getCustomUserFieldByKey = (fields: CustomUserField[], key: string) =>
  fields.find((field) => field.key === key);
