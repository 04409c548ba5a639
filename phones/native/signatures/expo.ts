// What Expo's modules offer, read from their Kotlin and Swift definitions.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { System } from '../../types';
import {
  listFiles,
  listPackages,
  ownModules,
  packages,
  readBlock,
  readOnce,
  splitList,
} from './sources';

const NUMBERS = /^(Int|Long|Double|Float|Number|CGFloat|TimeInterval|UInt|Int64|Int32)$/;

/** A native type in few words. */
export type ExpoType = { isOptional?: boolean } & (
  | { kind: 'text' | 'address' | 'number' | 'flag' | 'map' | 'any' }
  | { kind: 'list'; item: ExpoType }
  | { kind: 'either'; options: ExpoType[] }
  | { kind: 'named'; name: string }
);

/** What the packages define themselves: another name, a choice of values, or a record. */
interface NamedType {
  /**
   * The right side of the alias as source text; it becomes a type only when a value is checked.
   */
  alias?: string;
  values?: string[];
  /**
   * Field types stay source text as well. So a record may name itself or one that is read later,
   * without an endless loop here.
   */
  fields?: Record<string, { source: string; isRequired: boolean }>;
}
type NamedTypes = Map<string, NamedType>;

interface Place {
  functions: Record<string, { parameters: ExpoType[]; isAsync: boolean }>;
  /** Properties and constants. */
  values: Set<string>;
}
interface Owner extends Place {
  kind: 'View' | 'Class';
  props: Record<string, ExpoType>;
}
interface ExpoModule extends Place {
  owners: Record<string, Owner>;
  events: string[];
}

/**
 * Turns Kotlin or Swift source into an ExpoType. For "android.net.Uri? = null" the default goes
 * first, then the question mark makes it optional, then the package path is cut, and "Uri" gives
 * an address.
 */
function toType(source: string, types: NamedTypes): ExpoType {
  const text = source
    .replace(/@\w+(\([^)]*\))?/g, '')
    .replace(/\s*=.*$/s, '')
    .trim();
  const isOptional = text.endsWith('?');
  // The path is cut only before a plain last name. "List<android.net.Uri>" stays whole here, and
  // its item is shortened when toType calls itself.
  const name = text.replace(/\?$/, '').replace(/^.*\.(?=[A-Z]\w*$)/, '');
  if (name === 'String') return { kind: 'text', isOptional };
  if (/^(URL|Uri|URI|File)$/.test(name)) return { kind: 'address', isOptional };
  if (NUMBERS.test(name)) return { kind: 'number', isOptional };
  if (/^Bool(ean)?$/.test(name)) return { kind: 'flag', isOptional };
  // "Either<String, List<Int>>" becomes a choice of a text and a list of numbers, each part read
  // by toType again.
  const either = /^Either(?:OfThree|OfFour)?<(.*)>$/s.exec(name);
  if (either) {
    const options = splitList(either[1]).map((part) => toType(part, types));
    return { kind: 'either', options, isOptional };
  }
  // The Swift form must not contain a colon: "[String]" is a list, while "[String: Any]" falls
  // through to the map below.
  const list = /^(?:List|Array|Set)<(.*)>$/s.exec(name) ?? /^\[([^:]*)\]$/s.exec(name);
  if (list) return { kind: 'list', item: toType(list[1], types), isOptional };
  if (/^(Map<|ReadableArguments|ReadableMap|\[.*:)/s.test(name)) return { kind: 'map', isOptional };
  // A name that is not in types yet becomes "any", which accepts every value. That is why
  // readTypes has to run before signatures are read.
  return types.has(name) ? { kind: 'named', name, isOptional } : { kind: 'any', isOptional };
}

/**
 * Fills the shared map in three passes: aliases, enums, records. A name found again replaces the
 * earlier entry.
 */
