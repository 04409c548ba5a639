export { Button } from './Button';
export { type IconDrawing, type IconDrawingProps, registerIcons } from './drawings';
export { Icon, type IconProps, iconFont } from './Icon';
export { SoftHyphens } from './SoftHyphens';
export { TextLimit } from './TextLimit';
export { Touchable } from './Touchable';
export { Caption, Heading, Subtitle, Text, Title } from './texts';
export type { TextProps } from './themedText';
export type { TouchableProps } from './themedTouchable';
