// The phone's files, and what the app does with them by react-native-blob-util.
import { Buffer } from 'node:buffer';
import { randomUUID } from 'node:crypto';
import { normalize } from 'node:path';
import type { Models, Phone } from '../../types';

type Done = (error: string | null, isDone?: boolean) => void;
/**
 * What the script tells of a download; `copyToMediaStore` adds the bytes.
 */
type MediaFile = Omit<Phone['downloads'][number], 'content'>;

const toPath = (address: string) => normalize(decodeURI(address.replace(/^file:\/\//, '')));

export function createFileModels(phone: Phone): Models {
  const { client, disk, os } = phone;
  const folder = `/data/user/0/${client.applicationId}`;
  const { files } = disk;
  const cache = os === 'android' ? `${folder}/cache` : '/var/mobile/Containers/Data/Library/Caches';

  phone.shareFolder = os === 'android' ? `${cache}/Download` : '/var/mobile/Containers/Data/tmp';
  /** Android leaves what was chosen where it lies, in another app. */
  phone.pickedFolder = os === 'android' ? '/storage/emulated/0/Cloud' : `${cache}/DocumentPicker`;

  /**
   * What react-native-blob-util finds under a name: `normalizePath` of its Java takes addresses, too;
   * `ReactNativeBlobUtilFS.mm` takes paths only.
   */
  const find = (name: string) =>
    normalize(os === 'android' ? name.replace(/^file:\/\//, '') : name);

  // Gives `undefined` for a file that isn't there; the caller has to check.
  phone.readFile = (address) => files.get(toPath(address));
  // A random name keeps files from overwriting each other. `ending` comes without its dot, and
  // `folder` here hides the app's folder above.
  phone.writeFile = (content, ending, folder = cache) => {
    const path = `${folder}/${randomUUID()}.${ending}`;
    files.set(path, content);
    return `file://${path}`;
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
      ReactNativeBlobUtil: {
        getConstants: () => folders,
        fetchBlob(
          options: { path?: string },
          _taskId: string,
          method: string,
          url: string,
          headers: Record<string, string>,
          body: string | null,
          done: (...answer: unknown[]) => void,
        ) {
          if (typeof url !== 'string') throw new TypeError('The address is no text');
          // Null and an empty text both send no body at all.
          phone.send(method, url, headers, body ? Buffer.from(body) : undefined).then(
            (answer) => {
              // Stored before `done` is called, so the script can read the file as soon as it
              // hears of it.
              if (options.path) files.set(options.path, answer.content);
              const info = {
                status: answer.status,
                headers: answer.headers,
                respType: options.path ? 'blob' : 'text',
              };
              // With a path the script gets the path, otherwise the content as text. The status is
              // passed on without being judged; only a rejected request fills the first argument.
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
        // The second answer is false throughout, since a folder has no entry of its own.
        exists: (path: string, done: (isThere: boolean, isFolder: boolean) => void) =>
          done(files.has(find(path)), false),
        unlink(path: string, done: Done) {
          // `ReactNativeBlobUtil.mm` takes what isn't there for deleted.
          if (files.delete(find(path)) || os === 'ios') done(null, true);
          else done(`Failed to delete ${path}`, false);
        },
        cp(path: string, target: string, done: Done) {
          const content = files.get(find(path));
          // A missing source is told through `done`, not thrown; an existing target is
          // overwritten.
          if (!content) return done(`Source file at path\`${path}\` does not exist`);
          files.set(find(target), content);
          return done(null, true);
        },
        ls(path: string) {
          // The slash at the end keeps `/a/bc.txt` out of the list for `/a/b`.
          const folder = `${find(path)}/`;
          const inside = [...files.keys()].filter((file) => file.startsWith(folder));
          // An empty folder can't be told from a missing one, so both throw.
          if (inside.length === 0) throw new Error(`No such file '${path}'`);
          // Names are relative to the folder, and deeper files are listed too: for `/a`,
          // `/a/sub/x.txt` gives `sub/x.txt`.
          return inside.map((file) => file.slice(folder.length));
        },
        readFile(path: string, encoding: string) {
          const content = files.get(find(path));
          // Only a missing file fails; an empty one is still a buffer and reads as an empty text.
          if (!content)
            throw Object.assign(new Error(`No such file '${path}'`), { code: 'ENOENT' });
          // Any encoding other than `base64` is read as UTF-8.
          return content.toString(encoding === 'base64' ? 'base64' : 'utf8');
        },
        copyToMediaStore(file: MediaFile, type: string, path: string) {
          // Asks only whether the keys are there; their values may be empty.
          if (!['name', 'mimeType', 'parentFolder'].every((key) => key in file))
            throw new Error('invalid filedata');
          if (!['Audio', 'Image', 'Video', 'Download'].includes(type))
            throw new Error(`No enum constant ${type}`);
          const content = files.get(path);
          if (!content) throw new Error(`No such file '${path}'`);
          phone.downloads.push({ ...file, content });
          // Counted after the push, so the first download ends in 1.
          return `content://media/external/downloads/${phone.downloads.length}`;
        },
      },
    },
  };
}
