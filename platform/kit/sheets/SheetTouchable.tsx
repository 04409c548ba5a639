import { TouchableOpacity } from '@gorhom/bottom-sheet';
import type { TouchableOpacityProps } from 'react-native';

/** A press area that gets its presses inside a sheet on Android too. */
export const SheetTouchable = (props: TouchableOpacityProps) => (
  <TouchableOpacity
    {...{ useNativeAnimations: true }}
    // Android's press area of the package doesn't know the newer names.
    accessibilityState={{ checked: props['aria-checked'], disabled: props.disabled ?? false }}
    {...props}
  />
);
