import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import type { Settings } from '~/config';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import type { AnyComponent } from '~/platform/app-builder';
import type { Style, StyleInput } from '~/platform/kit';

export type ScreenComponent = AnyComponent;

/** Screens by canonical name. */
export type Screens = Record<string, ScreenComponent>;

/** Route parameters stay in memory: they may hold functions and whole records. */
export interface RouteParams {
  /** The route that was in front when this one was opened. */
  previousRoute?: Route;
  screenSettings?: Settings;
  shortcut?: Shortcut;
  isFirstScreen?: boolean;
  screenId?: string;
  isRootScreen?: boolean;
  analyticsPayload?: Record<string, unknown>;
  title?: string;
  /** With false, the header of a named stack or modal offers no way back, only the menu. */
  canGoBack?: boolean;
  /** Runs in place of going back, on the first screen of a named stack. */
  onBack?: () => void;
  /** Of a navigator: which of its screens to open, and what with. */
  screen?: string;
  params?: RouteParams;
  /** What the screen itself takes. */
  [name: string]: unknown;
}

export interface Route {
  key: string;
  name: string;
  params?: RouteParams;
}

/** What the header hands to what it draws at its sides. The tint is a style record, not a colour. */
export interface HeaderItemProps {
  tintColor?: Style;
  canGoBack?: boolean;
  onPress?: () => void;
}

interface HeaderItems {
  headerTitle?: string | ((props: { style?: StyleInput; children: string }) => ReactNode);
  /** The menu's own: the way back or the drawer's button. Screens that add an item leave it alone. */
  headerLeft?: (props: HeaderItemProps) => ReactNode;
  /** Stands beside it: the app-wide item of the settings, until a screen sets its own. */
  headerLeftAddition?: (props: HeaderItemProps) => ReactNode;
  headerRight?: (props: HeaderItemProps) => ReactNode;
  headerTintColor?: Style;
}

/** The library's options, but for the tint. */
export type ScreenHeaderOptions = Omit<StackNavigationOptions, keyof HeaderItems> & HeaderItems;

/** A screen's own way into its stack. Its routes have any name and parameters. */
export type Navigation = Omit<StackNavigationProp<ParamListBase>, 'setOptions'> & {
  setOptions(options: ScreenHeaderOptions): void;
};

/** How one tab stands out. */
export interface TabStyle {
  name: string;
  shortcut_id: string;
  /** An entry of the tab item's style. */
  style: string;
  /** The misspelt name is the backend's. */
  styles: Record<'item' | 'icon' | 'highlited' | 'image', Record<string, unknown>>;
  /** Stands in place of the icon. */
  image: string;
}

/** Options of a stack's screens, made for each screen. */
export type ScreenRule = (screen: ScreenProps) => ScreenHeaderOptions;

/** What a screen receives from its navigator. */
export interface ScreenProps {
  navigation: Navigation;
  route: Route;
}
