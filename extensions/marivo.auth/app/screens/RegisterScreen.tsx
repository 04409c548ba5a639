/*
 * Draws the current sign-up step as a single scrolling form. The state, the plan and the step
 * logic are inherited; this class turns the step's groups into inputs, going from group to
 * attribute to either a built-in input or a custom field. The inputs are controlled: they show
 * what the state holds and write changes back to it. Pressing the button hands over to the
 * inherited onNextSignupStep, so no checking or sending happens here.
 */
import type { ReactNode } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaCheckBox } from '~/extensions/marivo.pelnova/app/components/PelnaCheckBox';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { getTestProps } from '~/extensions/marivo.pelnova/app/services/getTestProps';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  Caption,
  Divider,
  DropDownMenu,
  KeyboardAwareScrollView,
  Screen,
  Subtitle,
  Switch,
  Text,
  TextInput,
  type TextInputProps,
  View,
} from '~/platform/kit';
import { CountryPicker } from '../components/CountryPicker';
import { FriendInviteCode } from '../components/FriendInviteCode';
import { LocationCustomUserField } from '../components/LocationCustomUserField';
import { PelnaDatePicker, type PelnaDatePickerProps } from '../components/PelnaDatePicker';
import { ext } from '../const';
import { BaseRegisterScreen } from '../register/BaseRegisterScreen';
import { connectRegisterScreen } from '../register/connectRegisterScreen';
import { toAppDate, toServerDate } from '../register/getRequestBody';
import { TEXT_FIELDS } from '../register/textInputs';
import { CUSTOM_USER_FIELD, type SignupAttribute, type SignupGroup } from '../register/types';
import { getCustomUserFieldByKey } from '../services/getCustomUserFieldByKey';
import type { CustomUserField } from '../state/types';

const text = (key: string, values?: object): string => I18n.t(ext(key), values);

/** Why the club wants to know. */
const Reason = ({ children }: { children: string }) =>
  children ? (
    <Caption styleName="md-gutter-horizontal sm-gutter-vertical">{children}</Caption>
  ) : null;

/**
 * Shared by the birthday and the custom date fields, so that both get the same background and
 * dividing line.
 */
const DateInput = (props: PelnaDatePickerProps) => (
  <>
    <View styleName="paper">
      <PelnaDatePicker {...props} />
    </View>
    <Divider styleName="line" />
  </>
);

class RegisterScreenView extends BaseRegisterScreen {
  /**
   * Read in renderGroup, where it allows the hint about required fields below a group.
   */
  protected override markRequiredFields = true;

  /**
   * The order of the spreads sets the precedence: the theme comes first, then the two defaults,
   * then the caller's props, which can override both.
   */
  renderInput(props: TextInputProps) {
    return (
      <>
        <TextInput
          {...this.props.style.textInputStyle}
          autoCorrect={false}
          returnKeyType="done"
          {...props}
        />
        <Divider styleName="line" />
      </>
    );
  }

  /**
   * The key must exist in TEXT_FIELDS, or the destructuring throws. renderAttribute checks this
   * for the keys of the plan, but passes firstName and lastName without a check, so those two
   * entries have to stay.
   */
  renderTextInput(key: string): ReactNode {
    const { member, placeholderKey, testID, props } = TEXT_FIELDS[key];
    return (
      <View key={key}>
        {key === 'email' && !this.plan.signupMode ? (
          <Reason>{text('requireEmailText')}</Reason>
        ) : null}
        {this.renderInput({
          ...props,
          ...(key === 'customer_id' && this.getCustomerIdKeyboard()),
          ...(testID && getTestProps(testID)),
          placeholder: this.getPlaceholder(placeholderKey),
          value: this.state[member],
          // The name of the state member comes from the table and may differ from the attribute's
          // key. Because it is computed, TypeScript can't match it to a known member, hence the
          // cast.
          onChangeText: (value) => this.setState({ [member]: value } as never),
        })}
      </View>
    );
  }

  /**
   * A validator type of "number" becomes the keyboard "numeric". Another type is handed on
   * unchanged and so has to be a valid keyboard name; without settings or a type it is "default".
   */
  getCustomerIdKeyboard(): TextInputProps {
    const type = this.props.authExtensionSettings?.attributes?.customer_id?.validators?.type;
    return { keyboardType: type === 'number' ? 'numeric' : (type ?? 'default') };
  }

