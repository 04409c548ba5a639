import { Button, Icon, type Style } from '~/platform/kit';

/** What the header hands to its buttons. The tint is a style record, not a colour. */
export interface HeaderButtonProps {
  onPress?: () => void;
  tintColor?: Style;
}

const TOUCH_MARGIN = { top: 10, right: 10, bottom: 10, left: 10 };

export const HeaderIconButton = ({
  onPress,
  tintColor,
  iconName,
}: HeaderButtonProps & { iconName: string }) => (
  <Button
    styleName="clear tight"
    hitSlop={TOUCH_MARGIN}
    onPress={onPress}
    testID={`button.header.${iconName}`}
  >
    <Icon name={iconName} style={tintColor} />
  </Button>
);
