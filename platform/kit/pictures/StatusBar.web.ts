import { StatusBar as BrowserStatusBar, type StatusBarProps } from 'react-native';

/** Browsers have no status bar: everything is accepted and nothing happens. */
export const StatusBar = Object.assign(BrowserStatusBar, {
  pushStackEntry: (entry: StatusBarProps) => entry,
  popStackEntry() {},
  replaceStackEntry: (_entry: StatusBarProps, next: StatusBarProps) => next,
});
