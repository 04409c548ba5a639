import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import type { StyleInput } from '../engine/kit';

export interface RefreshControlProps {
  refreshing: boolean;
  /** Without it there is nothing to pull; the indicator still shows while `refreshing`. */
  onRefresh?: () => void;
  tintColor?: ColorValue;
  colors?: ColorValue | ColorValue[];
  progressBackgroundColor?: ColorValue;
  /** Takes the three colours too. */
  style?: StyleInput;
  styleName?: string;
  testID?: string;
  /** The scroll view, put in by whoever draws it. */
  children?: ReactNode;
}