  /**
   * The placeholder is a real first option with the value 0 and is shown as long as nothing is
   * selected. Picking it again stores that object, so selectedGender can be set and still carry 0.
   */
  renderGenderInput() {
    const placeholder = { title: this.getPlaceholder('gender'), value: 0 };
    return (
      <View key="gender">
        <Reason>{text('requireGenderText')}</Reason>
        <DropDownMenu
          styleName="horizontal left"
          options={[placeholder, ...this.gendersList]}
          selectedOption={this.state.selectedGender || placeholder}
          onOptionSelected={(selectedGender) => this.setState({ selectedGender })}
        />
        <Divider styleName="line" />
      </View>
    );
  }

  renderBirthdayInput() {
    return (
      <View key="birthday">
        <Reason>{text('requireBirthdayText')}</Reason>
        <DateInput
          date={this.state.birthday}
          placeholder={this.getPlaceholder('birthday')}
          onDateChange={(birthday) => this.setState({ birthday })}
          testID="auth.picker.birthday"
        />
      </View>
    );
  }

  /**
   * Of the picked country just the code and the name go into the state.
   */
  renderCountryPicker() {
    return (
      <View key="country">
        <CountryPicker
          selectedCountry={this.state.country}
          allowedCountryCodes={this.props.allowedCountries}
          placeholder={this.getPlaceholder('country')}
          onChange={({ cca2, name }) => this.setState({ country: { cca2, name } })}
          style={{ button: this.props.style.conutryPickerButton }}
        />
        <Divider styleName="line" />
      </View>
    );
  }

  renderTermsAndPrivacyInput() {
    const { style, termsLinks } = this.props;
    return (
      <View key="terms" styleName="horizontal v-center md-gutter">
        <PelnaCheckBox
          checked={this.state.tosAccepted}
          onChange={(tosAccepted) => this.setState({ tosAccepted })}
          style={style.checkBox}
          {...getTestProps('auth.tos.checkbox')}
        />
        <View styleName="flexible sm-gutter-left">
          <PelnaHtml styleName="" html={text('tosText', termsLinks)} />
        </View>
      </View>
    );
  }

  /**
   * setState merges at the top level only, so a handler that wrote one half of friendInviteCode
   * would lose the other. With the code "AB1" entered, unticking the box stores checked as false
   * and still keeps "AB1".
   */
  renderFriendInviteInput() {
    const { checked, value } = this.state.friendInviteCode;
    return (
      <View key="friend_invite" styleName="md-gutter-horizontal">
        <FriendInviteCode
          isCheckboxChecked={checked}
          textValue={value}
          onCheckboxChange={() => this.setState({ friendInviteCode: { checked: !checked, value } })}
          onChangeText={(code) => this.setState({ friendInviteCode: { checked, value: code } })}
        />
      </View>
    );
  }

  /**
   * Answers to custom fields live together in customUserFields under the field's key. The result
   * has no key or description of its own, since renderCustomUserField wraps it with both.
   */
  renderCustomInput(field: CustomUserField): ReactNode {
    const { key, type, metadata } = field;
    const answer = this.state.customUserFields[key];
    const keep = (value: unknown) => this.setCustomUserFieldValue(key, value);
    const placeholder = this.setPlaceholder(field);
    switch (type) {
      case 'text':
      case 'number':
        // The two types differ in the keyboard alone. A number is kept as the text that was typed,
        // and a missing answer shows as the empty text so that the input stays controlled.
        return this.renderInput({
          autoCapitalize: 'none',
          keyboardType: type === 'number' ? 'numeric' : 'default',
          maxLength: metadata?.max_length,
          placeholder,
          value: answer ?? '',
          onChangeText: keep,
        });
      case 'select':
        return (
          <DropDownMenu
            styleName="horizontal left"
            options={this.choices[key]}
            selectedOption={answer}
            onOptionSelected={keep}
          />
        );
      case 'date':
        // The state holds the date in the server's form. It is converted for the picker on the way
        // in and back again on the way out.
        return (
          <DateInput
            date={toAppDate(answer)}
            placeholder={placeholder}
            onDateChange={(date) => keep(toServerDate(date))}
          />
        );
      case 'location':
        // Gets the setter itself instead of keep, so the component has to name the key. As the
        // method is passed without its instance, it must work detached from it.
        return (
          <LocationCustomUserField
            customUserField={field}
            value={answer}
            placeholder={placeholder}
            setCustomUserFieldValue={this.setCustomUserFieldValue}
          />
        );
      // A type without a case shows no input, though renderCustomUserField still shows its
      // description. "bool" doesn't get this far, because it is drawn as a switch beforehand.
      default:
        return null;
    }
  }

