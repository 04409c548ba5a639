/*
 * Fixes the icon to "close", which also ends the button's testID.
 */
import { type HeaderButtonProps, HeaderIconButton } from './HeaderIconButton';

export const HeaderCloseButton = (props: HeaderButtonProps) => (
  <HeaderIconButton {...props} iconName="close" />
);
