/*
 * Draws sign-up and account completion as one scrolling column, with the inputs of the current
 * step below each other. `renderContent` goes through the groups of the step, and `renderGroup`
 * hands each attribute to the inherited `renderAttribute`. The overrides supply what this look
 * needs: the bare boxes, and `renderField`, which adds the reason above an input and the line
 * below it. Gender, country and terms build their input here, pass it through `renderField`
 * themselves and write the choice to the component's state.
 */
import type { ReactNode } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaCheckBox } from '~/extensions/marivo.pelnova/app/components/PelnaCheckBox';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { getSpokenText } from '~/extensions/marivo.pelnova/app/services/format/text';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  Caption,
  Divider,
  DropDownMenu,
  type DropDownMenuProps,
  getTestProps,
  KeyboardAwareScrollView,
  Screen,
  Subtitle,
  Text,
  TextInput,
  type TextInputProps,
  View,
} from '~/platform/kit';
import { PelnaDatePicker, type PelnaDatePickerProps } from '../components/PelnaDatePicker';
import { ext } from '../const';
import { CountryPicker } from '../country/CountryPicker';
import { connectRegisterScreen } from './connectRegisterScreen';
import { FormScreen } from './FormScreen';
import type { GenderOption, SignupGroup } from './types';

const text = textsOf(ext());

/** Why the club wants to know. */
const REASONS: Partial<Record<string, string>> = {
  email: 'requireEmailText',
  gender: 'requireGenderText',
  birthday: 'requireBirthdayText',
};

/** Inputs without a box of their own, which need room at the sides. */
const INSET_FIELDS = ['friend_invite', 'terms_and_privacy'];

class RegisterScreenView extends FormScreen {
  protected override markRequiredFields = true;
  protected override readonly descriptionStyleName = 'md-gutter-horizontal sm-gutter-vertical';

  /**
   * An empty result means that there is nothing to explain, and `renderField` then leaves the
   * caption out. For `email` that is so at a sign-up, while completing an account gives the text
   * of `requireEmailText`.
   */
  getReason(key: string): string {
    // At a sign-up it is plain why the address is needed.
    const reason = key === 'email' && this.plan.signupMode ? undefined : REASONS[key];
    return reason ? text(reason) : '';
  }

  override renderField(key: string, input: ReactNode) {
    const reason = this.getReason(key);
    // Switches are recognised by their type, as custom fields have keys that can't be listed in
    // `INSET_FIELDS`.
    const isInset = INSET_FIELDS.includes(key) || this.isSwitch(key);
    return (
      <View key={key}>
        {reason ? (
          <Caption styleName="md-gutter-horizontal sm-gutter-vertical">{reason}</Caption>
        ) : null}
        {isInset ? <View styleName="md-gutter">{input}</View> : input}
        {key === 'terms_and_privacy' ? null : <Divider styleName="line" />}
      </View>
    );
  }

  private isSwitch(key: string) {
    // Only custom fields are looked through, so a key that is not among them gives false.
    return this.props.customUserFields.some((field) => field.key === key && field.type === 'bool');
  }

  override renderTextBox(props: TextInputProps) {
    // The caller's props come last and so win over the configured style and the two defaults here.
    return (
      <TextInput
        {...this.props.style.textInputStyle}
        autoCorrect={false}
        returnKeyType="done"
        {...props}
      />
    );
  }

  override renderDateBox(props: PelnaDatePickerProps) {
    return <PelnaDatePicker {...props} />;
  }

  override renderDropDown<Option extends object>(props: DropDownMenuProps<Option>) {
    // As with the text box, a `styleName` from the caller replaces this one.
    return <DropDownMenu styleName="horizontal left" {...props} />;
  }

  override renderGenderInput() {
    // Stands first in the menu and is shown as selected while the state holds no gender, so the
    // menu names the field.
    const placeholder: GenderOption = { title: this.getPlaceholder('gender'), value: 0 };
    const input = this.renderDropDown({
      options: [placeholder, ...this.gendersList],
      accessibilityLabel: placeholder.title,
      selectedOption: this.state.selectedGender ?? placeholder,
      // The placeholder can be picked again, which stores an option with value 0. `getAnswerValue`
      // makes 0 of it, and `hasMissingUserFields` counts that as not filled in.
      onOptionSelected: (selectedGender) => this.setState({ selectedGender }),
    });
    return this.renderField('gender', input);
  }

  override renderCountryPicker() {
    // Only the code and the name of the picked country go into the state. The code is the part
    // that counts: `getAnswerValue` reads `cca2` when it judges the answer.
    const input = (
      <CountryPicker
        selectedCountry={this.state.country}
        allowedCountryCodes={this.props.allowedCountries}
        placeholder={this.getPlaceholder('country')}
        onChange={({ cca2, name }) => this.setState({ country: { cca2, name } })}
        style={{ button: this.props.style.conutryPickerButton }}
      />
    );
    return this.renderField('country', input);
  }

  override renderTermsAndPrivacyInput() {
    // The box and the text beside it are separate elements, so the box gets a label of its own,
    // made from the same text with the same links. Pressing the text doesn't tick the box; only
    // `onChange` sets `tosAccepted`.
    const input = (
      <View styleName="horizontal v-center">
        <PelnaCheckBox
          checked={this.state.tosAccepted}
          onChange={(tosAccepted) => this.setState({ tosAccepted })}
          style={this.props.style.checkBox}
          {...getTestProps('auth.tos.checkbox')}
          accessibilityLabel={getSpokenText(text('tosText', this.props.termsLinks))}
        />
        <View styleName="flexible sm-gutter-left">
          <PelnaHtml styleName="" html={text('tosText', this.props.termsLinks)} />
        </View>
      </View>
    );
    return this.renderField('terms_and_privacy', input);
  }

  /**
   * The hint about required fields follows each group unless the group turns it off, so a step
   * with two groups can show it twice.
   */
  renderGroup({ title, attributes, hideRequiredHint }: SignupGroup, index: number) {
    return (
      <View key={index}>
        {title ? <Subtitle styleName="md-gutter">{title}</Subtitle> : null}
        {attributes.map((attribute) => this.renderAttribute(attribute))}
        {hideRequiredHint ? null : (
          <Caption styleName="md-gutter">{text('registerScreen.requiredFormMessage')}</Caption>
        )}
      </View>
    );
  }

  override renderContent(): ReactNode {
    const explanation = text('registerScreen.explanation');
    // The description is for members who complete an existing account; a sign-up gets an empty
    // string, which is not drawn below. The explanation is likewise left out where its text is
    // empty.
    const description = this.plan.signupMode ? '' : text('registerScreen.verificationDescription');
    return (
      <Screen {...getTestProps('screen.register')}>
        {this.renderTosModal()}
        {/* A new step begins at its top. */}
        <KeyboardAwareScrollView key={this.state.currentSignupStepIndex}>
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