  /**
   * The position comes from a function in the props that sees the field and the whole state, not
   * straight from customUserFields. Without a description the field's name labels the switch.
   */
  renderSwitch(field: CustomUserField) {
    const { style, getCustomUserFieldSwitchValue } = this.props;
    const description = field.metadata?.description || field.name;
    return (
      <View key={field.key}>
        <View styleName="horizontal v-center md-gutter">
          <Switch
            {...style.switch}
            value={getCustomUserFieldSwitchValue(field, this.state)}
            onValueChange={(value) => this.onCustomUserFieldSwitchChanged(field, value)}
            {...getTestProps(`auth.switch.${field.key}`)}
          />
          <View styleName="flexible md-gutter-left">
            <PelnaHtml styleName="" html={description} />
          </View>
        </View>
        <Divider styleName="line" />
      </View>
    );
  }

  /**
   * The lookup by key can come back empty when the plan names a field that isn't among the loaded
   * ones; such an attribute is left out of the form.
   */
  renderCustomUserField(field: CustomUserField | undefined): ReactNode {
    if (!field) return null;
    if (field.type === 'bool') return this.renderSwitch(field);
    // A location field's description isn't drawn here; its component receives the entire field,
    // metadata included.
    const description = field.type === 'location' ? undefined : field.metadata?.description;
    return (
      <View key={field.key}>
        {description ? <PelnaHtml html={description} /> : null}
        {this.renderCustomInput(field)}
      </View>
    );
  }

  /**
   * The custom type is tested first, so a custom field that happens to be called "email" isn't
   * mistaken for the built-in input. An attribute that nothing matches renders nothing and leaves
   * the rest of the form intact.
   */
  renderAttribute({ key, type }: SignupAttribute): ReactNode {
    if (type === CUSTOM_USER_FIELD) {
      return this.renderCustomUserField(getCustomUserFieldByKey(this.props.customUserFields, key));
    }
    if (key in TEXT_FIELDS) return this.renderTextInput(key);
    switch (key) {
      case 'name':
        // One attribute becomes two inputs, which carry their own React keys from renderTextInput.
        return ['firstName', 'lastName'].map((name) => this.renderTextInput(name));
      case 'gender':
        return this.renderGenderInput();
      case 'birthday':
        return this.renderBirthdayInput();
      case 'country':
        return this.renderCountryPicker();
      case 'terms_and_privacy':
        return this.renderTermsAndPrivacyInput();
      case 'friend_invite':
        return this.renderFriendInviteInput();
      default:
        return null;
    }
  }

  /**
   * The hint appears unless the group hides it, and also under a group without a title. The index
   * serves as key, which relies on the groups keeping their order within a step.
   */
  renderGroup({ title, attributes, hideRequiredHint }: SignupGroup, index: number) {
    const hasHint = this.markRequiredFields && !hideRequiredHint;
    return (
      <View key={index}>
        {title ? <Subtitle styleName="md-gutter">{title}</Subtitle> : null}
        {attributes.map((attribute) => this.renderAttribute(attribute))}
        {hasHint ? (
          <Caption styleName="md-gutter">{text('registerScreen.requiredFormMessage')}</Caption>
        ) : null}
      </View>
    );
  }

  /**
   * Empty translations leave out their paragraph. The text about verification is reserved for a
   * plan without a signupMode, the same test that shows the reason above the email input. If there
   * is no current step, the form has no groups but the button remains.
   */
  override renderContent(): ReactNode {
    const explanation = text('registerScreen.explanation');
    const description = this.plan.signupMode ? '' : text('registerScreen.verificationDescription');
    return (
      <Screen {...getTestProps('screen.register')}>
        {this.renderTosModal()}
        <KeyboardAwareScrollView>
          {explanation ? <Text styleName="md-gutter">{explanation}</Text> : null}
          {description ? <Text styleName="md-gutter">{description}</Text> : null}
          {this.getStep()?.groups.map((group, index) => this.renderGroup(group, index))}
          <View styleName="lg-gutter-vertical">
            <PelnaButton onPress={this.onNextSignupStep} {...getTestProps('button.next')}>
              <Text>{text('registerScreen.registerButtonText')}</Text>
            </PelnaButton>
          </View>
        </KeyboardAwareScrollView>
      </Screen>
    );
  }
}

/** Sign-up and completion of an account, with one input below the other. */
export const RegisterScreen = connectRegisterScreen('RegisterScreen', RegisterScreenView);
