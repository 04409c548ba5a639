import {
  getPendingResultAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { deleteFile } from '../device/download';
import { type Jpeg, toJpeg } from '../device/jpeg';
import { afterModals } from '../device/leaving-modals';
import { askInTurn } from '../device/permission-turns';
import { os } from '../device/system';

export interface PictureOptions {
  /** The picture is scaled down to fit, never up. */
  maxWidth?: number;
  maxHeight?: number;
  /** 0 to 1. */
  quality?: number;
  /** Lets the member crop it. */
  allowsEditing?: boolean;
}
export interface PictureAnswer {
  didCancel?: boolean;
  /** `permission` when the member refused access. */
  errorCode?: 'permission' | 'others';
  errorMessage?: string;
  assets?: Jpeg[];
}

const toError = (error: unknown): PictureAnswer => {
  const { code = '', message = String(error) } = error as { code?: string; message?: string };
  return { errorCode: /PERMISSION/i.test(code) ? 'permission' : 'others', errorMessage: message };
};

function shrink(asset: ImagePickerAsset, options: PictureOptions): Promise<Jpeg> {
  const { maxWidth = Infinity, maxHeight = Infinity, quality = 1 } = options;
  const scale = Math.min(1, maxWidth / asset.width, maxHeight / asset.height);
  return toJpeg(asset.uri, quality, scale < 1 ? Math.round(asset.width * scale) : undefined);
}

async function pick(launch: typeof launchCameraAsync, options: PictureOptions) {
  const pickerOptions: ImagePickerOptions = {
    mediaTypes: ['images'],
    allowsEditing: options.allowsEditing ?? false,
  };
  try {
    await afterModals();
    const { canceled, assets } = await launch(pickerOptions);
    if (canceled) return { didCancel: true };
    return { assets: await Promise.all(assets.map((asset) => shrink(asset, options))) };
  } catch (error) {
    return toError(error);
  }
}

/** Takes a photo; asks for the camera permission itself. Never rejects. */
export async function launchCamera(options: PictureOptions = {}): Promise<PictureAnswer> {
  const { granted } = await askInTurn(requestCameraPermissionsAsync);
  return granted ? pick(launchCameraAsync, options) : { errorCode: 'permission' };
}

/** Chooses a picture from the phone's library. Never rejects. */
export const launchImageLibrary = (options: PictureOptions = {}): Promise<PictureAnswer> =>
  pick(launchImageLibraryAsync, options);

/**
 * Whether Android has ended the app while the member took or chose a picture: the screen that wanted
 * it is gone. Says so once.
 */
export async function hasLostPicture(): Promise<boolean> {
  const lost = os() === 'android' ? await getPendingResultAsync() : null;
  if (!lost || !('assets' in lost) || !lost.assets) return false;
  await Promise.all(lost.assets.map(({ uri }) => deleteFile(uri)));
  return true;
}
