// What React Native's modules and views offer, read from the specifications that it generates its
// bindings from.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import type {
  ComponentShape,
  NativeModuleSchema,
  SchemaType,
} from '@react-native/codegen/lib/CodegenSchema';
import type { System } from '../../types';
import { listFiles, listPackages, packages, readJSON, readOnce } from './sources';

/**
 * Resolves from React Native's own folder, so that the parsers are the ones that belong to the
 * installed package.
 */
const require = createRequire(join(packages, 'react-native/package.json'));

/** A type of the specifications, as far as it is read here. */
export interface TurboType {
  /**
   * One loose shape for all kinds: "type" says which of the optional parts count, such as
   * elementType for lists and properties for objects.
   */
  readonly type: string;
  readonly name?: string;
  readonly typeAnnotation?: TurboType;
  readonly elementType?: TurboType;
  readonly properties?: readonly {
    readonly name: string;
    readonly optional: boolean;
    readonly typeAnnotation: TurboType;
  }[];
  readonly options?: readonly unknown[];
}
/** The types that a specification gives a name. */
interface Aliases {
  readonly aliasMap: Readonly<Record<string, TurboType>>;
}

/**
 * Goes through the packages, finds their specification files by codegenConfig, and parses them
 * into one table of modules and one of components. Later entries replace earlier ones of the same
 * name.
 */
export const readTurboSignatures = readOnce((os: System) => {
  // Required inside the function, so the parsers load only once signatures are asked for.
  const { TypeScriptParser } = require('@react-native/codegen/lib/parsers/typescript/parser');
  const { FlowParser } = require('@react-native/codegen/lib/parsers/flow/parser');
  // Specifications spell the platforms this way, with a capital S in iOS, and the comparison below
  // is exact.
  const skipped = os === 'ios' ? 'iOS' : 'android';
  const modules: Record<string, NativeModuleSchema> = {};
  const components: Record<string, ComponentShape> = {};
  for (const name of new Set(listPackages())) {
    const { codegenConfig } = readJSON(join(packages, name, 'package.json'));
    // A package names several libraries or a single folder. Without a codegenConfig the list is
    // [undefined], which the filter below empties.
    const folders = codegenConfig?.libraries?.map(
      (library: { jsSrcsDir?: string }) => library.jsSrcsDir,
    ) ?? [codegenConfig?.jsSrcsDir];
    for (const folder of folders.filter(Boolean)) {
      for (const file of listFiles(
        join(packages, name, folder),
        /^(Native.+|.+NativeComponent)\.(ts|js|tsx)$/,
      )) {
        const text = readFileSync(file, 'utf8');
        // Looks for the two calls first, which spares the parser files that merely have a fitting
        // name. Variants for the web are passed over.
        if (!/TurboModuleRegistry|codegenNativeComponent/.test(text) || /\.web\./.test(file))
          continue;
        // Files in .js are read as Flow, .ts and .tsx as TypeScript.
        const parser = /\.js$/.test(file) ? new FlowParser() : new TypeScriptParser();
        let schema: SchemaType;
        try {
          schema = parser.parseFile(file);
        } catch {
          continue; // no specification after all
        }
        for (const module of Object.values(schema.modules)) {
          // Components are taken for both systems; only modules are left out by platform.
          if (module.type === 'Component') Object.assign(components, module.components);
          else if (!module.excludedPlatforms?.includes(skipped))
            modules[module.moduleName] = module;
        }
      }
    }
  }
  return { modules, components };
});

/** The bindings hand an absent text, list or record on as null; an absent number or flag throws. */
const isNeeded = ({ type }: TurboType) => /^(Number|Double|Float|Int32|Boolean)/.test(type);

