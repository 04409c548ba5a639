import { flattenStyle } from './flattenStyle';
import { expandEntry } from './includes';
import { mergeStyles } from './mergeStyles';
import { type NativeStyle, toNativeStyle } from './nativeStyle';
import type { Style, StyleInput } from './types';
import { applyVariants, pickVariants, splitNames } from './variants';

const KIT_PREFIX = 'trellik.ui.';

/** How one component takes its style from the tree; made once, when the component is defined. */
export interface StyleConnection {
  readonly styleName: string;
  /** Lies beneath everything else. */
  readonly defaultStyle?: Style;
  /** A style name whose entry lies beneath this one's. */
  readonly over?: string;
  /** Completes the names of variants before they are looked up. */
  readonly completeNames?: (names: readonly string[]) => readonly string[];
  /** Keys of `style` that the component hands on as props. */
  readonly propKeys?: readonly string[];
  /** Last touch on what the primitive draws. */
  readonly toNative?: (style: Style) => Style;
  /** Texts inside texts keep what surrounds them and take only variants from the theme. */
  readonly isText?: boolean;
  /** Nothing of what surrounds the component reaches what is inside it. */
  readonly startsAfresh?: boolean;
}

/** What a component draws itself with, and what it passes on to the components inside. */
export class ResolvedStyle {
  private nativeStyle?: NativeStyle;
  private innerScope?: StyleScope;
  private readonly byStyle = new WeakMap<Style, ResolvedStyle>();

  constructor(
    private readonly scope: StyleScope,
    private readonly connection: StyleConnection,
    private readonly names: readonly string[],
    /** The resolved record, named parts among it. */
    readonly style: Style,
    private readonly forInside: Style | undefined,
    /** Whether any variant, in use or not, may style what is inside. */
    readonly mayStyleInside: boolean,
  ) {}

  /** The record as the primitive takes it. */
  get native(): Style {
    this.nativeStyle ??= this.toNative();
    return this.nativeStyle.style;
  }

  /** Whether the primitive must be one that animates. */
  get animated(): boolean {
    this.nativeStyle ??= this.toNative();
    return this.nativeStyle.animated;
  }

  /** Where the components inside take their styles from. */
  get inner(): StyleScope {
    if (!this.innerScope) {
      const { startsAfresh, isText } = this.connection;
      const around = startsAfresh ? this.scope.root : this.scope;
      this.innerScope = (isText ? around.text : around).inside(this.forInside);
    }
    return this.innerScope;
  }

  private toNative(): NativeStyle {
    const { propKeys, toNative } = this.connection;
    const { style, animated } = toNativeStyle(this.style, propKeys);
    return { style: toNative ? toNative(style) : style, animated };
  }

  /** This style with a component's own `style` laid over it. */
  with(style: Style): ResolvedStyle {
    let resolved = this.byStyle.get(style);
    if (!resolved) {
      const own = splitInside(applyVariants(style, this.names));
      resolved = new ResolvedStyle(
        this.scope,
        this.connection,
        this.names,
        mergeStyles(this.style, own.style),
        own.inside ? mergeStyles(this.forInside, own.inside) : this.forInside,
        this.mayStyleInside || own.inside !== undefined,
      );
      this.byStyle.set(style, resolved);
    }
    return resolved;
  }
}

/**
 * A place in the screen, as far as styles go: the tree, and the component entries of everything
 * around. Results are remembered here and vanish with the tree.
 */
export class StyleScope {
  private readonly entries: Map<string, Style>;
  private readonly resolved = new Map<StyleConnection, Map<string, ResolvedStyle>>();
  private readonly scopesInside = new WeakMap<Style, StyleScope>();
  private textScope?: StyleScope;
  readonly root: StyleScope;

  constructor(
    private readonly tree: Style,
    outer?: StyleScope,
    private readonly surrounding: Readonly<Record<string, readonly Style[]>> = {},
    private readonly insideText = false,
  ) {
    this.root = outer?.root ?? this;
    this.entries = outer?.entries ?? new Map();
  }

  resolve(connection: StyleConnection, styleName: string, style?: StyleInput): ResolvedStyle {
    let byNames = this.resolved.get(connection);
    if (!byNames) {
      byNames = new Map();
      this.resolved.set(connection, byNames);
    }
    let themed = byNames.get(styleName);
    if (!themed) {
      themed = this.resolveTheme(connection, styleName);
      byNames.set(styleName, themed);
    }
    const own = style ? flattenStyle(style) : undefined;
    return own ? themed.with(own) : themed;
  }

  /** The same place inside a component that styles the components within it. */
  inside(components: Style | undefined): StyleScope {
    if (!components) return this;
    const isNew = (name: string) => this.surrounding[name]?.at(-1) !== components[name];
    if (!Object.keys(components).some(isNew)) return this;
    let scope = this.scopesInside.get(components);
    if (!scope) {
      const surrounding = { ...this.surrounding };
      for (const name in components) {
        surrounding[name] = [...(surrounding[name] ?? []), components[name]];
      }
      scope = new StyleScope(this.tree, this, surrounding, this.insideText);
      this.scopesInside.set(components, scope);
    }
    return scope;
  }

  /** The same place inside a text. */
  get text(): StyleScope {
    if (this.insideText) return this;
    this.textScope ??= new StyleScope(this.tree, this, this.surrounding, true);
    return this.textScope;
  }

  private entry(name: string): Style {
    let entry = this.entries.get(name);
    if (!entry) {
      entry = expandEntry(this.tree, name);
      this.entries.set(name, entry);
    }
    return entry;
  }

  private resolveTheme(connection: StyleConnection, styleName: string): ResolvedStyle {
    const { defaultStyle = {}, over, completeNames, isText } = connection;
    const given = splitNames(styleName);
    const names = completeNames ? completeNames(given) : given;
    const layers = [
      over ? this.entry(over) : {},
      this.entry(connection.styleName),
      ...(this.surrounding[connection.styleName] ?? []),
    ];
    const themed = layers.flatMap((layer) =>
      isText && this.insideText ? pickVariants(layer, names) : [applyVariants(layer, names)],
    );
    const { style, inside } = splitInside(
      mergeStyles(applyVariants(defaultStyle, names), ...themed),
    );
    const mayStyleInside = [defaultStyle, ...layers].some(stylesInside);
    return new ResolvedStyle(this, connection, names, style, inside, mayStyleInside);
  }
}

function splitInside(record: Style): { style: Style; inside?: Style } {
  const keys = Object.keys(record).filter((key) => key.startsWith(KIT_PREFIX));
  if (keys.length === 0) return { style: record };
  const style: Record<string, unknown> = { ...record };
  const inside: Record<string, unknown> = {};
  for (const key of keys) {
    inside[key] = record[key];
    delete style[key];
  }
  return { style, inside };
}

const stylesInside = (record: Style): boolean =>
  Object.keys(record).some(
    (key) => key.startsWith(KIT_PREFIX) || (key.startsWith('.') && stylesInside(record[key])),
  );
