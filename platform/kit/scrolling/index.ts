export { ListView, type ListViewProps } from './ListView';
export { PlainList, type PlainListProps } from './PlainList';
export { RefreshControl } from './RefreshControl';
export type { RefreshControlProps } from './refreshControlTypes';
export { ScrollDriverProvider } from './ScrollDriverProvider';
export { ScrollView, type ScrollViewProps } from './ScrollView';
export { useScrollDriver } from './scrollDriver';
