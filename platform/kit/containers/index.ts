export { Divider, RowLine } from './Divider';
export { GridRow, type GridRowProps } from './GridRow';
export { groupIntoRows } from './groupIntoRows';
export { Row } from './Row';
export { Screen } from './Screen';
export { Spinner, type SpinnerProps } from './Spinner';
export type { ViewProps } from './themedView';
export { View } from './View';
