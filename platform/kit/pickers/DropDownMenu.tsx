import { useState } from 'react';
import { Keyboard } from '~/platform/device/system';
import { View } from '../containers';
import { connectStyle } from '../engine/connectStyle';
import { growWithText, type KitProps, type Style } from '../engine/kit';
import { Icon, Text, Touchable } from '../texts';
import { DropDownModal } from './DropDownModal';
import { isSelected, type Option } from './options';

export interface DropDownMenuProps extends Omit<KitProps, 'children'> {
  /** Without any, nothing is drawn. */
  options?: readonly Option[] | null;
  /** The member of an option that is shown. */
  titleProperty?: string;
  /** The member that tells options apart. */
  valueProperty?: string;
  /** Without one the first option shows. */
  selectedOption?: Option | null;
  onOptionSelected?: (option: any) => void;
  /** False leaves only the icon. */
  showSelectedOption?: boolean;
  iconName?: string;
  onOpen?: () => void;
  /** What is chosen here, for members who don't see the page; the choice is read after it. */
  accessibilityLabel?: string;
  /** Of the choice. */
  numberOfLines?: number;
}

function DropDownMenuView({
  options,
  titleProperty = 'title',
  valueProperty = 'value',
  selectedOption,
  onOptionSelected,
  showSelectedOption = true,
  iconName = 'down-arrow',
  onOpen,
  accessibilityLabel,
  numberOfLines = 1,
  style,
  testID,
}: DropDownMenuProps & { style: Style }) {
  const [isOpen, setIsOpen] = useState(false);
  if (!options?.length) return null;

  const selected =
    options.find((option) => isSelected(option, selectedOption, valueProperty)) ?? options[0];
  const title: string = selected[titleProperty];
  // While nothing is chosen, the choice often repeats the name.
  const name =
    accessibilityLabel && accessibilityLabel !== title ? `${accessibilityLabel}: ${title}` : title;
  const open = () => {
    Keyboard.dismiss();
    onOpen?.();
    setIsOpen(true);
  };
  return (
    <View style={style.wrapper}>
      <View style={growWithText(style.horizontalContainer)}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={name}
          aria-expanded={isOpen}
          onPress={open}
          style={style.selectedOption}
          testID={testID}
        >
          {showSelectedOption ? <Text numberOfLines={numberOfLines}>{title}</Text> : null}
          <Icon name={iconName} />
        </Touchable>
      </View>
      <DropDownModal
        visible={isOpen}
        options={options}
        titleProperty={titleProperty}
        valueProperty={valueProperty}
        selectedOption={selected}
        onOptionSelected={onOptionSelected}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}

/** A button that shows the choice and opens the list of options. */
export const DropDownMenu = connectStyle('trellik.ui.DropDownMenu')(DropDownMenuView);
