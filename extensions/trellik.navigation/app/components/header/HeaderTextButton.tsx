import { Button, Subtitle } from '~/platform/kit';
import type { HeaderButtonProps } from './HeaderIconButton';

export const HeaderTextButton = ({
  onPress,
  tintColor,
  title,
}: HeaderButtonProps & { title?: string }) => (
  <Button styleName="clear tight" onPress={onPress}>
    <Subtitle style={{ color: tintColor?.color }}>{title}</Subtitle>
  </Button>
);
