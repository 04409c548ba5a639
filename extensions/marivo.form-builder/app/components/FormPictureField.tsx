/*
 * Joins the picture picker to PictureField for a list that is kept outside. Adding and removing
 * send a function that makes the new list from the old one, not the finished list. Two pictures
 * that arrive in quick succession are thus both kept: [a] becomes [a, b] and then [a, b, c].
 */
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { type PictureFailure, usePicturePicker } from '../services/usePicturePicker';
import type { FormField } from '../state/types';
import { FieldDescription } from './FieldDescription';
import { getLabel } from './FormField';
import { PictureField } from './PictureField';

interface Props {
  field: FormField;
  pictures?: string[];
  /** Gets the change, since further pictures may arrive while one is chosen. */
  onChange: (change: (pictures?: string[]) => string[]) => void;
}

/**
 * At ten pictures, PictureField shows a text instead of its add button.
 */
const LIMIT = 10;

const text = textsOf(ext('imagePicker'));

function alertFailure(failure: PictureFailure) {
  if (failure === 'permission') {
    Alert.alert(text('permissionDenied.title'), text('permissionDenied.text'));
  } else Alert.alert(text('alertErrorTitle'), text('alertErrorMessage'));
}

/** The pictures of a form's field, which the form itself keeps. */
export function FormPictureField({ field, pictures = [], onChange }: Props) {
  // A field that has no list yet counts as empty, so its first picture gives a list of one.
  const add = usePicturePicker(
    (picture) => onChange((before = []) => [...before, picture]),
    alertFailure,
  );
  return (
    <PictureField
      caption={getLabel(field)}
      description={<FieldDescription html={field.description} />}
      pictures={pictures}
      limit={LIMIT}
      onAdd={add}
      onRemove={(removed) => onChange((before = []) => before.filter((_, i) => i !== removed))}
    />
  );
}
