/*
 * Opens the iOS action sheet and returns a function that dismisses it and then reports the cancel
 * index itself, if the options have one.
 */
import { ActionSheetIOS } from 'react-native';
import type { showSystemActionSheet as Show } from './showSystemActionSheet';

export const showSystemActionSheet: typeof Show = (options, onSelect) => {
  ActionSheetIOS.showActionSheetWithOptions(options, onSelect);
  return () => {
    ActionSheetIOS.dismissActionSheet();
    // The system doesn't answer then.
    if (options.cancelButtonIndex !== undefined) onSelect(options.cancelButtonIndex);
  };
};
