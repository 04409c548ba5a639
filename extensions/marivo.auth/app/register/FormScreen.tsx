/*
 * Turns a sign-up attribute into its input and ties that input to the form's state.
 * renderAttribute is the entry point: it sends custom fields to renderCustomUserField, draws text
 * inputs from their description in signupFields, and picks a dedicated method for the remaining
 * keys. The abstract methods leave the look to a subclass, while values, placeholders and change
 * handlers are settled here. Answers to custom fields go through setCustomUserFieldValue of the
 * base class, so they also reach the store action.
 */
import type { ReactNode } from 'react';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { getSpokenText } from '~/extensions/marivo.pelnova/app/services/format/text';
import {
  type DropDownMenuProps,
  getTestProps,
  Switch,
  type TextInputProps,
  View,
} from '~/platform/kit';
import { LocationCustomUserField } from '../components/LocationCustomUserField';
import type { PelnaDatePickerProps } from '../components/PelnaDatePicker';
import { type CustomAnswer, getChosen, getTyped } from '../services/customAnswers';
import { getCustomUserFieldByKey } from '../services/getCustomUserFieldByKey';
import type { CustomUserField, ShopAnswer } from '../state/types';
import { BaseRegisterScreen } from './BaseRegisterScreen';
import { FriendInviteCode } from './FriendInviteCode';
import { toAppDate, toServerDate } from './getRequestBody';
import { getSignupFields, type TextField } from './signupFields';
import {
  CUSTOM_USER_FIELD,
  type FieldProps,
  type RegisterProps,
  type SignupAttribute,
} from './types';

/**
 * One shared object serves as the default for many calls, so nothing may write to it.
 */
const NO_PROPS: FieldProps = {};

/** Chooses the input of each attribute; a screen draws the boxes, lists and frames. */
export abstract class FormScreen<
  Props extends RegisterProps = RegisterProps,
