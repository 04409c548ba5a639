import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { Middleware, Reducer, Store, StoreEnhancer } from 'redux';

/** A component that is registered or handed on: only who draws it knows what it takes. */
// biome-ignore lint/suspicious/noExplicitAny: no other type takes components of all props
export type AnyComponent = ComponentType<any>;

/** Every extension by its name; the order is the order in which the roots load. */
export type Registry = Record<string, ExtensionRoot>;

export interface ExtensionRoot {
  /** Runs before the first render, which waits for the returned promise. */
  appWillMount?(app: App): void | Promise<unknown>;
  /** Runs after the first render. */
  appDidMount?(app: App): unknown;
  /** Runs after the `appDidMount` of every extension. */
  appDidFinishLaunching?(app: App): unknown;
  appWillUnmount?(): void;
  /** Wraps the whole content; the lowest priority is the outermost. */
  renderProvider?(children: ReactElement): ReactElement;
  /** Draws a layer of the content, above those of a lower priority. */
  render?(app: App): ReactElement;
  /** An empty record stands for none. */
  reducer?: Reducer | Record<string, never>;
  middleware?: Middleware[];
  enhancers?: StoreEnhancer[];
  screens?: Record<string, AnyComponent>;
  actions?: Record<string, unknown>;
  themes?: Record<string, () => object>;
  components?: Record<string, AnyComponent>;
  trellik?: { i18n?: { translations?: Record<string, object> } };
  /** Whatever other extensions take by name. */
  [anything: string]: unknown;
}

/** What every hook and every `render` function receives. */
export interface App {
  getStore(): Store | null;
  setStore(store: Store): void;
  readonly store: Store | null;
  getExtensions(): Registry;
  /** Every screen by extension name, a point and its name. */
  getScreens(): Record<string, AnyComponent>;
  /** Every style function by extension name, a point and its name. */
  getThemes(): Record<string, () => object>;
  props: { appId?: number | string; isAppetize?: boolean };
}

export interface AppContext {
  renderContentHeader?: ReactNode;
  renderContentFooter?: ReactNode;
  'trellik.auth'?: { accessToken?: string; user?: object };
}