function readTypes(text: string, types: NamedTypes) {
  for (const [, name, value] of text.matchAll(/typealias (\w+) = (.+)/g))
    types.set(name, { alias: value });
  // Only enums with Enumerable in the line of their opening brace count.
  const enums = /enum (?:class )?(\w+)[^{\n]*\b(?:Enumerable)\b[^{\n]*\{/g;
  for (const match of text.matchAll(enums)) {
    const body = readBlock(text, match.index + match[0].length - 1);
    // The first pattern reads Kotlin constants, so LOW("low") gives "low". The second reads Swift
    // cases: the text after the equals sign, or the case's own name if there is none.
    const values = [
      ...[...body.matchAll(/^\s*[A-Z_0-9]+\("?([^")]*)"?\)/gm)].map((found) => found[1]),
      ...[...body.matchAll(/\bcase (\w+)(?: = "?([^"\n]*)"?)?/g)].map(
        ([, key, value]) => value ?? key,
      ),
    ];
    // An enum without readable values is left out, as an empty list would refuse every value.
    if (values.length) types.set(match[1], { values });
  }
  for (const match of text.matchAll(/\b(?:class|struct) (\w+)/g)) {
    const start = match.index + match[0].length;
    // The head reaches to the first brace or bracket. The pattern also matches nothing at all, so
    // there is a result even for a bare name.
    const [head] = /^[^{(]*/.exec(text.slice(start, start + 300))!;
    let body = '';
    let at = start + head.length;
    // A bracket before any mention of Record opens a Kotlin constructor, whose parameters may be
    // the fields.
    if (text[at] === '(' && !/Record/.test(head)) {
      body = readBlock(text, at);
      // readBlock returns the inside alone; the 2 stands for the pair of brackets around it.
      at += body.length + 2;
    }
    const rest = text.slice(at, at + 300);
    // After a constructor the parents follow its closing bracket, as in "class Size(...) :
    // Record"; otherwise they are in the head.
    const parents = body ? /^[^{\n]*/.exec(rest)![0] : head;
    if (!/\bRecord\b/.test(parents)) continue;
    const opening = /^[^\n{]*\{/.exec(rest);
    // Fields of the braces are added to those of the constructor, so both places are searched
    // together.
    if (opening) body += `\n${readBlock(text, at + opening[0].length - 1)}`;
    const fields: NamedType['fields'] = {};
    const field = /@Field(\([^)]*\))?([^:=]*?)\b(?:val|var|let) (\w+): ([^=\n]+)/g;
    for (const [, options = '', marks, key, type] of body.matchAll(field)) {
      const name = /"(\w+)"/.exec(options)?.[1] ?? key;
      fields[name] = {
        source: type.trim().replace(/,$/, ''),
        isRequired: /@Required|\.required/.test(marks + options),
      };
    }
    types.set(match[1], { fields });
  }
}

/**
 * Reads the types of a function's parameters, from the place right after its name. There are two
 * forms: a reference to a function declared in the same text, or a block that lists its parameters
 * at the start.
 */
function readParameters(text: string, from: number, types: NamedTypes, isSwift: boolean) {
  const rest = text.slice(from);
  // A reference to a function that stands elsewhere.
  const reference = /^\s*,\s*(?:this@\w+::|self\.|Self\.)?(\w+)(?:\(\))?\s*\)/.exec(rest);
  if (reference) {
    const found = new RegExp(`fun(?:c)? ${reference[1]}\\s*\\(`).exec(text);
    if (!found) return [];
    const list = splitList(readBlock(text, found.index + found[0].length - 1));
    return list.map((part) => toType(part.slice(part.indexOf(':') + 1), types));
  }
  // The opening brace must be on the same line; otherwise the function counts as one without
  // parameters.
  const opening = /^[^{\n]*\{/.exec(rest);
  if (!opening) return [];
  const body = rest.slice(opening[0].length);
  let list = '';
  if (isSwift) {
    // Skips a capture list such as [weak self]. The bracket itself is not part of the match, so
    // the match's length is its position. Closures without brackets, "view, value in", are read by
    // their bare names.
    const head = /^\s*(?:\[[^\]]*\]\s*)?(?=\()/.exec(body);
    if (head) list = readBlock(body, head[0].length);
    else list = /^\s*(\w+(?:\s*,\s*\w+)*)\s+in\b/.exec(body)?.[1] ?? '';
  } else {
    const head = body.slice(0, body.indexOf('->'));
    // An arrow further down, say in a "when", also ends up here, with code before it. Braces,
    // equals signs, round brackets or keywords show that this is no parameter list.
    if (!/[{}=()]|\b(return|val|if)\b/.test(head)) list = head;
  }
  // A bare name has no type and becomes "Any". Kotlin's Promise is dropped, because the caller in
  // JavaScript does not pass it.
  return splitList(list)
    .map((part) => (part.includes(':') ? part.slice(part.indexOf(':') + 1).trim() : 'Any'))
    .filter((type) => !/^Promise$/.test(type))
    .map((type) => toType(type, types));
}

/** The views and classes that the module defines, with the places of their blocks. */
function findOwners(text: string) {
  const owners: { kind: Owner['kind']; label: string; from: number; to: number }[] = [];
  for (const match of text.matchAll(/\b(View|Class)(?:<[^>]*>)?\(\s*([^)]*?)\s*\)\s*\{/g)) {
    const body = readBlock(text, match.index + match[0].length - 1);
    // A name in quotes wins. Otherwise the class gives the label: "Player::class" and
    // "Player.self" both become "Player".
    const label =
      /"(\w+)"/.exec(match[2])?.[1] ??
      match[2].replace(/(::class|\.self).*/, '').replace(/.*, /, '');
    // The match ends with the opening brace, so "to" is the place of the closing one.
    owners.push({
      kind: match[1] === 'View' ? 'View' : 'Class',
      label,
      from: match.index,
      to: match.index + match[0].length + body.length,
    });
  }
  return owners;
}

const createPlace = (): Place => ({ functions: {}, values: new Set() });

function readExpoModule(text: string, types: NamedTypes, isSwift: boolean) {
  // Any word such as onChange counts, wherever it stands in the text. Without a match the set is
  // built from null and stays empty.
  const events = [...new Set(text.match(/\bon[A-Z]\w+/g))];
  const module: ExpoModule = { ...createPlace(), owners: {}, events };
  const owners = findOwners(text);
  // Owners are in the order of the text, so the last one around a place is the innermost.
  const ownerOf = (at: number) => owners.filter(({ from, to }) => at > from && at < to).at(-1);
  const placeOf = (at: number): Place & Partial<Owner> => {
    const owner = ownerOf(at);
    return owner ? module.owners[owner.label] : module;
  };
  // Has to precede every placeOf, which expects the entry. Two blocks with one label share the
  // first entry.
  for (const { label, kind } of owners)
    module.owners[label] ??= { ...createPlace(), kind, props: {} };
  // The closing bracket is optional in the pattern: it is there before a block, but not when a
  // comma and a reference to a function follow.
  const functions = /\b(Static)?(Async)?Function(?:<[^(]*>)?\(\s*"(\w+)"\)?/g;
  for (const match of text.matchAll(functions)) {
    const [head, isStatic, isAsync, name] = match;
    const parameters = readParameters(text, match.index + head.length, types, isSwift);
    // The first one is the view or the object itself.
    if (ownerOf(match.index) && !isStatic) parameters.shift();
    placeOf(match.index).functions[name] = { parameters, isAsync: Boolean(isAsync) };
  }
  for (const match of text.matchAll(/\b(?:Property|Constant)(?:<[^(]*>)?\(\s*"(\w+)"/g)) {
    placeOf(match.index).values.add(match[1]);
  }
  for (const match of text.matchAll(/\bProp(?:<[^(]*>)?\(\s*"(\w+)"(?:,[^)]*)?\)/g)) {
    const parameters = readParameters(text, match.index + match[0].length, types, isSwift);
    const place = placeOf(match.index);
    // The value is the last parameter, after the view. A Prop outside any owner has no place to go
    // and is passed over.
    if (place.props) place.props[match[1]] = parameters.at(-1) ?? { kind: 'any' };
  }
  // Keys are written "name" to value in Kotlin and "name": value in Swift. They go to the module,
  // wherever the block stands.
  for (const match of text.matchAll(/\bConstants\s*[({]/g)) {
    for (const [, key] of readBlock(text, match.index + match[0].length - 1).matchAll(
      /"(\w+)"\s*(?:to|:)/g,
    )) {
      module.values.add(key);
    }
  }
  return module;
}

export const readExpoSignatures = readOnce((os: System) => {
  const modules: Record<string, ExpoModule> = {};
  const types: NamedTypes = new Map();
  const isSwift = os === 'ios';
  const names = [...new Set(listPackages())].filter((name) => /^expo/.test(name));
  const own = readdirSync(ownModules).map((name) => join(ownModules, name));
  for (const folder of [...names.map((name) => join(packages, name)), ...own]) {
    // Lines that are comments as a whole are emptied, so that definitions in them are not read. A
    // comment behind code stays, and so do the slashes of addresses in strings.
    const texts = [...listFiles(join(folder, os), isSwift ? /\.swift$/ : /\.kt$/)].map((file) =>
      readFileSync(file, 'utf8').replace(/^\s*\/\/.*$/gm, ''),
    );
    // All types of a package come first, since a module may use one from another of its files.
    for (const text of texts) readTypes(text, types);
    for (const text of texts) {
      const constant = /\bName\((\w+)\)/.exec(text)?.[1];
      // The name is sought in three steps: in quotes, through a constant anywhere in the package,
      // and from the class, where "ClipboardModule : Module" gives "Clipboard".
      const title =
        /\bName\("(\w+)"\)/.exec(text)?.[1] ??
        (constant && new RegExp(`${constant} = "(\\w+)"`).exec(texts.join('\n'))?.[1]) ??
        /class (\w+?)(?:Module)?\s*:\s*Module\b/.exec(text)?.[1];
      if (title && /\bdefinition\(\)/.test(text))
        modules[title] = readExpoModule(text, types, isSwift);
    }
  }
  return { modules, types };
});

/** Says what is wrong with a value, or nothing; as Expo's converters see it. */
export function findExpoMismatch(
  type: ExpoType,
  value: unknown,
  types: NamedTypes,
  path: string,
): string | undefined {
  const isMissing = value === undefined || value === null;
  if (isMissing)
    return type.isOptional || type.kind === 'any'
      ? undefined
      : `${path} is ${value}, not a ${type.kind === 'named' ? type.name : type.kind}`;
  // JSON.stringify gives undefined for a function, hence the String around it before the text is
  // cut to 60 characters.
  const wrong = (expected: string) =>
    `${path} is ${typeof value} ${String(JSON.stringify(value)).slice(0, 60)}, not a ${expected}`;
  switch (type.kind) {
    case 'text':
      return typeof value === 'string' ? undefined : wrong('text');
    case 'address':
      return typeof value === 'string' && value ? undefined : wrong('address');
    case 'number':
      return typeof value === 'number' ? undefined : wrong('number');
    case 'flag':
      return typeof value === 'boolean' ? undefined : wrong('boolean');
    case 'list': {
      if (!Array.isArray(value)) return wrong('list');
      // Only the first mismatch is told, with its index in the path, such as ids[2].
      return value
        .map((item, at) => findExpoMismatch(type.item, item, types, `${path}[${at}]`))
        .find(Boolean);
    }
    case 'map':
      return typeof value === 'object' && !Array.isArray(value) ? undefined : wrong('map');
    case 'either': {
      const found = type.options.map((option) => findExpoMismatch(option, value, types, path));
      // One fitting option is enough. If none fits, the complaint of the first is given.
      return found.every(Boolean) ? found[0] : undefined;
    }
    case 'named': {
      const { alias, values, fields = {} } = types.get(type.name) ?? {};
      if (alias) return findExpoMismatch(toType(alias, types), value, types, path);
      // The values were read as text, so the number 1 matches "1".
      if (values)
        return values.includes(String(value))
          ? undefined
          : wrong(`${type.name} (${values.join(', ')})`);
      if (typeof value !== 'object') return wrong(type.name);
      return Object.entries(fields)
        .map(([key, { source, isRequired }]) => {
          const part: unknown = Reflect.get(value, key);
          // A field that is left out passes unless it is required. An explicit null goes on to its
          // type, and "Int" refuses it where "Int?" does not.
          if (part === undefined) return isRequired ? `${path}.${key} is missing` : undefined;
          return findExpoMismatch(toType(source, types), part, types, `${path}.${key}`);
        })
        .find(Boolean);
    }
  }
  return undefined;
}
