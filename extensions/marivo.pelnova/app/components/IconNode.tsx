import { Button, connectStyle, describeIcon, type Style, Text } from '~/platform/kit';
import { ext } from '../const';
import { PelnaIcon } from './PelnaIcon';

export interface IconNodeProps {
  iconName?: string;
  /** Stands below the icon. */
  text?: string;
  /** Further props of the icon. */
  iconRestProps?: Partial<React.ComponentProps<typeof PelnaIcon>>;
  onPress?: () => void;
  testID?: string;
  styleName?: string;
  style: Style;
}

function IconNodeView({
  iconName,
  text = '',
  iconRestProps = {},
  onPress,
  testID,
  styleName = '',
  style: { container, icon, text: textStyle },
}: IconNodeProps) {
  if (!iconName) return null;
  return (
    <Button
      styleName={`clear ${styleName}`}
      style={{ flexDirection: 'column', ...container }}
      onPress={onPress}
      accessibilityLabel={text || describeIcon(iconRestProps.defaultIcon ?? '')}
      testID={testID || `iconNode.${iconName}`}
    >
      <PelnaIcon
        {...iconRestProps}
        iconName={iconName}
        style={{ iconStyle: toGlyphStyle(icon), imageIconStyle: { marginVertical: 2, ...icon } }}
        height={text ? 20 : 24}
      />
      {text ? <Text style={textStyle}>{text}</Text> : null}
    </Button>
  );
}

/** Glyphs are texts: what tints a picture colours them. */
const toGlyphStyle = ({ tintColor, ...icon }: Style = {}) =>
  tintColor ? { color: tintColor, ...icon } : icon;

/** An item of the navigation bar that shows an icon, with or without a text. */
export const IconNode = connectStyle(ext('navigation.IconNode'))(IconNodeView);
