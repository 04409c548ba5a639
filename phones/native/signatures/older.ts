// What modules without a specification offer, read from the methods that they export.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { System } from '../../types';
import { listFiles, packages, readBlock, splitList } from './sources';

type Kind = 'string' | 'boolean' | 'number' | 'object' | 'function';

/** A method, with the kinds of its arguments. */
export interface OldMethod {
  /**
   * The arguments that JavaScript passes, in order; promises are left out and show in hasPromise
   * instead.
   */
  kinds: Kind[];
  hasPromise?: boolean;
  isSync?: boolean;
}

const JAVA: Record<string, Kind> = {
  String: 'string',
  boolean: 'boolean',
  Boolean: 'boolean',
  int: 'number',
  double: 'number',
  Double: 'number',
  Integer: 'number',
  float: 'number',
};
const OBJC: Record<string, Kind> = {
  NSString: 'string',
  BOOL: 'boolean',
  NSInteger: 'number',
  NSNumber: 'number',
  double: 'number',
  int: 'number',
};

/**
 * "nonnull NSString *" loses the star, then the qualifier, and "NSString" gives "string". A type
 * that the table lacks, such as ReadableMap, counts as an object.
 */
const toKind = (type: string, names: Record<string, Kind>): Kind =>
  names[
    type
      .replace(/\s*\*.*/, '')
      .replace(/^.*(nonnull|nullable|__\w+)\s+/i, '')
      .trim()
  ] ?? 'object';

/** The methods of each module; the package is read as a whole. */
export function readOldSignatures(os: System, name: string) {
  const modules: Record<string, Record<string, OldMethod>> = {};
  const pattern = os === 'android' ? /\.(java|kt)$/ : /\.mm?$/;
  for (const file of listFiles(join(packages, name, os), pattern)) {
    const text = readFileSync(file, 'utf8');
    const methods: Record<string, OldMethod> = {};
    if (os === 'android') {
      const title =
        /NAME\s*=\s*"(\w+)"/.exec(text)?.[1] ?? /getName\(\)\s*\{\s*return "(\w+)"/.exec(text)?.[1];
      // Takes the annotation with its options, further annotations, then Java's "public type
      // name". The opening bracket is only looked at, so the match ends right before it, where
      // readBlock starts.
      for (const match of text.matchAll(
        /@ReactMethod(\([^)]*\))?(?:\s*@\w+(?:\([^)]*\))?)*\s*public [\w<>.]+ (\w+)\s*(?=\()/g,
      )) {
        const list = splitList(readBlock(text, match.index + match[0].length));
        const types = list.map(
          (part) =>
            part
              .replace(/@\w+|final /g, '')
              .trim()
              .split(/\s+/)[0],
        );
        const kinds = types
          .filter((type) => type !== 'Promise')
          .map((type) => (type === 'Callback' ? 'function' : toKind(type, JAVA)));
        // The flag comes from the annotation's options, as in isBlockingSynchronousMethod = true.
        methods[match[2]] = {
          kinds,
          hasPromise: types.includes('Promise'),
          isSync: /true/.test(match[1] ?? ''),
        };
      }
      if (/Map<String, Object> getConstants\(\)/.test(text))
        methods.getConstants = { kinds: [], isSync: true };
      if (title && Object.keys(methods).length) modules[title] = methods;
    } else {
      const title = /RCT_EXPORT_MODULE\((\w*)\)/.exec(text);
      // Methods are read file by file; one without the export macro adds none.
      if (!title) continue;
      for (const match of text.matchAll(
        /RCT_(EXPORT|REMAP|EXPORT_BLOCKING_SYNCHRONOUS)_METHOD\(/g,
      )) {
        const body = readBlock(text, match.index + match[0].length - 1);
        // The first word is the name for JavaScript: the given one in REMAP, otherwise the
        // selector up to its first colon.
        const label = /^\s*(\w+)/.exec(body)![1];
        const types = [...body.matchAll(/:\s*\(([^()]*(?:\([^)]*\))?[^()]*)\)/g)].map(
          (found) => found[1],
        );
        // A promise takes two native arguments, one to resolve and one to reject; both are
        // dropped.
        const kinds = types
          .filter((type) => !/RCTPromise/.test(type))
          .map((type) => (/Callback/.test(type) ? 'function' : toKind(type, OBJC)));
        methods[label] = {
          kinds,
          hasPromise: types.some((type) => /RCTPromise/.test(type)),
          isSync: /SYNC/.test(match[1]),
        };
      }
      // These two are inherited from the emitter's class, so no macro in the file names them.
      if (/RCTEventEmitter/.test(text)) {
        methods.addListener = { kinds: ['string'] };
        methods.removeListeners = { kinds: ['number'] };
      }
      if (/constantsToExport/.test(text)) methods.getConstants = { kinds: [], isSync: true };
      // With empty brackets in the macro the class names the module, less its prefix: "RCTCamera"
      // becomes "Camera".
      modules[title[1] || /@implementation (\w+)/.exec(text)![1].replace(/^RCT/, '')] = methods;
    }
  }
  return modules;
}
