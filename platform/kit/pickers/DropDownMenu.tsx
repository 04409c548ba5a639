import { useState } from 'react';
import { Keyboard } from '~/platform/device/system';
import { View } from '../containers';
import { drawInside, type KitProps, useResolvedStyle } from '../engine/kit';
import { Icon, Text, Touchable } from '../texts';
import { DropDownModal } from './DropDownModal';
import { isSelected, readMember } from './options';

export interface DropDownMenuProps<Option extends object> extends Omit<KitProps, 'children'> {
  /** Without any, nothing is drawn. */
  options?: readonly Option[] | null;
  /** The member of an option that is shown. */
  titleProperty?: string;
  /** The member that tells options apart. */
  valueProperty?: string;
  /** Without one the first option shows. */
  selectedOption?: object | null;
  onOptionSelected?: (option: Option) => void;
  /** False leaves only the icon. */
  showSelectedOption?: boolean;
  iconName?: string;
  onOpen?: () => void;
  /** What is chosen here, for members who don't see the page; the choice is read after it. */
  accessibilityLabel?: string;
  /** Of the choice. */
  numberOfLines?: number;
}

const connection = { styleName: 'trellik.ui.DropDownMenu' };

/** A button that shows the choice and opens the list of options. */
export function DropDownMenu<Option extends object>({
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
  styleName,
  testID,
}: DropDownMenuProps<Option>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const [isOpen, setIsOpen] = useState(false);
  if (!options?.length) return null;

  const selected =
    options.find((option) => isSelected(option, selectedOption, valueProperty)) ?? options[0];
  const title = String(readMember(selected, titleProperty) ?? '');
  // While nothing is chosen, the choice often repeats the name.
  const name =
    accessibilityLabel && accessibilityLabel !== title ? `${accessibilityLabel}: ${title}` : title;
  const open = () => {
    Keyboard.dismiss();
    onOpen?.();
    setIsOpen(true);
  };
  const parts = resolved.style;
  // A question may take two lines.
  const { height, ...container } = parts.horizontalContainer ?? {};
  return drawInside(
    resolved,
    <View style={parts.wrapper}>
      <View style={[container, { minHeight: height }]}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={name}
          aria-expanded={isOpen}
          onPress={open}
          style={parts.selectedOption}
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
    </View>,
  );
}
