/*
 * Shows a checkbox and, while it is ticked, a text input for a friend's code. It keeps no state:
 * the owner passes in the tick and the text and gets changes back through the two callbacks.
 * Unticking only hides the input, so whether the code still counts is up to the owner.
 */
import { PelnaCheckBox } from '~/extensions/marivo.pelnova/app/components/PelnaCheckBox';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { connectStyle, type Style, Text, TextInput, View } from '~/platform/kit';
import { ext } from '../const';

export interface FriendInviteCodeProps {
  isCheckboxChecked?: boolean;
  /**
   * Carries no new value, so the owner has to flip its own.
   */
  onCheckboxChange: () => void;
  /**
   * Gets the code already trimmed: ' AB1 ' arrives as 'AB1'.
   */
  onChangeText: (code: string) => void;
  textValue: string;
}

/**
 * The default for `checkbox` keeps the lookups below from throwing when the theme has no such
 * entry.
 */
function FriendInviteCodeView({
  isCheckboxChecked = false,
  onCheckboxChange,
  onChangeText,
  textValue,
  style: { container, checkbox = {}, textInputBox, textInputStyle },
}: FriendInviteCodeProps & { style: Style }) {
  return (
    <View style={container}>
      <View style={checkbox.wrapper}>
        <PelnaCheckBox
          checked={isCheckboxChecked}
          onChange={() => onCheckboxChange()}
          style={{ checkBoxStyle: checkbox.checkBoxStyle }}
          accessibilityLabel={I18n.t(ext('friendInviteCodeComponent.checkboxDescription'))}
        />
        <Text styleName="flexible" style={checkbox.checkboxDescription}>
          {I18n.t(ext('friendInviteCodeComponent.checkboxDescription'))}
        </Text>
      </View>
      {isCheckboxChecked ? (
        <TextInput
          style={[textInputBox, textInputStyle]}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          value={textValue}
          onChangeText={(code) => onChangeText(code.trim())}
          placeholder={I18n.t(ext('registerScreen.placeholderFriendInviteCode'))}
        />
      ) : null}
    </View>
  );
}

/** "I was invited by a friend", and the friend's code when that is so. */
export const FriendInviteCode = connectStyle(ext('FriendInviteCode'))(FriendInviteCodeView);
