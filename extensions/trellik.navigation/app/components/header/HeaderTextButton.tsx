import { Button, Subtitle } from '~/platform/kit';
import type { HeaderButtonProps } from './HeaderIconButton';

export const HeaderTextButton = ({
  onPress,
  tintColor,
  title,
}: HeaderButtonProps & { title?: string }) => (
  <Button
    styleName="clear tight"
    hitSlop={{ top: 10, right: 10, bottom: 10, left: 10 }}
    onPress={onPress}
  >
    <Subtitle style={{ color: tintColor?.color }}>{title}</Subtitle>
  </Button>
);
