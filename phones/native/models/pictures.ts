// @ts-nocheck
// Photos, chosen files and the picture editor. `device.picture` is what the member photographs or
// chooses next; null closes the picker.
import { Buffer } from 'node:buffer';

/** A grey picture of one point; natives would give a bigger one. */
const JPEG = Buffer.from(
  '/9j/4AAQSkZJRgABAQEASABIAAD/2wBDAP//////////////////////////////////////////////////////////////////////////////////////wAALCAABAAEBAREA/8QAFAABAAAAAAAAAAAAAAAAAAAAA//EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAD8AN//Z',
  'base64',
);

export function createPictureModels(phone) {
  const { device } = phone;
  const sizes = new Map();
  const save = ({ width, height }) => {
    const uri = phone.writeFile(JPEG, 'jpg');
    sizes.set(uri, { width, height });
    return uri;
  };

  phone.takePhoto = () => {
    const size = { width: 3000, height: 4000 };
    return { uri: save(size), ...size, exif: { Orientation: 6, Make: 'Phone' }, base64: null };
  };
  const choosePicture = () => {
    if (!device.picture) return { canceled: true, assets: null };
    const uri = save(device.picture);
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
  phone.pickPicture = () => phone.windows.present('The picker for pictures', choosePicture);

  return {
    turbo: {
      ImageLoader: {
        getSize: () => (phone.os === 'ios' ? [300, 200] : { width: 300, height: 200 }),
        prefetchImage: () => true,
      },
    },
    expo: {
      ExpoImageManipulator: {
        manipulate(uri) {
          if (!phone.readFile(uri)) throw new Error(`Could not load the image ${uri}`);
          return Object.assign(new this.Context(), { size: sizes.get(uri), Image: this.Image });
        },
        classes: {
          Context: {
            resize({ width, height }) {
              const scale = width ? width / this.size.width : height / this.size.height;
              this.size = {
                width: Math.round(width ?? this.size.width * scale),
                height: Math.round(height ?? this.size.height * scale),
              };
              return this;
            },
            rotate() {
              return this;
            },
            renderAsync() {
              return Object.assign(new this.Image(), this.size);
            },
          },
          Image: {
            saveAsync(options) {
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
        getDocumentAsync: ({ copyToCacheDirectory }) =>
          phone.windows.present('The picker for files', () => {
            if (!device.document) return { canceled: true, assets: null };
            const { name, mimeType, content } = device.document;
            // Android's main thread, which also copies, would wait for the cloud.
            if (phone.os === 'android' && copyToCacheDirectory)
              phone.report('native', 'The app stands still while the file is fetched');
            const uri = phone.writeFile(
              Buffer.from(content),
              name.split('.').at(-1),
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
