import type { ReactElement } from 'react';
import { connectStyle } from '../engine/connectStyle';
import type { KitProps, Style } from '../engine/kit';
import { Icon, Text, Touchable, type TouchableProps } from '../texts';

export interface CheckBoxProps extends TouchableProps {
  checked?: boolean;
  checkBoxColor?: string;
  /** Stands before the box. */
  leftText?: string;
  leftTextStyle?: KitProps['style'];
  /** Drawn in place of the kit's own signs. */
  checkedImage?: ReactElement;
  unCheckedImage?: ReactElement;
}

function CheckBoxView({
  checked = false,
  checkBoxColor,
  leftText,
  leftTextStyle,
  checkedImage,
  unCheckedImage,
  style: { text, box, ...row },
  ...props
}: CheckBoxProps & { style: Style }) {
  const image = checked ? checkedImage : unCheckedImage;
  return (
    <Touchable accessibilityRole="checkbox" aria-checked={checked} {...props} style={row}>
      {leftText ? <Text style={[text, leftTextStyle]}>{leftText}</Text> : null}
      {image ?? (
        <Icon name={checked ? 'checkbox-on' : 'checkbox-off'} color={checkBoxColor} style={box} />
      )}
    </Touchable>
  );
}

/** A box to tick, with an optional text before it; it shows `checked` and keeps no state. */
export const CheckBox = connectStyle('trellik.ui.CheckBox')(CheckBoxView);
