import { memo } from 'react';
import type { Style } from '~/platform/kit';
import type { FormField as Field } from '../state/types';
import { FormField } from './FormField';
import { FormPictureField } from './FormPictureField';

interface Props {
  field: Field;
  value: unknown;
  change: (key: string, value: unknown) => void;
  style: Style;
}

/** A field of the form screen. The others aren't drawn again for each character typed in one. */
export const FormScreenField = memo(({ field, value, change, style }: Props) => {
  const onChange = (next: unknown) => change(field.key, next);
  return (
    <FormField
      field={field}
      value={value}
      onChange={onChange}
      testProps={{ testID: `input.${field.key}` }}
      pictures={<FormPictureField field={field} pictures={value as string[]} onChange={onChange} />}
      style={style}
    />
  );
});
