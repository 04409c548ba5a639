import { FormField } from '~/extensions/marivo.form-builder/app/components/FormField';
import { ImageInput } from '~/extensions/marivo.form-builder/app/components/ImageInput';
import type { CmsModelField, CmsOption } from '../state/types';

interface Props {
  field: CmsModelField;
  value: unknown;
  onChange: (value: unknown) => void;
}

/** Controls of the app's forms, by type of field; other types can't be edited by members. */
const CONTROLS: Record<string, string> = {
  text: 'text',
  'multiline-text': 'text',
  number: 'number',
  date: 'date',
  select: 'select',
  image: 'image',
};

const choiceAtRight = {
  menu: {
    horizontalContainer: { height: 55 },
    selectedOption: { justifyContent: 'flex-end' },
  },
};

/** A field of an entry, drawn like the one of a form. */
export function EntryField({ field, value, onChange }: Props) {
  const { key, type, name = '', required, options = [], hide_on_create } = field;
  if (hide_on_create || !Object.hasOwn(CONTROLS, type)) return null;
  const choice = type === 'select' ? (value as CmsOption | undefined) : undefined;
  const label = required ? `${name} *` : name;
  return (
    <FormField
      field={{
        key,
        name: label,
        type: CONTROLS[type],
        options: options.map((option) => ({ ...option, key: String(option.value ?? '') })),
      }}
      value={choice ? { ...choice, key: String(choice.value ?? '') } : value}
      onChange={onChange}
      testProps={{ testID: `input.${key}` }}
      style={choiceAtRight}
      pictures={
        <ImageInput
          // It reads its picture only once, which may change on another phone.
          key={String(value)}
          initialImages={value as string[]}
          placeHolderText={label}
          limit={1}
          onInputChange={onChange}
        />
      }
    />
  );
}
