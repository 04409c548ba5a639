/*
 * Draws a search field with an icon and, once it holds text, a button to clear it. The text lives
 * with the caller: typing and clearing only call back, and the field follows the value that comes
 * in.
 */
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Button, type Style, TextInput, View } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  value: string;
  /**
   * Without this handler typed text doesn't stay, since value is the caller's; MapList uses the
   * box that way and reacts to the focus instead.
   */
  onChangeText?: (text: string) => void;
  /**
   * The caller must empty value itself, which also removes the button.
   */
  onClear: () => void;
  onFocus?: () => void;
  autoFocus?: boolean;
  /** Of the screen: `searchBarContainer`, `searchBarTextInput`, `searchBarButton`. */
  style: Style;
}

/** The search field that floats over a map or the list in its place. */
export const SearchBox = ({ value, onClear, style, ...input }: Props) => (
  <View style={style.searchBarContainer}>
    <PelnaIcon defaultIcon="search" color={style.searchBarTextInput?.color} />
    <TextInput
      {...input}
      value={value}
      placeholder={I18n.t(ext('searchPlaceholder'))}
      autoCorrect={false}
      keyboardAppearance="dark"
      returnKeyType="done"
      style={style.searchBarTextInput}
      testID="locations.searchBox"
    />
    {value ? (
      <Button
        styleName="clear tight"
        onPress={onClear}
        style={style.searchBarButton}
        testID="locations.clearSearch"
      >
        <PelnaIcon defaultIcon="close" color={style.searchBarTextInput?.color} />
      </Button>
    ) : null}
  </View>
);
