// Photos, the pickers for pictures and files, and the picture editor. `device.picture` is what the
// member photographs or chooses next; null closes the picker.
import { Buffer } from 'node:buffer';
import type { Models, Phone } from '../../types';
import type { Size } from '../tree';

/** A grey picture of one point; natives would give a bigger one. */
const JPEG = Buffer.from(
  '/9j/4AAQSkZJRgABAQEASABIAAD/2wBDAP//////////////////////////////////////////////////////////////////////////////////////wAALCAABAAEBAREA/8QAFAABAAAAAAAAAAAAAAAAAAAAA//EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAD8AN//Z',
  'base64',
);

/** The module and the objects that it makes, as expo-image-manipulator defines them. */
interface Manipulator {
  Context: new () => object;
  Image: new () => object;
}
/**
 * What `manipulate` hands out. It carries the size reached so far and the class of its result,
 * because the methods below get at both through `this`.
 */
interface Context extends Pick<Manipulator, 'Image'> {
  size: Size;
}

/**
 * The pictures written here all hold the same bytes and differ only in the size noted in `sizes`
 * under their address. New pictures must therefore go through `save`, or `manipulate` finds no
 * size for them. It also sets `takePhoto` on the phone.
 */
export function createPictureModels(phone: Phone): Models {
  const { device } = phone;
  const isAndroid = phone.os === 'android';
  const sizes = new Map<string, Size>();
  const save = ({ width, height }: Size) => {
    const uri = phone.writeFile(JPEG, 'jpg');
    sizes.set(uri, { width, height });
    return uri;
  };

  // The size is fixed, and it is noted through `save`, so the photo can be edited later by its
  // address.
  phone.takePhoto = () => {
    const size = { width: 3000, height: 4000 };
    return { uri: save(size), ...size, exif: { Orientation: 6, Make: 'Phone' }, base64: null };
  };
  // Handed to `present` as a callback, so `device.picture` is read when that calls it and not when
  // the models are made.
  const choosePicture = () => {
    if (!device.picture) return { canceled: true, assets: null };
    const uri = save(device.picture);
    // The picture is spread in last: its width and height come from there, and a field that it
    // shares with the defaults wins over them.
    const asset = {
      uri,
      type: 'image',
      mimeType: 'image/jpeg',
      fileName: 'IMG_1.jpg',
      fileSize: JPEG.length,
      assetId: null,
      exif: null,
      base64: null,
      duration: null,
      ...device.picture,
    };
    return { canceled: false, assets: [asset] };
  };
  const pickPicture = () => phone.windows.present('The picker for pictures', choosePicture);

  return {
    turbo: {
      ImageLoader: {
        // Android's module answers with an object, the iPhones' with a pair that has the width
        // first.
        getSize: () => (isAndroid ? { width: 300, height: 200 } : [300, 200]),
        prefetchImage: () => true,
      },
    },
    expo: {
      ExpoCamera: {
        constants: { isModernBarcodeScannerAvailable: true, toggleRecordingAsyncAvailable: false },
        requestCameraPermissionsAsync: () => phone.permissions.request('camera'),
        view: {
          // Needs its own `this`, the view it is called on, whose tag tells the phone's camera
          // which view is meant. An arrow function would lose it.
          takePicture(this: { nativeTag: number }) {
            return phone.camera.takePicture(this.nativeTag);
          },
          resumePreview() {},
          pausePreview() {},
        },
      },
      ExponentImagePicker: {
        requestCameraPermissionsAsync: () => phone.permissions.request('camera'),
        launchCameraAsync() {
          // Comes before the picker, which isn't shown without the permission. The app can tell
          // this by the error's code from a closed picker, which gives `canceled` without an
          // error.
          if (!phone.disk.granted.camera)
            throw Object.assign(new Error('User rejected permissions'), {
              code: 'ERR_MISSING_CAMERA_PERMISSION',
            });
          return pickPicture();
        },
        launchImageLibraryAsync: pickPicture,
        ...(isAndroid && {
          getPendingResultAsync() {
            // Read and cleared together, so a lost picture is handed over once and the next call
            // gives null.
            const isPending = device.hasLostPicture;
            device.hasLostPicture = false;
            return isPending ? pickPicture() : null;
          },
        }),
      },
      ExpoImageManipulator: {
        manipulate(this: Manipulator, uri: string) {
          if (!phone.readFile(uri)) throw new Error(`Could not load the image ${uri}`);
          // The size is known for addresses that came from `save`, and `resize` relies on it.
          // `Image` goes along because `renderAsync` is called on the context, not on the module.
          return Object.assign(new this.Context(), { size: sizes.get(uri), Image: this.Image });
        },
        classes: {
          Context: {
            resize(this: Context, { width, height }: Partial<Size>) {
              const { size } = this;
              // A single given side sets the scale and the other follows: 3000 by 4000 with a
              // width of 1500 gives the scale 0.5 and a height of 2000. If both are given, each is
              // taken as it is; with neither the scale is 1 and the size stays.
              const scale = width ? width / size.width : (height ?? size.height) / size.height;
              this.size = {
                width: Math.round(width ?? size.width * scale),
                height: Math.round(height ?? size.height * scale),
              };
              // The context itself is changed and returned, so calls can be chained and add up.
              return this;
            },
            rotate(this: Context) {
              return this;
            },
            renderAsync(this: Context) {
              // Copies the width and height of this moment, so resizing the context afterwards
              // leaves the rendered image as it was.
              return Object.assign(new this.Image(), this.size);
            },
          },
          Image: {
            // Writes through `save`, so the result has a noted size and can be manipulated again.
            // The base64 text is added only if the options ask for it.
            saveAsync(this: Size, options?: { base64?: boolean }) {
              const { width, height } = this;
              return {
                uri: save({ width, height }),
                width,
                height,
                ...(options?.base64 && { base64: JPEG.toString('base64') }),
              };
            },
          },
        },
      },
      ExpoDocumentPicker: {
        getDocumentAsync: ({ copyToCacheDirectory }: { copyToCacheDirectory: boolean }) =>
          phone.windows.present('The picker for files', () => {
            // As with pictures, a missing document stands for a closed picker.
            if (!device.document) return { canceled: true, assets: null };
            const { name, mimeType, content } = device.document;
            // expo-document-picker's `DocumentPickerModule.kt` copies on Android's main thread, which
            // would wait for the cloud.
            if (isAndroid && copyToCacheDirectory)
              phone.report('native', 'The app stands still while the file is fetched');
            // The extension is what follows the last dot: `list.2.pdf` gives `pdf`.
            const uri = phone.writeFile(
              Buffer.from(content),
              name.split('.').at(-1) ?? '',
              phone.pickedFolder,
            );
            return {
              canceled: false,
              assets: [{ uri, name, mimeType, size: content.length, lastModified: 0 }],
            };
          }),
      },
    },
  };
}
