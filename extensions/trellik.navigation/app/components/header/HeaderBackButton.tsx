/*
 * Fixes the icon to "back"; coming last, it overrides the props.
 */
import { type HeaderButtonProps, HeaderIconButton } from './HeaderIconButton';

export const HeaderBackButton = (props: HeaderButtonProps) => (
  <HeaderIconButton {...props} iconName="back" />
);
