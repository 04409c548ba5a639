import { Button, Icon, type Style } from '~/platform/kit';

/** What the header hands to its buttons. The tint is a style record, not a colour. */
export interface HeaderButtonProps {
  onPress?: () => void;
  tintColor?: Style;
}

export const HeaderIconButton = ({
  onPress,
  tintColor,
  iconName,
}: HeaderButtonProps & { iconName: string }) => (
  <Button styleName="clear tight" onPress={onPress} testID={`button.header.${iconName}`}>
    <Icon name={iconName} style={tintColor} />
  </Button>
);
