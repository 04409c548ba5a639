import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** The sheet's own press area would draw a button inside a button. */
export const SheetTouchable = (props: TouchableOpacityProps) => <TouchableOpacity {...props} />;
