import { Button, connectStyle, type Style, Text } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  text?: string;
  onPress?: () => void;
  style: Style;
}

const TextNodeView = ({ text, onPress, ...textProps }: Props) =>
  text ? (
    <Button styleName="clear" onPress={onPress}>
      <Text {...textProps}>{text}</Text>
    </Button>
  ) : null;

/** An item of the navigation bar that shows a text. */
export const TextNode = connectStyle(ext('navigation.TextNode'))(TextNodeView);
