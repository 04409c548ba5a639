import { type ReactElement, useState } from 'react';
import { CheckBox, connectStyle, type Style } from '~/platform/kit';
import { ext } from '../const';

export interface PelnaCheckBoxProps {
  checked?: boolean;
  /** Stands before the box. */
  description?: string;
  onChange: (checked: boolean) => void;
  /** Drawn in place of the control's own signs. */
  checkedImage?: ReactElement;
  unCheckedImage?: ReactElement;
  /** While it is pressed. */
  clickOpacity?: number;
  testID?: string;
  accessibilityLabel?: string;
}

function PelnaCheckBoxView({
  checked = false,
  description,
  onChange,
  clickOpacity = 0.8,
  style: { checkBoxColor, checkBoxStyle, leftTextStyle },
  ...props
}: PelnaCheckBoxProps & { style: Style }) {
  const [given, setGiven] = useState(checked);
  const [isChecked, setIsChecked] = useState(checked);
  if (given !== checked) {
    setGiven(checked);
    setIsChecked(checked);
  }

  const flip = () => {
    onChange(!isChecked);
    setIsChecked(!isChecked);
  };
  return (
    <CheckBox
      {...props}
      checked={isChecked}
      onPress={flip}
      activeOpacity={clickOpacity}
      leftText={description}
      leftTextStyle={leftTextStyle}
      checkBoxColor={checkBoxColor}
      style={checkBoxStyle}
    />
  );
}

/** A box that flips when it is pressed, whether or not its caller hands the new value back. */
export const PelnaCheckBox = connectStyle(ext('PelnaCheckBox'))(PelnaCheckBoxView);
