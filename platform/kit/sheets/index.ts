export { Sheet, type SheetProps, type SheetRef } from './Sheet';
export { SheetTouchable } from './SheetTouchable';
export { SheetBackdrop, SheetHandle, SheetScrollView } from './sheetPieces';
export { TabView, type TabViewProps } from './TabView';
export {
  type TabBarProps,
  type TabLabel,
  type TabRoute,
  TabViewBar,
  type TabViewBarProps,
} from './TabViewBar';
