import type { ActionSheetOptions } from './ActionSheet';

/** Gives what closes the sheet without a choice; nothing where the system has none: only iPhones do. */
export const showSystemActionSheet = (
  _options: ActionSheetOptions,
  _onSelect: (index: number) => void,
): (() => void) | undefined => undefined;
