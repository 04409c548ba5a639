/*
 * Draws a header button that shows its title as text in the header's tint colour and hands presses
 * to the caller's `onPress`.
 */
import { Button, Subtitle } from '~/platform/kit';
import type { HeaderButtonProps } from './HeaderIconButton';

/** The text alone is too low for fingers. */
const HIGH = { minHeight: 44 };

export const HeaderTextButton = ({
  onPress,
  tintColor,
  title,
}: HeaderButtonProps & { title?: string }) => (
  <Button styleName="clear tight" style={HIGH} onPress={onPress}>
    <Subtitle style={{ color: tintColor?.color }}>{title}</Subtitle>
  </Button>
);
