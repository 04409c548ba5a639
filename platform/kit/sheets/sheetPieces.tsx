import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Keyboard, os } from '~/platform/device/system';
import { type StyleInput, useResolvedStyle } from '../engine/kit';

/** Darkens the screen behind an open sheet; a press on it closes the sheet. */
export const SheetBackdrop = (props: BottomSheetBackdropProps & { opacity?: number }) => (
  <BottomSheetBackdrop
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    accessibilityHint={null}
    {...props}
  />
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
      accessibilityRole={null}
      accessibilityLabel={null}
      accessibilityHint={null}
      {...(props as BottomSheetHandleProps)}
      // The sheet hands over an empty one.
      indicatorStyle={indicatorStyle ?? resolved.style.indicator}
      style={resolved.native}
    />
  );
}

/** Room to scroll the last input above the keyboard; iPhones make it themselves. */
function KeyboardSpace() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (os() === 'ios') return undefined;
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      setHeight(endCoordinates.height),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height > 0 ? <View style={{ height }} /> : null;
}

/** Scrolls a sheet's content, and moves the sheet where there is nothing to scroll. */
export const SheetScrollView = ({
  children,
  ...props
}: ComponentProps<typeof BottomSheetScrollView>) => (
  <BottomSheetScrollView
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    {...props}
  >
    {children as ReactNode}
    <KeyboardSpace />
  </BottomSheetScrollView>
);
