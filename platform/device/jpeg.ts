import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { deleteFile } from '../device/download';

export interface Jpeg {
  base64: string;
  /** A data address. */
  uri: string;
  width: number;
  height: number;
}

/** The system clears the cache as well, some day. */
const forget = (uri: string) => deleteFile(uri).catch(() => undefined);

/**
 * Turns a picture that lies in the cache upright, and scales it to the width, if there is one. What
 * members photograph stays in no file.
 */
export async function toJpeg(uri: string, quality: number, width?: number): Promise<Jpeg> {
  try {
    const work = ImageManipulator.manipulate(uri);
    if (width) work.resize({ width });
    const image = await work.renderAsync();
    const saved = await image.saveAsync({
      base64: true,
      compress: quality,
      format: SaveFormat.JPEG,
    });
    forget(saved.uri);
    const { base64 = '' } = saved;
    return {
      base64,
      uri: `data:image/jpeg;base64,${base64}`,
      width: saved.width,
      height: saved.height,
    };
  } finally {
    forget(uri);
  }
}
