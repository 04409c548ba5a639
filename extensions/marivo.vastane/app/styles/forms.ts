/*
 * Builds the style entries of the form builder: the form, its fields, their descriptions and the
 * two kinds of attachment. The helpers are constants defined below getFormStyles, which works
 * because they are first used when it is called, after the module has loaded.
 */
import { face, include } from '~/extensions/marivo.core-ui/app/styles/helpers';
import type { Style } from '~/platform/kit';
import type { SheetValues } from './values';

/**
 * PictureField and FileInput spread the shared attachment styles first, so a key of the same name
 * written after the spread would replace the shared one whole.
 */
export const getFormStyles = (values: SheetValues): Style => ({
  'marivo.form-builder.FormScreen': {
    textInputStyle: include('textInput'),
    submitButton: { marginTop: 20, marginBottom: 25 },
  },
  'marivo.form-builder.FormField': getField(values),
  'marivo.form-builder.FieldDescription': {
    container: { marginHorizontal: 15, marginBottom: values.mediumGutter },
    '.beside': {
      container: { flexShrink: 1, marginTop: 20, marginLeft: 0 },
    },
  },
  'marivo.form-builder.PictureField': {
    ...getAttachments(values),
    pictures: { flexGrow: 1, justifyContent: 'center' },
    picture: { width: 300, height: 375, margin: 3, borderWidth: 0.5, borderColor: '#FFFFFF' },
    removeButton: { margin: 10, marginBottom: 25 },
  },
  'marivo.form-builder.FileInput': {
    ...getAttachments(values),
    files: { marginBottom: 15, marginHorizontal: 15 },
    file: { columnGap: 8, paddingVertical: values.smallGutter },
    name: { flex: 1 },
    deleteIcon: { color: values.text.color },
  },
});

/**
 * The label lies over the input at top 7, and a filled input gets a top padding of 24 to keep its
 * text below it. Without pointerEvents 'none' a tap on the label wouldn't reach the input. Its
 * left of 15 matches the margins of the captions.
 */
const getField = ({ text, paperColor, mediumGutter }: SheetValues): Style => ({
  input: { height: 55 },
  multilineInput: { height: 160, paddingTop: 17, textAlignVertical: 'top' },
  // The label moves above what is entered.
  label: { position: 'absolute', top: 7, left: 15, right: 15, pointerEvents: 'none' },
  filledInput: { paddingTop: 24 },
  filledDate: { dateTouchBody: { paddingTop: 18 } },
  select: { paddingTop: 7, backgroundColor: paperColor },
  selectCaption: { marginHorizontal: 15 },
  menu: {
    horizontalContainer: { height: 36, backgroundColor: 'transparent' },
    selectedOption: {
      width: '100%',
      justifyContent: 'space-between',
      paddingVertical: 4,
      paddingHorizontal: 15,
      'trellik.ui.Text': { ...text, ...face(text) },
    },
  },
  checkBoxField: { marginTop: mediumGutter, marginBottom: 15 },
  checkBoxCaption: { marginHorizontal: 15 },
});

const getAttachments = ({ mediumGutter }: SheetValues): Style => ({
  field: { marginTop: mediumGutter },
  caption: { marginBottom: 15, marginHorizontal: 15 },
  content: { marginBottom: 20 },
});
