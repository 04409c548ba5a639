import type { ActionSheetOptions } from './ActionSheet';

/** False where the system has no action sheet: only iPhones do. */
export const showSystemActionSheet = (
  _options: ActionSheetOptions,
  _onSelect: (index: number) => void,
): boolean => false;
