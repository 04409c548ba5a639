// What Android's views take: React Native hands each prop to the setter that bears its name, and any
// other type than the setter's ends the app.
import { readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { listFiles, listPackages, packages, readBlock, splitList } from './sources';

type Kind = 'number' | 'boolean' | 'string' | 'list' | 'record';
type Setters = Record<string, Kind>;

interface Manager {
  parent?: string;
  /** The name of its views. */
  view?: string;
  setters: Setters;
}

const KINDS: Record<string, Kind> = {
  ...{ int: 'number', Int: 'number', Integer: 'number', long: 'number', Long: 'number' },
  ...{ float: 'number', Float: 'number', double: 'number', Double: 'number' },
  ...{ boolean: 'boolean', Boolean: 'boolean', String: 'string' },
  ...{ ReadableArray: 'list', ReadableMap: 'record' },
};

const SOURCE = /(Manager(Delegate|Impl)?|ViewProps|Helper)\.(java|kt)$/;
/** The old architecture, and another way to lay out texts, which releases don't use. */
const UNUSED = /\/(paper|oldarch)\/|PreparedLayout/;
/** Hands generated views the props that all views have. */
const BASE = 'BaseViewManagerDelegate';

/** Stands for the views that have no setters of their own, as Expo's. */
export const ANY_VIEW = 'any view';

const CONSTANT = /(?:const val|static final String) (\w+)(?:: String)?\s*=\s*("[^"]*"|\w+\.\w+)/g;

/** The types that stand in "view: ReactTextView, fontSize: Float" or "View view, float size". */
function readLastType(parameters: string): string {
  const last = splitList(parameters).at(-1) ?? '';
  const type = /:\s*([\w.]+)/.exec(last) ?? /([\w.]+)(?:<.*>)?\s+\w+$/.exec(last);
  return type?.[1] ?? '';
}

function readSetters(text: string, resolve: (name: string) => string): Setters {
  const setters: Setters = {};
  for (const { index, 0: head } of text.matchAll(/@ReactProp(?:Group)?\s*(?=\()/g)) {
    const options: string = readBlock(text, index + head.length);
    // A colour was made a number before.
    if (/customType/.test(options)) continue;
    const rest = text.slice(index + head.length + options.length);
    const method = /(?:\bfun|\bvoid)\s+\w+\s*(?=\()/.exec(rest);
    if (!method) continue;
    const kind = KINDS[readLastType(readBlock(rest, method.index + method[0].length))];
    const names = /names?\s*=\s*([[{][^\]}]*|[^,)]+)/.exec(options)?.[1] ?? '';
    if (kind)
      for (const name of names.match(/"[^"]+"|[\w.]+/g) ?? []) setters[resolve(name)] = kind;
  }
  return setters;
}

/** What generated views share stands in one function. */
const readShared = (text: string, resolve: (name: string) => string): Setters =>
  Object.fromEntries(
    [...text.matchAll(/(ViewProps\.\w+) ->[^>]*?\bvalue as (\w+)/g)].map(([, name, type]) => [
      resolve(name),
      KINDS[type],
    ]),
  );

/** The native sources, by the names of their classes. */
function readSources(): [name: string, text: string][] {
  const folders = [
    join(packages, 'react-native/ReactAndroid/src/main/java'),
    ...[...new Set<string>(listPackages())].map((name) => join(packages, name, 'android')),
  ];
  return folders
    .flatMap((folder): string[] => [...listFiles(folder, SOURCE)])
    .filter((file) => !UNUSED.test(file))
    .map((file) => [basename(file).replace(/\.\w+$/, ''), readFileSync(file, 'utf8')]);
}

/** The setters of each kind of view, by its name. */
export function readAndroidSetters(): Record<string, Setters> {
  const sources = readSources();
  const constants = new Map<string, string>();
  for (const [name, text] of sources)
    for (const [, key, value] of text.matchAll(CONSTANT)) constants.set(`${name}.${key}`, value);
  const resolveIn = (file: string) => (name: string) => {
    let value = name;
    while (!value.startsWith('"')) {
      const next = constants.get(value) ?? constants.get(`${file}.${value}`);
      if (!next) return name;
      value = next;
    }
    return value.slice(1, -1);
  };

  const managers = new Map<string, Manager>();
  for (const [name, text] of sources) {
    const resolve = resolveIn(name);
    const view = /\bgetName\(\)[^{=;]*(?:=|\{\s*return)\s*("\w+"|[\w.]+)/.exec(text)?.[1];
    const parent = /\bclass \w+[^{]*?(?:extends|:)\s+(\w+Manager)\s*[<({]/.exec(text)?.[1];
    // What a specification says of generated views is checked by it.
    const isGenerated = view && /\bgetDelegate\(\)/.test(text);
    if (name === BASE) managers.set(name, { setters: readShared(text, resolve) });
    else
      managers.set(name, {
        parent: isGenerated ? BASE : parent,
        view: view && resolve(view),
        setters: isGenerated ? {} : readSetters(text, resolve),
      });
  }
  const collect = (name?: string): Setters => {
    const manager = name && managers.get(name);
    return manager ? { ...collect(manager.parent), ...manager.setters } : {};
  };
  if (collect('ReactTextViewManager').fontSize !== 'number')
    throw new Error('React Native writes its setters in another way now: read them so here.');
  return Object.fromEntries([
    [ANY_VIEW, collect('BaseViewManager')],
    ...[...managers].flatMap(([name, { view }]) => (view ? [[view, collect(name)]] : [])),
  ]);
}

const kindOf = (value: unknown) => {
  if (Array.isArray(value)) return 'list';
  return typeof value === 'object' ? 'record' : typeof value;
};

const isText = (value: unknown) => value == null || typeof value === 'string';

/** Says which props aren't what their setters take; an absent one gets the setter's default. */
export function findSetterMismatches(setters: Setters, props: Record<string, unknown>): string[] {
  const describe = (name: string, value: unknown, expected: string) =>
    `${name} is a ${kindOf(value)}, ${JSON.stringify(value).slice(0, 60)}, not a ${expected}`;
  const mismatches = Object.entries(props)
    .filter(([name, value]) => value != null && setters[name] && kindOf(value) !== setters[name])
    .map(([name, value]) => describe(name, value, setters[name]));
  // Pictures read their address with the same care.
  const sources = setters.source === 'list' && Array.isArray(props.source) ? props.source : [];
  const wrong = sources.find((source) => !isText(source?.uri));
  return wrong ? [...mismatches, describe('the address', wrong.uri, 'string')] : mismatches;
}
