/*
 * Draws the app's own action sheet: an optional heading and a scrolling list of options in a modal
 * layer. It keeps no state. Presses and dismissals go out through onSelect, and the owner then
 * closes the sheet by changing isVisible.
 */
import { Pressable, ScrollView, View } from 'react-native';
import { useStyle } from '../engine';
import { ModalLayer } from '../feedback/ModalLayer';
import { Text } from '../texts';

export interface ActionSheetOptions {
  /**
   * An option is known by its position, so the order must match what the caller expects in the
   * answer; equal texts do no harm.
   */
  options: string[];
  title?: string;
  message?: string;
  /** Also the answer when the sheet is dismissed. */
  cancelButtonIndex?: number;
  /**
   * Changes only the look of that option; a press on it is answered like the others.
   */
  destructiveButtonIndex?: number;
  /** The sheet lies above modals in any case. */
  useModal?: boolean;
}

interface Props extends ActionSheetOptions {
  isVisible: boolean;
  /**
   * May be called again while the sheet is still leaving, so the owner has to ignore what follows
   * the first answer.
   */
  onSelect: (index: number) => void;
}

export function ActionSheet({
  options,
  title,
  message,
  cancelButtonIndex,
  destructiveButtonIndex,
  isVisible,
  onSelect,
}: Props) {
  const style = useStyle('trellik.ui.ActionSheetProvider');
  // Compared with undefined because 0 is a valid position. Without a cancel option, the back
  // button and the backdrop give no answer.
  const dismiss = () => cancelButtonIndex !== undefined && onSelect(cancelButtonIndex);
  // An empty title falls through to the message as the label. With flexGrow 0 the list is no
  // higher than its options, yet it can shrink and scroll when there are many.
  return (
    <ModalLayer
      isVisible={isVisible}
      animationInTiming={220}
      animationOutTiming={180}
      onBackButtonPress={dismiss}
      onBackdropPress={dismiss}
      accessibilityLabel={title || message}
      style={style.layer}
    >
      <View style={style.sheet} role="menu">
        {title || message ? (
          <View style={style.heading}>
            {title ? <Text style={style.title}>{title}</Text> : null}
            {message ? <Text style={style.message}>{message}</Text> : null}
          </View>
        ) : null}
        <ScrollView style={{ flexGrow: 0 }}>
          {options.map((option, index) => (
            <Pressable
              // biome-ignore lint/suspicious/noArrayIndexKey: the position is what an option is known by
              key={index}
              role="menuitem"
              testID={`actionSheet.option.${index}`}
              style={style.option}
              onPress={() => onSelect(index)}
            >
              <Text
                style={[
                  style.optionText,
                  index === destructiveButtonIndex && style.destructiveOptionText,
                  index === cancelButtonIndex && style.cancelOptionText,
                ]}
              >
                {option}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
    </ModalLayer>
  );
}
