import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { Middleware, Store, StoreEnhancer } from 'redux';

export type Registry = Record<string, ExtensionRoot>;

export interface ExtensionRoot {
  appWillMount?(app: App): void | Promise<unknown>;
  appDidMount?(app: App): unknown;
  appDidFinishLaunching?(app: App): unknown;
  appWillUnmount?(): void;
  renderProvider?(children: ReactElement): ReactElement;
  render?(app: App): ReactElement;
  reducer?: unknown;
  middleware?: Middleware[];
  enhancers?: StoreEnhancer[];
  screens?: Record<string, ComponentType<any>>;
  actions?: Record<string, unknown>;
  themes?: Record<string, () => object>;
  components?: Record<string, ComponentType<any>>;
  trellik?: { i18n?: { translations?: Record<string, object> } };
  [anything: string]: unknown;
}

export interface App {
  getStore(): Store | null;
  setStore(store: Store): void;
  readonly store: Store | null;
  getExtensions(): Registry;
  getScreens(): Record<string, ComponentType<any>>;
  getThemes(): Record<string, () => object>;
  props: { appId?: number | string; isAppetize?: boolean };
}

export interface AppContext {
  renderContentHeader?: ReactNode;
  renderContentFooter?: ReactNode;
  'trellik.auth'?: { accessToken?: string; user?: object };
}

const missing = (): never => {
  throw new Error('not built yet');
};

export declare class AppBuilder {
  setExtensions(extensions: Registry): this;
  setRenderNavigationBar(render: (props: object) => ReactElement): this;
  build(): ComponentType<App['props']>;
}
export const holdStart: (work: Promise<unknown>) => void = () => undefined;
export const priorities: Record<
  'FIRST' | 'INIT' | 'STORE' | 'NETWORKING' | 'AUTH' | 'NAVIGATION' | 'DEFAULT' | 'LAST',
  number
> = {
  FIRST: 1000,
  INIT: 2000,
  STORE: 3000,
  NETWORKING: 4000,
  AUTH: 5000,
  NAVIGATION: 6000,
  DEFAULT: 7000,
  LAST: 8000,
};
export const before = (level: number) => level - 1;
export const after = (level: number) => level + 1;
export const setPriority = <T extends object>(item: T, _level: number): T => item;
export const prioritizeItems: <T>(items: readonly T[]) => T[] = missing;
export const extractNamedExports: (extensions: Registry, name: string) => Record<string, any> =
  missing;
export const extractFlattenedNamedExports: (extensions: Registry, name: string) => any[] = missing;
export const assertNotEmpty: (value: unknown, message: string) => void = missing;
export const AppContextProvider = missing as unknown as ComponentType<{
  children: (context: AppContext) => ReactNode;
}>;
