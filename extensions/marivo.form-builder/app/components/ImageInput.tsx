/*
 * Keeps a list of pictures in its own state and lets PictureField draw it. A picture from the
 * picker or a press on a remove button makes a new list, which goes to the state and, whole, to
 * onInputChange.
 */
import { useState } from 'react';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { type PictureFailure, usePicturePicker } from '../services/usePicturePicker';
import { PictureField } from './PictureField';

export interface ImageInputProps {
  /** Read once; anything but a list counts as none. */
  initialImages?: string[];
  placeHolderText?: string;
  limit?: number;
  /** Hears of every change; gets the whole list. */
  onInputChange: (images: string[]) => void;
}

const text = textsOf(ext());

/**
 * Only "others" gets the general error text; the remaining failures get the one about permission.
 * A "camera" failure is shown but not logged.
 */
function alertFailure(failure: PictureFailure) {
  if (failure !== 'camera') console.warn('Error occurred while selecting an image:', failure);
  if (failure === 'others') {
    Alert.alert(text('imageInput.errorTitle'), text('imageInput.errorMessage'));
    return;
  }
  Alert.alert(
    text('imagePicker.permissionDenied.title'),
    text('imagePicker.permissionDenied.text'),
  );
}

/** Lets the member add photos. */
export function ImageInput({
  initialImages,
  placeHolderText = '',
  limit = 10,
  onInputChange,
}: ImageInputProps) {
  // The check runs at mount, since FormField passes a value whose type it has merely asserted.
  const [images, setImages] = useState(() => (Array.isArray(initialImages) ? initialImages : []));
  // The parent hears of changes only, not of the list at the start.
  const change = (next: string[]) => {
    setImages(next);
    onInputChange(next);
  };
  const add = usePicturePicker((image) => change([...images, image]), alertFailure);
  return (
    <PictureField
      caption={placeHolderText}
      pictures={images}
      limit={limit}
      onAdd={add}
      onRemove={(removed) => change(images.filter((_, index) => index !== removed))}
    />
  );
}
