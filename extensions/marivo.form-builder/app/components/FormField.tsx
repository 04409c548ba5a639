/*
 * Chooses the control for a form's field by the field's type and connects it to the caller's value
 * and onChange. Types in LINED get a dividing line from here; the switch handles checkboxes,
 * pictures and files. What value holds depends on the type: text for text and date fields, an
 * option for a select field, a list for pictures and files. The caller keeps the values, though
 * ImageInput and FileInput also hold a list of their own that they fill at their first render.
 */
import type { ReactNode } from 'react';
import { PelnaDatePicker } from '~/extensions/marivo.auth/app/components/PelnaDatePicker';
import { PelnaCheckBox } from '~/extensions/marivo.pelnova/app/components/PelnaCheckBox';
import type { PickedFile } from '~/platform/device/documents';
import {
  Caption,
  connectStyle,
  Divider,
  DropDownMenu,
  type Style,
  TextInput,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import type { FormField as Field, FieldOption } from '../state/types';
import { FieldDescription } from './FieldDescription';
import { FieldLabel } from './FieldLabel';
import { FileInput } from './FileInput';
import { ImageInput } from './ImageInput';

interface Props {
  field: Field;
  /** What the field's type takes. */
  value: unknown;
  onChange: (value: unknown) => void;
  /** How UI tests find a text field. */
  testProps?: object;
  /** Takes the place of the picture field. */
  pictures?: ReactNode;
  style: Style;
}

/**
 * A required field called "City" is labelled "City*".
 */
export const getLabel = ({ name, required }: Field) => (required ? `${name}*` : name);

/**
 * Serves three types, which differ in keyboard and height. Only an empty text counts as unfilled,
 * so the number 0 still gets its label. A number field also reports text, since onChangeText
 * passes strings.
 */
function TextField({ field, value = '', onChange, testProps, style }: Props) {
  const isMultiline = field.type === 'multiline-text';
  const isFilled = value !== '';
  return (
    <FieldLabel label={getLabel(field)} isFilled={isFilled} style={style}>
      <TextInput
        {...testProps}
        placeholder={getLabel(field)}
        value={String(value)}
        onChangeText={onChange}
        autoCorrect={false}
        returnKeyType="done"
        keyboardType={field.type === 'number' ? 'numeric' : 'default'}
        multiline={isMultiline}
        numberOfLines={isMultiline ? 6 : 1}
        style={[
          style.textInputStyle,
          isMultiline ? style.multilineInput : style.input,
          isFilled && style.filledInput,
        ]}
      />
    </FieldLabel>
  );
}

function DateField({ field, value, onChange, style }: Props) {
  return (
    <FieldLabel label={getLabel(field)} isFilled={Boolean(value)} style={style}>
      <PelnaDatePicker
        date={value as string}
        placeholder={getLabel(field)}
        onDateChange={(text) => onChange(text)}
        style={value ? style.filledDate : undefined}
      />
    </FieldLabel>
  );
}

/**
 * Without a value the first option appears as chosen, but onChange hears nothing until the member
 * selects one. The title shows unless show_title is false; the accessibility label is there in
 * both cases.
 */
function SelectField({ field, value, onChange, style }: Props) {
  const { options = [], show_title = true } = field;
  return (
    <View style={style.select}>
      {show_title ? (
        <Caption maxFontSizeMultiplier={1.2} style={style.selectCaption}>
          {getLabel(field)}
        </Caption>
      ) : null}
      <DropDownMenu
        styleName="horizontal clear left"
        options={options}
        titleProperty="name"
        valueProperty="key"
        selectedOption={(value as FieldOption) ?? options[0]}
        onOptionSelected={onChange}
        accessibilityLabel={getLabel(field)}
        style={style.menu}
      />
    </View>
  );
}

/**
 * Hands on just the two looks that FieldDescription uses for links and paragraphs, so the rest of
 * the form field's style stays out of the description.
 */
const dialogTexts = ({ modalLinkText, modalText }: Style) => ({ modalLinkText, modalText });

function CheckBoxField({ field, value, onChange, style }: Props) {
  return (
    <View style={style.checkBoxField}>
      <Caption style={style.checkBoxCaption}>{getLabel(field)}</Caption>
      <View styleName="horizontal">
        <PelnaCheckBox
          checked={Boolean(value)}
          onChange={onChange}
          accessibilityLabel={field.name}
          style={style.checkBox}
        />
        <FieldDescription styleName="beside" html={field.description} style={dialogTexts(style)} />
      </View>
    </View>
  );
}

/**
 * A type added here gets its control and the line below it without a change to FormFieldView.
 */
const LINED: Record<string, typeof TextField> = {
  text: TextField,
  'multiline-text': TextField,
  number: TextField,
  date: DateField,
  select: SelectField,
};

function FormFieldView(props: Props) {
  const { field, value, onChange, pictures } = props;
  // Looks at the table's own keys only: a type called "constructor" would otherwise find what the
  // object inherits.
  const Lined = Object.hasOwn(LINED, field.type) ? LINED[field.type] : undefined;
  if (Lined) {
    return (
      <>
        <Lined {...props} />
        <Divider styleName="line" />
      </>
    );
  }
  switch (field.type) {
    case 'checkbox':
      return <CheckBoxField {...props} />;
    // A caller that passes pictures, as FormScreenField does, keeps the list itself. Without it,
    // as in FormGenerator, ImageInput keeps the list and reports it through onChange.
    case 'image':
      return (
        pictures ?? (
          <ImageInput
            initialImages={value as string[]}
            placeHolderText={getLabel(field)}
            onInputChange={onChange}
          />
        )
      );
    // A size_limit or limit of 0 counts as not set and gives 10 MB or 5 files, while a size_limit
    // of -1 gets through and switches the size check off. An empty file_types becomes undefined,
    // so that FileInput falls back to its own default.
    case 'file':
      return (
        <FileInput
          initialFiles={value as PickedFile[]}
          placeHolderText={getLabel(field)}
          description={field.description}
          sizeLimit={field.size_limit || 10}
          limit={field.limit || 5}
          fileTypes={field.file_types?.length ? field.file_types : undefined}
          onInputChange={onChange}
        />
      );
    default:
      return null;
  }
}

/** The control of a form's field, by its type. A type that nobody knows has none. */
export const FormField = connectStyle(ext('FormField'))(FormFieldView);
