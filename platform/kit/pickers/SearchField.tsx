/*
 * Draws a search icon, a text field and, at times, a clear button in one row; connectStyle wraps
 * the view, which reads its parts from style.
 */
import { View } from '../containers';
import { connectStyle } from '../engine/connectStyle';
import { growWithText, type Style } from '../engine/kit';
import { TextInput, type TextInputProps } from '../inputs';
import { Button, Icon } from '../texts';

export interface SearchFieldProps extends Omit<TextInputProps, 'style' | 'styleName' | 'children'> {
  /** Called by the clear button, which shows while there is text. */
  onClear?: () => void;
}

/**
 * The spread props come after autoCorrect and returnKeyType, so callers can override those two,
 * but not value or style. The clear button needs both onClear and a value that isn't empty;
 * emptying the text is left to that handler.
 */
function SearchFieldView({ onClear, style, value, ...props }: SearchFieldProps & { style: Style }) {
  return (
    <View style={growWithText(style.container)}>
      <Icon name="search" style={style.searchIcon} />
      <TextInput
        autoCorrect={false}
        returnKeyType="search"
        {...props}
        value={value}
        style={style.input}
      />
      {value && onClear ? (
        <Button styleName="clear tight" onPress={onClear} style={style.clearButton}>
          <Icon name="clear-text" style={style.clearIcon} />
        </Button>
      ) : null}
    </View>
  );
}

/** A text field to search with. */
export const SearchField = connectStyle('trellik.ui.SearchField')(SearchFieldView);
