/*
 * Draws the boxes, lists and pickers that FormScreen asks for, styled from the style prop. Each
 * input shows a value from the form's state and writes changes back there, and renderField puts
 * the frame around it. Links in the terms go through openLink, which adds the custom answers to
 * the address first.
 */
import type { ReactNode } from 'react';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { openHtmlLink } from '~/extensions/marivo.pelnova/app/services/links/openHtmlLink';
import { resolveUrlPlaceholders } from '~/extensions/marivo.pelnova/app/services/links/webViewUrls';
import {
  Caption,
  Divider,
  DropDownMenu,
  type DropDownMenuProps,
  getTestProps,
  RadioButtons,
  TextInput,
  type TextInputProps,
  View,
} from '~/platform/kit';
import { PelnaDatePicker, type PelnaDatePickerProps } from '../components/PelnaDatePicker';
import { CountryPicker } from '../country/CountryPicker';
import { FormScreen } from './FormScreen';
import { TermsCheckBox } from './TermsCheckBox';
import type { FieldProps, GenderOption, RegisterProps } from './types';

export interface BoxedFormProps extends RegisterProps {
  /** Links in the terms open outside the app. */
  disableInternalLinking: boolean;
}

/** A sign-up form whose fields stand in boxes of their own. */
export abstract class BoxedFormScreen<Props extends BoxedFormProps> extends FormScreen<Props> {
  /**
   * An object answer is reduced to its value and null becomes an empty string: { shop: { value:
   * '12' }, age: '30' } gives the pairs shop/'12' and age/'30'. It reads this.state and this.props
   * although TermsCheckBox gets it as a bare function, so it must stay bound to the instance.
   */
  openLink(url: string) {
    const custom_fields = Object.entries(this.state.customUserFields).map(([key, answer]) => ({
      key,
      value: typeof answer === 'object' ? (answer?.value ?? '') : answer,
    }));
    openHtmlLink(resolveUrlPlaceholders(url, { custom_fields }), this.props.disableInternalLinking);
  }

  /**
   * Description and footer are drawn for the password alone. The key matters because
   * renderAttribute can return several of these frames in one array. An injected container style
   * comes second and so overrides the general one.
   */
  override renderField(key: string, input: ReactNode, field: FieldProps = {}) {
    const isPasswordField = key === 'password';
    return (
      <View
        key={key}
        style={[this.props.style.fieldContainer, field.injectedStyle?.fieldContainer]}
      >
        {isPasswordField && field.description ? <Caption>{field.description}</Caption> : null}
        {input}
        {isPasswordField && field.footer_html ? (
          <PelnaHtml styleName="sm-gutter-top" html={field.footer_html} />
        ) : null}
      </View>
    );
  }

  /**
   * The props are spread last, so an attribute's own settings replace the defaults above them.
   */
  override renderTextBox(props: TextInputProps) {
    return (
      <TextInput
        style={this.props.style.textInputBox}
        autoCorrect={false}
        returnKeyType="done"
        {...props}
      />
    );
  }

  override renderDateBox(props: PelnaDatePickerProps) {
    const { textInputBox = {}, divider } = this.props.style;
    // The box style is shared with the text inputs. Its placeholder colour and the two border
    // entries are taken out here, so that dateInput gets just the remaining style; the colour
    // returns as a text style of its own.
    const { placeholderTextColor, withBorder, withoutBorder, ...box } = textInputBox;
    const { backgroundColor } = box;
    const placeholderText = placeholderTextColor && { color: placeholderTextColor };
    return (
      <>
        <PelnaDatePicker
          {...props}
          style={{ dateTouchBody: { backgroundColor }, dateInput: box, placeholderText }}
        />
        <Divider styleName="line" style={divider} />
      </>
    );
  }

  override renderDropDown<Option extends object>(props: DropDownMenuProps<Option>) {
    return <DropDownMenu style={this.props.style.materialDropDownButton} {...props} />;
  }

  /**
   * The state keeps the whole option, title and value together, not the bare value.
   */
  override renderGenderInput() {
    const { radioButton, radioButtonLabel } = this.props.style;
    const input = (
      <RadioButtons<GenderOption>
        horizontal
        accessibilityLabel={this.getPlaceholder('gender')}
        {...radioButton}
        labelStyle={radioButtonLabel}
        options={this.gendersList.map((gender) => ({ label: gender.title, value: gender }))}
        selectedValue={this.state.selectedGender}
        onSelect={(selectedGender) => this.setState({ selectedGender })}
      />
    );
    return this.renderField('gender', input);
  }

  /**
   * allowedCountryCodes is for the picker alone, so it is split off before the rest goes to the
   * frame. Of the chosen country only cca2 and name are kept.
   */
  override renderCountryPicker({ allowedCountryCodes, ...field }: FieldProps) {
    const input = (
      <CountryPicker
        selectedCountry={this.state.country}
        allowedCountryCodes={allowedCountryCodes}
        placeholder={this.getPlaceholder('country', field.label)}
        onChange={({ cca2, name }) => this.setState({ country: { cca2, name } })}
        {...getTestProps('auth.input.country')}
      />
    );
    return this.renderField('country', input, field);
  }

  override renderTermsAndPrivacyInput() {
    const input = (
      <TermsCheckBox
        checked={this.state.tosAccepted}
        onChange={(tosAccepted) => this.setState({ tosAccepted })}
        links={this.props.termsLinks}
        openLink={this.openLink}
        style={this.props.style}
      />
    );
    return this.renderField('terms_and_privacy', input);
  }
}
