import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';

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

type StackNavigation = StackNavigationProp<ParamListBase>;

/** Screens are named by the configuration, so no closed list of routes can be known. */
export type ScreenNavigation = Omit<StackNavigation, 'setOptions'> & {
  /** The library's own type doesn't fit: the tint of header buttons is a style record here. */
  setOptions(options: object): void;
};

/** What a screen receives from its navigator. */
export interface ScreenProps {
  navigation: ScreenNavigation;
  route: Route;
}
