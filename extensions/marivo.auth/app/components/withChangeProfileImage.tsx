import { type ComponentType, useState } from 'react';
import { useStore } from 'react-redux';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  launchCamera,
  launchImageLibrary,
  type PictureAnswer,
  type PictureOptions,
} from '~/platform/device/pictures';
import { Alert, useActionSheet } from '~/platform/kit';
import { ext } from '../const';
import { errorMessages, errorTitles } from '../services/errorTexts';
import { updateProfile } from '../services/profile';
import { getUser } from '../state/selectors';

export interface UpdatedImage {
  /** For showing: a data address. */
  uri: string;
  /** For sending: the bare Base64 text. */
  data: string;
}

export interface ChangeProfileImageProps {
  /** The picture that waits for the component's own save; only without `immediate`. */
  updatedImage?: UpdatedImage;
  /** From the first question to the end of the upload; only with `immediate`. */
  photoChangeAnimating: boolean;
}

/** `immediate` uploads the picture at once. */
export type ChangeProfileImage = (immediate?: boolean) => void;

const PICTURE: PictureOptions = { allowsEditing: true, maxWidth: 500, maxHeight: 500 };
const SOURCES = [launchCamera, launchImageLibrary];

const text = textsOf(ext('imagePicker'));

/** The Base64 text of the picture; nothing when there is none, which the member has been told. */
function readPicture({ didCancel, errorCode, assets }: PictureAnswer): string | undefined {
  const picture = errorCode ? undefined : assets?.[0]?.base64;
  if (didCancel || picture) return picture;
  if (errorCode === 'permission') {
    Alert.alert(text('permissionDenied.title'), text('permissionDenied.text'));
  } else Alert.alert(text('alertErrorTitle'), text('alertErrorMessage'));
  return undefined;
}

export function useChangeProfileImage(): ChangeProfileImageProps & {
  changeProfileImage: ChangeProfileImage;
} {
  const { showActionSheetWithOptions } = useActionSheet();
  const dispatch = useAppDispatch();
  const store = useStore();
  const [updatedImage, setUpdatedImage] = useState<UpdatedImage>();
  const [photoChangeAnimating, setPhotoChangeAnimating] = useState(false);

  const upload = async (picture: string) => {
    try {
      await dispatch(updateProfile({ image: picture }, getUser(store.getState()!)));
    } catch (failure) {
      Alert.alert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages));
    }
  };

  const takePicture = async (source: number, immediate: boolean) => {
    const picture = SOURCES[source] && readPicture(await SOURCES[source](PICTURE));
    if (!picture) return;
    if (immediate) await upload(picture);
    else setUpdatedImage({ uri: `data:image/jpeg;base64,${picture}`, data: picture });
  };

  const changeProfileImage = (immediate = false) => {
    if (immediate) setPhotoChangeAnimating(true);
    const options = [
      text('takePhotoButtonTitle'),
      text('chooseFromLibraryButtonTitle'),
      text('cancelButtonTitle'),
    ];
    showActionSheetWithOptions({ options, cancelButtonIndex: 2, useModal: true }, (index) => {
      takePicture(index, immediate)
        .catch(() => console.warn('The profile photo could not be changed'))
        .finally(() => setPhotoChangeAnimating(false));
    });
  };

  return { updatedImage, photoChangeAnimating, changeProfileImage };
}

/** Gives a component the means to change the member's photo, as the prop `propName`. */
export const withChangeProfileImage = <Props extends object>(
  Component: ComponentType<Props & ChangeProfileImageProps>,
  propName = 'onPress',
) =>
  function WithChangeProfileImage(props: Props) {
    const { changeProfileImage, ...picture } = useChangeProfileImage();
    return <Component {...props} {...picture} {...{ [propName]: changeProfileImage }} />;
  };
