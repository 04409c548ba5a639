/*
 * Lists options in a layer over the screen and marks the chosen one. The caller owns the state:
 * visible and selectedOption come in as props, a press goes out through onClose and
 * onOptionSelected, and nothing changes here until the caller renders again.
 */
import { drawInside, type KitProps, useResolvedStyle } from '../engine/kit';
import { ModalLayer } from '../feedback';
import { PlainList } from '../scrolling';
import { Icon, Text, Touchable } from '../texts';
import { isSelected, readMember } from './options';

export interface DropDownModalProps<Option extends object> extends Omit<KitProps, 'children'> {
  visible: boolean;
  options: readonly Option[];
  titleProperty?: string;
  valueProperty?: string;
  /**
   * Without one no row is checked and the layer gets no label.
   */
  selectedOption?: object | null;
  onOptionSelected?: (option: Option) => void;
  onClose: () => void;
}

const connection = { styleName: 'trellik.ui.DropDownModal' };

/** The options of a drop-down menu, over the screen. */
export function DropDownModal<Option extends object>({
  visible,
  options,
  titleProperty = 'title',
  valueProperty = 'value',
  selectedOption,
  onOptionSelected,
  onClose,
  style,
  styleName,
  testID,
}: DropDownModalProps<Option>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const parts = resolved.style;
  // A missing or null member shows as empty text, not as the word undefined or null; 0 still shows
  // as 0.
  const getTitle = (option: object) => String(readMember(option, titleProperty) ?? '');
  // Closes before it reports, so that a handler that throws doesn't keep the list open. A press on
  // the chosen option is reported, too.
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
        style={selected ? parts.selectedModalItem : parts.modalItem}
      >
        <Text style={parts.itemText}>{getTitle(item)}</Text>
        {selected ? <Icon name="check" style={parts.selectedIcon} /> : null}
      </Touchable>
    );
  };
  // Rows are keyed by index, because nothing here demands that titles or values differ.
  return drawInside(
    resolved,
    <ModalLayer
      isVisible={visible}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
      accessibilityLabel={selectedOption ? getTitle(selectedOption) : undefined}
      style={parts.layer}
    >
      <PlainList
        data={options}
        renderItem={renderOption}
        keyExtractor={(_option, index) => String(index)}
        style={parts.list}
        testID={testID}
      />
    </ModalLayer>,
  );
}
