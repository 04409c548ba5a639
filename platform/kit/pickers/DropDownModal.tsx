import { connectStyle } from '../engine/connectStyle';
import type { KitProps, Style } from '../engine/kit';
import { ModalLayer } from '../feedback';
import { PlainList } from '../scrolling';
import { Icon, Text, Touchable } from '../texts';
import { isSelected, type Option } from './options';

export interface DropDownModalProps extends Omit<KitProps, 'children'> {
  visible: boolean;
  options: readonly Option[];
  titleProperty?: string;
  valueProperty?: string;
  selectedOption?: Option | null;
  onOptionSelected?: (option: any) => void;
  onClose: () => void;
}

function DropDownModalView({
  visible,
  options,
  titleProperty = 'title',
  valueProperty = 'value',
  selectedOption,
  onOptionSelected,
  onClose,
  style,
  testID,
}: DropDownModalProps & { style: Style }) {
  const choose = (option: Option) => {
    onClose();
    onOptionSelected?.(option);
  };
  const renderOption = ({ item }: { item: Option }) => {
    const selected = isSelected(item, selectedOption, valueProperty);
    return (
      <Touchable
        accessibilityRole="radio"
        aria-checked={selected}
        onPress={() => choose(item)}
        style={selected ? style.selectedModalItem : style.modalItem}
      >
        <Text style={style.itemText}>{item[titleProperty]}</Text>
        {selected ? <Icon name="check" style={style.selectedIcon} /> : null}
      </Touchable>
    );
  };
  return (
    <ModalLayer
      isVisible={visible}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
      accessibilityLabel={selectedOption?.[titleProperty]}
      style={style.layer}
    >
      <PlainList
        data={options as Option[]}
        renderItem={renderOption}
        keyExtractor={(_option: Option, index: number) => String(index)}
        style={style.list}
        testID={testID}
      />
    </ModalLayer>
  );
}

/** The options of a drop-down menu, over the screen. */
export const DropDownModal = connectStyle('trellik.ui.DropDownModal')(DropDownModalView);
