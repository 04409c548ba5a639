export { Sheet, type SheetProps, type SheetRef } from './Sheet';
export { SheetBackdrop, SheetHandle, SheetScrollView, SheetTouchable } from './sheetPieces';
export { TabView, type TabViewProps } from './TabView';
export {
  type TabBarProps,
  type TabLabel,
  type TabRoute,
  TabViewBar,
  type TabViewBarProps,
} from './TabViewBar';