/** Says what is wrong with a value, or nothing; as the generated bindings see it. */
export function findTurboMismatch(
  type: TurboType,
  value: unknown,
  module: Aliases,
  path: string,
  isOptional = false,
): string | undefined {
  // An absent number fails here unless it is optional, while an absent text passes. A nullable
  // number passes too, since its outer type is NullableTypeAnnotation.
  if (value === undefined || value === null)
    return isNeeded(type) && !isOptional ? `${path} is ${value}` : undefined;
  const expect = (kind: string) =>
    typeof value === kind
      ? undefined
      : `${path} is ${typeof value} ${String(JSON.stringify(value)).slice(0, 60)}, not ${kind}`;
  const { elementType, name = '', options = [], properties = [], typeAnnotation } = type;
  switch (type.type) {
    case 'NullableTypeAnnotation':
      // Null has been let through above, so only the inner type is left to check.
      return typeAnnotation && findTurboMismatch(typeAnnotation, value, module, path);
    case 'StringTypeAnnotation':
    case 'StringLiteralTypeAnnotation':
    case 'StringLiteralUnionTypeAnnotation':
      return expect('string');
    case 'NumberTypeAnnotation':
    case 'DoubleTypeAnnotation':
    case 'FloatTypeAnnotation':
    case 'Int32TypeAnnotation':
    case 'NumberLiteralTypeAnnotation':
      return expect('number');
    case 'BooleanTypeAnnotation':
      return expect('boolean');
    case 'FunctionTypeAnnotation':
      return expect('function');
    case 'ArrayTypeAnnotation': {
      if (!Array.isArray(value)) return `${path} is ${typeof value}, not a list`;
      // A list without a known type of item accepts whatever it holds.
      if (!elementType) return undefined;
      // Items count as optional, so [1, null] passes as a list of numbers, but [1, "2"] fails at
      // index 1.
      return value
        .map((item, at) => findTurboMismatch(elementType, item, module, `${path}[${at}]`, true))
        .find(Boolean);
    }
    case 'TypeAliasTypeAnnotation':
      // A name that the specification does not define becomes a type without a case below, which
      // accepts every value.
      return findTurboMismatch(
        module.aliasMap[name] ?? { type: 'AnyTypeAnnotation' },
        value,
        module,
        path,
      );
    case 'ObjectTypeAnnotation':
      if (typeof value !== 'object') return expect('object');
      // Goes by the declared properties, so extra keys of the value go unnoticed. The first
      // mismatch is returned with its path.
      return properties
        .map((part) =>
          findTurboMismatch(
            part.typeAnnotation,
            Reflect.get(value, part.name),
            module,
            `${path}.${part.name}`,
            part.optional,
          ),
        )
        .find(Boolean);
    case 'GenericObjectTypeAnnotation':
      return expect('object');
    // The generated code ends the whole app at any other value.
    case 'StringEnumTypeAnnotation':
    // The comparison is strict: the text "1" does not match the number 1.
    case 'Int32EnumTypeAnnotation':
      return options.includes(value)
        ? undefined
        : `${path} is ${JSON.stringify(value)}, not one of ${options}`;
  }
  // Kinds without a case of their own are not checked.
  return undefined;
}

/** The switches of React Native's core, as Android's releases have them. */
export function readFeatureFlags() {
  const folder = join(
    packages,
    'react-native/ReactAndroid/src/main/java/com/facebook/react/internal/featureflags',
  );
  // The order matters: for a flag that occurs in several files the last value wins, so the
  // overrides have to come last.
  const names = [
    'ReactNativeFeatureFlagsDefaults',
    'ReactNativeNewArchitectureFeatureFlagsDefaults',
    'ReactNativeFeatureFlagsOverrides_RNOSS_Stable_Android',
  ];
  const text = names.map((name) => readFileSync(join(folder, `${name}.kt`), 'utf8')).join('\n');
  // Matches only functions that give their value after an equals sign on the same line.
  const flags = [...text.matchAll(/override fun (\w+)\(\): \w+ = (.+)/g)];
  // Kotlin's endings are cut before parsing: "500L" gives 500. Parsing waits until the flag is
  // called, so a value that is not plain JSON throws then, and not while the others are read.
  return Object.fromEntries(
    flags.map(([, name, value]) => [name, () => JSON.parse(value.replace(/[fL]$/, ''))]),
  );
}
