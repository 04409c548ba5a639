import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { afterModals } from '../device/leaving-modals';
import { askInTurn } from '../device/permission-turns';

export interface PictureOptions {
  /** The picture is scaled down to fit, never up. */
  maxWidth?: number;
  maxHeight?: number;
  /** 0 to 1. */
  quality?: number;
  /** Lets the member crop it. */
  allowsEditing?: boolean;
}
export interface Picture {
  /** Always JPEG. */
  base64: string;
  uri: string;
  width: number;
  height: number;
}
export interface PictureAnswer {
  didCancel?: boolean;
  /** `permission` when the member refused access. */
  errorCode?: 'permission' | 'others';
  errorMessage?: string;
  assets?: Picture[];
}

const toError = (error: unknown): PictureAnswer => {
  const { code = '', message = String(error) } = error as { code?: string; message?: string };
  return { errorCode: /PERMISSION/i.test(code) ? 'permission' : 'others', errorMessage: message };
};

async function shrink(asset: ImagePickerAsset, options: PictureOptions): Promise<Picture> {
  const { maxWidth = Infinity, maxHeight = Infinity, quality = 1 } = options;
  const scale = Math.min(1, maxWidth / asset.width, maxHeight / asset.height);
  const work = ImageManipulator.manipulate(asset.uri);
  if (scale < 1) work.resize({ width: Math.round(asset.width * scale) });
  const image = await work.renderAsync();
  const saved = await image.saveAsync({ base64: true, compress: quality, format: SaveFormat.JPEG });
  return { base64: saved.base64 ?? '', uri: saved.uri, width: saved.width, height: saved.height };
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
