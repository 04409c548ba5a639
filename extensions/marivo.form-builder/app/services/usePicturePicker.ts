/*
 * Offers camera and gallery in an action sheet and reports through two callbacks, one for the
 * picture and one for the kind of failure. The function that the hook returns opens the sheet; the
 * chosen position decides which source is launched, and both sources have their answer read in the
 * same place. Cancelling calls neither callback.
 */
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { PERMISSIONS, RESULTS, request } from '~/platform/device/permissions';
import { launchCamera, launchImageLibrary, type PictureAnswer } from '~/platform/device/pictures';
import { os } from '~/platform/device/system';
import { useActionSheet } from '~/platform/kit';
import { ext } from '../const';

/** "camera": Android's question was answered with no; "permission": the picker found no access. */
export type PictureFailure = 'camera' | 'permission' | 'others';

const LIMITS = { maxWidth: 1024, maxHeight: 1024 };

const text = textsOf(ext('imagePicker'));

/**
 * Other systems get false without a question; missing access then shows up as an error code in the
 * picker's answer.
 */
async function isCameraRefused() {
  if (os() !== 'android') return false;
  return (await request(PERMISSIONS.ANDROID.CAMERA)) !== RESULTS.GRANTED;
}

/** Lets the member take or choose a picture, which arrives as a data address. */
export function usePicturePicker(
  onPicked: (picture: string) => void,
  onFailed: (failure: PictureFailure) => void,
) {
  const { showActionSheetWithOptions } = useActionSheet();

  function handle({ didCancel, errorCode, assets }: PictureAnswer) {
    if (errorCode) onFailed(errorCode);
    else if (!didCancel && assets?.[0]) onPicked(`data:image/jpeg;base64,${assets[0].base64}`);
  }

  // `source` is the position in the sheet's options: 0 for the camera, 1 for the gallery. Cancel,
  // at 2, matches no branch and ends quietly.
  async function pick(source: number) {
    if (source === 0 && (await isCameraRefused())) onFailed('camera');
    else if (source === 0) handle(await launchCamera(LIMITS));
    else if (source === 1) handle(await launchImageLibrary(LIMITS));
  }

  return () => {
    const options = [
      text('takePhotoButtonTitle'),
      text('chooseFromLibraryButtonTitle'),
      text('cancelButtonTitle'),
    ];
    showActionSheetWithOptions({ options, cancelButtonIndex: 2, useModal: true }, (index) => {
      // The sheet doesn't wait for the promise, so a rejected permission request or launch has to
      // be caught here.
      pick(index).catch(() => onFailed('others'));
    });
  };
}