> extends BaseRegisterScreen<Props> {
  /** The input that is ready for typing as soon as it shows. */
  protected readonly focusedField?: string;
  /** Of the explanation above an input. */
  protected readonly descriptionStyleName: string = 'sm-gutter-vertical';

  /** What stands around one input. */
  abstract renderField(key: string, input: ReactNode, field?: FieldProps): ReactNode;
  abstract renderTextBox(props: TextInputProps): ReactNode;
  abstract renderDateBox(props: PelnaDatePickerProps): ReactNode;
  abstract renderDropDown<Option extends object>(props: DropDownMenuProps<Option>): ReactNode;
  abstract renderGenderInput(): ReactNode;
  abstract renderCountryPicker(field: FieldProps): ReactNode;
  abstract renderTermsAndPrivacyInput(): ReactNode;

  /**
   * `key` names the attribute and `member` the entry in state that holds its text; they can
   * differ. Without a placeholderKey the key itself finds the placeholder.
   */
  renderTextInput(
    key: string,
    { member, placeholderKey = key, input, take = (text) => text }: TextField,
    field: FieldProps = NO_PROPS,
  ): ReactNode {
    const placeholder = this.getPlaceholder(placeholderKey, field.label);
    // Later entries win: the keyboard chosen by getKeyboard replaces one from `input`, and the
    // value and handler below can't be overridden by the field's description.
    const box = this.renderTextBox({
      ...input,
      ...this.getKeyboard(key, field),
      ...getTestProps(`auth.input.${member}`),
      autoFocus: key === this.focusedField,
      placeholder,
      accessibilityLabel: placeholder,
      value: this.state[member],
      // `take` gets the new text and the previous value, so a field can reshape or refuse what was
      // typed. Without one, the text is stored as it is.
      onChangeText: (text) => this.setState({ [member]: take(text, this.state[member]) } as never),
    });
    return this.renderField(key, box, field);
  }

  /**
   * Two attributes get a keyboard from the settings. For customer_id the validator type 'number'
   * becomes 'numeric', another type passes through unchanged, and a missing one gives 'default'.
   * Undefined spreads to nothing, leaving the field's own keyboard in place.
   */
  private getKeyboard(key: string, { keyboardType }: FieldProps): TextInputProps | undefined {
    if (key === 'city_code')
      return keyboardType ? { keyboardType: keyboardType as never } : undefined;
    if (key !== 'customer_id') return undefined;
    const type = this.props.authExtensionSettings?.attributes?.customer_id?.validators?.type;
    return { keyboardType: type === 'number' ? 'numeric' : ((type ?? 'default') as never) };
  }

  renderBirthdayInput(): ReactNode {
    const box = this.renderDateBox({
      date: this.state.birthday,
      placeholder: this.getPlaceholder('birthday'),
      onDateChange: (birthday) => this.setState({ birthday }),
      isBirthday: true,
      testID: 'auth.picker.birthday',
    });
    return this.renderField('birthday', box);
  }

  /**
   * setState merges only the top level, so both handlers write the whole friendInviteCode object.
   * Unticking therefore keeps the typed code, and ticking again brings it back.
   */
  renderFriendInviteInput(): ReactNode {
    const { checked, value } = this.state.friendInviteCode;
    const input = (
      <FriendInviteCode
        isCheckboxChecked={checked}
        textValue={value}
        onCheckboxChange={() => this.setState({ friendInviteCode: { checked: !checked, value } })}
        onChangeText={(code) => this.setState({ friendInviteCode: { checked, value: code } })}
      />
    );
    return this.renderField('friend_invite', input);
  }

  /**
   * Covers the types that share the frame and description. 'location' and 'bool' have been dealt
   * with by renderCustomUserField before this is called, and an unknown type gives no input.
   */
  private renderCustomInput(field: CustomUserField, placeholder: string): ReactNode {
    const { key, type, metadata } = field;
    const answer = this.state.customUserFields[key];
    const keep = (value: CustomAnswer) => this.setCustomUserFieldValue(key, value);
    switch (type) {
      case 'text':
      case 'number':
        return this.renderTextBox({
          autoCapitalize: 'none',
          keyboardType: type === 'number' ? 'numeric' : 'default',
          maxLength: metadata?.max_length,
          placeholder,
          accessibilityLabel: placeholder,
          value: getTyped(answer),
          onChangeText: keep,
        });
      case 'select':
        return this.renderDropDown({
          options: this.choices[key],
          accessibilityLabel: placeholder,
          numberOfLines: 2,
          selectedOption: getChosen(answer),
          onOptionSelected: keep,
        });
      case 'date':
        return this.renderDateBox({
          date: toAppDate(getTyped(answer)),
          placeholder,
          // The answer is stored in the server's form and turned back by toAppDate for the picker,
          // so both conversions have to match.
          onDateChange: (date) => keep(toServerDate(date)),
        });
      default:
        return null;
    }
  }

  /**
   * The position comes from getCustomUserFieldSwitchValue, not straight from the stored answer,
   * and getBody sends that same value. A change may be turned down by
   * onCustomUserFieldSwitchChanged when a requirement is unmet.
   */
  private renderSwitch(field: CustomUserField): ReactNode {
    const { style, getCustomUserFieldSwitchValue } = this.props;
    return (
      <View styleName="horizontal v-center">
        <Switch
          {...style.switch}
          value={getCustomUserFieldSwitchValue(field, this.state)}
          onValueChange={(value) => this.onCustomUserFieldSwitchChanged(field, value)}
          {...getTestProps(`auth.switch.${field.key}`)}
          accessibilityLabel={getSpokenText(field.metadata?.description || field.name)}
        />
        <View styleName="flexible md-gutter-left">
          <PelnaHtml styleName="" html={field.metadata?.description || field.name} />
        </View>
      </View>
    );
  }

  renderCustomUserField(key: string, props: FieldProps): ReactNode {
    const field = getCustomUserFieldByKey(this.props.customUserFields, key);
    // A key without a matching custom field draws nothing.
    if (!field) return null;
    // A label from the attribute is used as it stands; the asterisk for a required field is added
    // only by setPlaceholder.
    const placeholder = props.label || this.setPlaceholder(field);
    // A location field bypasses renderField, so it needs its own key and gets the description
    // style directly.
    if (field.type === 'location') {
      return (
        <LocationCustomUserField
          key={key}
          customUserField={field}
          value={getChosen(this.state.customUserFields[key]) as ShopAnswer | undefined}
          placeholder={placeholder}
          descriptionStyleName={this.descriptionStyleName}
          style={this.props.style.shopPicker}
          setCustomUserFieldValue={this.setCustomUserFieldValue}
        />
      );
    }
    if (field.type === 'bool') return this.renderField(key, this.renderSwitch(field), props);
    const description = field.metadata?.description;
    const input = (
      <>
        {description ? (
          <PelnaHtml styleName={this.descriptionStyleName} html={description} />
        ) : null}
        {this.renderCustomInput(field, placeholder)}
      </>
    );
    return this.renderField(key, input, props);
  }

  renderAttribute({ key, type, props = NO_PROPS }: SignupAttribute): ReactNode {
    if (type === CUSTOM_USER_FIELD) return this.renderCustomUserField(key, props);
    // One attribute can stand for several text inputs, all drawn with the same props. Entries
    // without `input` are dropped, and if none is left the switch below looks for a dedicated
    // method.
    const inputs = getSignupFields(key).flatMap(([name, field]) =>
      field.input ? [this.renderTextInput(name, field, props)] : [],
    );
    if (inputs.length > 0) return inputs;
    switch (key) {
      case 'gender':
        return this.renderGenderInput();
      case 'birthday':
        return this.renderBirthdayInput();
      case 'country':
        return this.renderCountryPicker(props);
      case 'terms_and_privacy':
        return this.renderTermsAndPrivacyInput();
      case 'friend_invite':
        return this.renderFriendInviteInput();
      default:
        return null;
    }
  }
}
