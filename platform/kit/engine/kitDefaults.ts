import type { ReactElement, ReactNode } from 'react';

export interface KitDefaults {
  /** Whether texts and inputs follow the system's font size. */
  allowFontScaling?: boolean;
  /** Of the scroll view and both lists. */
  scrollIndicatorInsets?: { top?: number; right?: number; bottom?: number; left?: number };
  /** What a button does that shows only this icon, or what a sign stands for, in the member's language. */
  describeIcon?: (name: string) => string | undefined;
  /** On the bar above number pads, which have no key for it on iPhones. */
  getCloseKeyboardText?: () => string;
  /** The language of the texts, such as "de". */
  getLanguage?: () => string;
  /** Says among the rows of a list that others could not be loaded. */
  renderLoadFailure?: (retry: () => void) => ReactNode;
  /** Stands where a page or a document would that could not be loaded. */
  renderFailedView?: (retry: () => void) => ReactElement;
  /** What Android says when a page hands out a file. */
  getDownloadTexts?: () => { downloadingMessage: string; lackPermissionToDownloadMessage: string };
}

/** What the kit's components take where a screen says nothing. */
export const kitDefaults: KitDefaults = {};

export const setKitDefaults = (defaults: KitDefaults): void => {
  Object.assign(kitDefaults, defaults);
};

export const describeIcon = (name: string) => kitDefaults.describeIcon?.(name);
