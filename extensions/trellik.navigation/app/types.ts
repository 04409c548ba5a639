import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';

/** One screen of a shortcut: the type that others navigate to and the variant shown for it. */
export interface ScreenEntry {
  canonicalType: string;
  canonicalName: string;
  settings?: Record<string, any> | null;
}

/** A node of the app's menu. */
export interface Shortcut {
  id: string;
  canonicalName: string;
  title?: string;
  icon?: string;
  action?: string | null;
  screen?: string;
  screens?: ScreenEntry[];
  settings?: Record<string, any>;
  children?: Shortcut[];
  /** Route name of the shortcut's own stack; set by the navigator tree. */
  navigationCanonicalName?: string;
}

export type ScreenComponent = ComponentType<any>;

/** Screens by canonical name. */
export type Screens = Record<string, ScreenComponent>;

/** Route parameters stay in memory: they may hold functions and whole records. */
export interface RouteParams {
  /** The route that was in front when this one was opened. */
  previousRoute?: Route;
  screenSettings?: Record<string, any>;
  shortcut?: Shortcut;
  isFirstScreen?: boolean;
  screenId?: string;
  isRootScreen?: boolean;
  analyticsPayload?: Record<string, unknown>;
  title?: string;
  /** Runs in place of going back, on the first screen of a named stack. */
  onBack?: () => void;
  [name: string]: any;
}

export interface Route {
  key: string;
  name: string;
  params?: RouteParams;
}

type DrawHeaderItem = (props: any) => ReactNode;

/** The library's options, but for the tint: here it is a record of styles, not a colour. */
export type ScreenHeaderOptions = Partial<
  Omit<StackNavigationOptions, 'headerLeft' | 'headerRight' | 'headerTintColor'>
> & { headerLeft?: DrawHeaderItem; headerRight?: DrawHeaderItem; headerTintColor?: unknown };

/** A screen's own way into its stack. Its routes have any name and parameters. */
export type Navigation = Omit<StackNavigationProp<ParamListBase>, 'setOptions'> & {
  setOptions(options: ScreenHeaderOptions): void;
};

/** What a screen receives from its navigator. */
export interface ScreenProps {
  navigation: Navigation;
  route: Route;
}
