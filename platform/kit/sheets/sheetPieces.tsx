import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import type { ViewStyle } from 'react-native';
import { type StyleInput, useResolvedStyle } from '../engine/kit';

/** Darkens the screen behind an open sheet; a press on it closes the sheet. */
export const SheetBackdrop = (props: BottomSheetBackdropProps & { opacity?: number }) => (
  <BottomSheetBackdrop accessible={false} {...props} />
);

interface SheetHandleProps extends Partial<Omit<BottomSheetHandleProps, 'style'>> {
  style?: StyleInput;
  indicatorStyle?: ViewStyle;
  styleName?: string;
}

const handleConnection = { styleName: 'trellik.ui.SheetHandle' };

/** The grip at the sheet's upper edge. */
export function SheetHandle({ style, styleName, indicatorStyle, ...props }: SheetHandleProps) {
  const resolved = useResolvedStyle(handleConnection, styleName, style);
  return (
    <BottomSheetHandle
      accessible={false}
      {...(props as BottomSheetHandleProps)}
      // The sheet hands over an empty one.
      indicatorStyle={indicatorStyle ?? resolved.style.indicator}
      style={resolved.native}
    />
  );
}

/** Scrolls a sheet's content, and moves the sheet where there is nothing to scroll. */
export const SheetScrollView = BottomSheetScrollView;
