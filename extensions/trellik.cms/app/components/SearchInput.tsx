/*
 * Draws a controlled search field. The text shown is the input prop and typing just calls
 * onChangeText, so the owner must hand the new text back at once for it to appear. The clear
 * button is there while input is not empty; its container is drawn either way.
 */
import { memo } from 'react';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  Button,
  connectStyle,
  growWithText,
  Icon,
  type Style,
  TextInput,
  View,
} from '~/platform/kit';
import { ext } from '../const';

interface Props {
  input: string;
  onChangeText: (text: string) => void;
  onClearPress: () => void;
  /**
   * Supplied by connectStyle under the SearchInput name; CmsHeader does not pass it.
   */
  style: Style;
}

/** The search field under a list's navigation bar. */
export const SearchInput = connectStyle(ext('SearchInput'))(
  memo(({ input, onChangeText, onClearPress, style }: Props) => (
    <View style={growWithText(style.container)}>
      <View styleName="horizontal v-center h-center" style={growWithText(style.searchBackground)}>
        <Icon name="search" style={style.searchIcon} />
        <TextInput
          autoCorrect={false}
          returnKeyType="done"
          value={input}
          placeholder={I18n.t(ext('searchPlaceholder'))}
          onChangeText={onChangeText}
          style={style.searchTextInput}
          testID="cms.search"
        />
        <View styleName="horizontal v-center h-end" style={style.clearSearchContainer}>
          {input ? (
            <Button styleName="clear" onPress={onClearPress} testID="cms.clearSearch">
              <Icon name="clear-text" style={style.clearSearchIcon} />
            </Button>
          ) : null}
        </View>
      </View>
    </View>
  )),
);
