// @ts-nocheck
// What stays on the phone: the app's store, the keychain, and files.
import { Buffer } from 'node:buffer';
import { randomUUID } from 'node:crypto';
import { normalize } from 'node:path';

const toPath = (address) => normalize(decodeURI(address.replace(/^file:\/\//, '')));

export function createStorageModels(phone) {
  const { client, disk, device, os } = phone;
  const folder = `/data/user/0/${client.applicationId}`;
  const { store, keychain, files } = disk;
  const cache = os === 'android' ? `${folder}/cache` : '/var/mobile/Containers/Data/Library/Caches';

  phone.shareFolder = os === 'android' ? `${cache}/Download` : '/var/mobile/Containers/Data/tmp';
  /** Android leaves what was chosen where it lies, in another app. */
  phone.pickedFolder = os === 'android' ? '/storage/emulated/0/Cloud' : `${cache}/DocumentPicker`;

  phone.readFile = (address) => files.get(toPath(address));
  phone.writeFile = (content, ending, folder = cache) => {
    const path = `${folder}/${randomUUID()}.${ending}`;
    files.set(path, content);
    return `file://${path}`;
  };

  const defaultService = os === 'ios' ? 'app' : 'key_v1';
  /** Both systems find a value only under the service that it was written for. */
  const toItem = (key, { keychainService = defaultService }) => `${keychainService}-${key}`;
  const openKeychain = (key) => {
    if (device.isKeychainBroken)
      throw Object.assign(new Error('Could not encrypt the value'), {
        code: 'ERR_SECURESTORE_ENCRYPT_ERROR',
      });
    // Both systems refuse other names.
    if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key: ${key}`);
    return keychain;
  };

  const folders = {
    CacheDir: cache,
    DocumentDir: `${folder}/files`,
    DownloadDir: '/storage/emulated/0/Download',
    LibraryDir: '/library',
    MainBundleDir: '/bundle',
    MovieDir: '/movies',
    MusicDir: '/music',
    PictureDir: '/pictures',
    ApplicationSupportDir: '/support',
    RingtoneDir: '/',
    SDCardDir: '/storage/emulated/0',
    SDCardApplicationDir: '/',
    DCIMDir: '/dcim',
    LegacyDCIMDir: '/',
    LegacyPictureDir: '/',
    LegacyMusicDir: '/',
    LegacyDownloadDir: '/',
    LegacyMovieDir: '/',
    LegacyRingtoneDir: '/',
    LegacySDCardDir: '/',
  };

  return {
    turbo: {
      RNCAsyncStorage: {
        multiGet: (keys, done) =>
          done(
            null,
            keys.map((key) => [key, store.get(key) ?? null]),
          ),
        multiSet: (pairs, done) => {
          for (const [key, value] of pairs) {
            if (typeof value !== 'string')
              return done([{ message: `The value of ${key} is no text` }]);
            store.set(key, value);
          }
          return done(null);
        },
        multiRemove: (keys, done) => {
          for (const key of keys) store.delete(key);
          done(null);
        },
        multiMerge: (pairs, done) => {
          for (const [key, value] of pairs)
            store.set(
              key,
              JSON.stringify({ ...JSON.parse(store.get(key) ?? '{}'), ...JSON.parse(value) }),
            );
          done(null);
        },
        getAllKeys: (done) => done(null, [...store.keys()]),
        clear: (done) => {
          store.clear();
          done(null);
        },
      },
      ReactNativeBlobUtil: {
        getConstants: () => folders,
        fetchBlob(options, _taskId, method, url, headers, body, done) {
          if (typeof url !== 'string') throw new TypeError('The address is no text');
          phone.send(method, url, headers, body ? Buffer.from(body) : undefined).then(
            (answer) => {
              if (options.path) files.set(options.path, answer.content);
              const info = {
                status: answer.status,
                headers: answer.headers,
                respType: options.path ? 'blob' : 'text',
              };
              done(
                null,
                options.path ? 'path' : 'utf8',
                options.path ?? answer.content.toString(),
                info,
              );
            },
            (error) => done(error.message, null, null, null),
          );
        },
        exists: (path, done) => done(files.has(toPath(path)), false),
        unlink(path, done) {
          // iPhones find no file by its address, and take what isn't there for deleted.
          const isGone = files.delete(os === 'ios' ? normalize(path) : toPath(path));
          if (isGone || os === 'ios') done(null, true);
          else done(`Failed to delete ${path}`, false);
        },
        cp(path, target, done) {
          const content = files.get(toPath(path));
          if (!content) return done(`Source file at path\`${path}\` does not exist`);
          files.set(toPath(target), content);
          return done(null, true);
        },
        ls(path) {
          const folder = `${toPath(path)}/`;
          const inside = [...files.keys()].filter((file) => file.startsWith(folder));
          if (inside.length === 0) throw new Error(`No such file '${path}'`);
          return inside.map((file) => file.slice(folder.length));
        },
        readFile(path, encoding) {
          const content = files.get(toPath(path));
          if (!content)
            throw Object.assign(new Error(`No such file '${path}'`), { code: 'ENOENT' });
          return content.toString(encoding === 'base64' ? 'base64' : 'utf8');
        },
        copyToMediaStore(file, type, path) {
          if (!['name', 'mimeType', 'parentFolder'].every((key) => key in file))
            throw new Error('invalid filedata');
          if (!['Audio', 'Image', 'Video', 'Download'].includes(type))
            throw new Error(`No enum constant ${type}`);
          if (!files.has(path)) throw new Error(`No such file '${path}'`);
          phone.downloads.push({ ...file, content: files.get(path) });
          return `content://media/external/downloads/${phone.downloads.length}`;
        },
      },
    },
    expo: {
      ExpoSecureStore: {
        constants: Object.fromEntries(
          [
            'AFTER_FIRST_UNLOCK',
            'AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY',
            'ALWAYS',
            'WHEN_PASSCODE_SET_THIS_DEVICE_ONLY',
            'ALWAYS_THIS_DEVICE_ONLY',
            'WHEN_UNLOCKED',
            'WHEN_UNLOCKED_THIS_DEVICE_ONLY',
          ].map((name, at) => [name, os === 'ios' ? at : undefined]),
        ),
        getValueWithKeyAsync: (key, options) => openKeychain(key).get(toItem(key, options)) ?? null,
        setValueWithKeyAsync: (value, key, options) =>
          void openKeychain(key).set(toItem(key, options), value),
        deleteValueWithKeyAsync: (key, options) =>
          void openKeychain(key).delete(toItem(key, options)),
      },
    },
  };
}
