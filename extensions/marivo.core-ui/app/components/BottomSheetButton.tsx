import {
  connectStyle,
  Icon,
  type Style,
  type StyleInput,
  Text,
  Touchable,
  type TouchableProps,
} from '~/platform/kit';
import { ext } from '../const';

interface Props extends Omit<TouchableProps, 'style' | 'onPress'> {
  label?: string;
  /** An icon of the kit's set, before the label. */
  iconName?: string;
  disabled?: boolean;
  style: Style;
  labelStyle?: StyleInput;
  iconStyle?: StyleInput;
  onPress?: () => void;
}

function BottomSheetButtonView({
  label,
  iconName,
  disabled = false,
  style: { disabledStyle, ...style },
  // The entry has resolved the variants already.
  styleName: _styleName,
  labelStyle,
  iconStyle,
  onPress,
  ...props
}: Props) {
  return (
    <Touchable
      activeOpacity={0.8}
      accessibilityRole="button"
      {...props}
      disabled={disabled}
      style={[style, disabled && disabledStyle]}
      onPress={() => onPress?.()}
    >
      {iconName ? <Icon name={iconName} style={iconStyle} /> : null}
      {label ? <Text style={labelStyle}>{label}</Text> : null}
    </Touchable>
  );
}

/** The button of sheets: full in their footer, "textual" in their header. */
export const BottomSheetButton = connectStyle(ext('BottomSheet.Button'))(BottomSheetButtonView);
