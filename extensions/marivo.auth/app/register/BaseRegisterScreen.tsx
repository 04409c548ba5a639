/*
 * Runs a stepwise form that either creates an account or fills in what an existing one lacks. The
 * constructor fixes the plan of steps, while state holds the answers and the index of the current
 * step. onNextSignupStep checks that step's answers, then opens the next step, submits, or asks
 * for the terms. onSubmit sends the request behind a spinner; a refusal brings the form back with
 * its answers, and success calls the callbacks in the props. Subclasses supply renderContent and
 * read placeholders, required marks and drop-down choices from here.
 */
import { PureComponent, type ReactNode } from 'react';
import { toFailure } from '~/extensions/marivo.pelnova/app/services/requests/Failure';
import { bindMethods } from '~/extensions/trellik.application/app/services/bindMethods';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getStore } from '~/extensions/trellik.state/app/store';
import { complete } from '~/platform/http';
import { Alert, createStepGuard, Screen, Spinner } from '~/platform/kit';
import { TOSModal } from '../components/TOSModal';
import { ext } from '../const';
import type { CustomAnswer } from '../services/customAnswers';
import { getUser } from '../state/selectors';
import type { CustomUserField, FieldChoice } from '../state/types';
import {
  getAttributesForSignupStep,
  hasMissingCustomUserFields,
  hasMissingUserFields,
  initializeCustomUserFields,
} from './answers';
import { alertEmptyFields, alertFailure, hasValidFields, toCheckedValues } from './checks';
import { getMissingAuthData, type MissingAuthData } from './getMissingAuthData';
import { getRequestBody } from './getRequestBody';
import { isUserFieldRequired } from './requiredFields';
import { PLACEHOLDERS } from './signupFields';
import { createSignupPlan, type SignupPlan } from './signupPlan';
import { EMPTY_FORM, type GenderOption, type RegisterProps, type RegisterState } from './types';

const text = textsOf(ext());

/**
 * Counts keys, not values: null and {} give false, but { a: undefined } gives true.
 */
const isFilled = (record: object | null | undefined) => Object.keys(record ?? {}).length > 0;

/** Refusals of the first step's fields. */
const FIRST_STEP_CODES = ['USER_ALREADY_EXISTS', 'INVALID_EMAIL', 'INVALID_PASSWORD'];

/**
 * Sign-up, or what a member's account still lacks, in steps. A screen brings the look of the
 * inputs; which of them there are, the checks and the requests are the same for all.
 */
export abstract class BaseRegisterScreen<
  Props extends RegisterProps = RegisterProps,
> extends PureComponent<Props, RegisterState> {
  /**
   * Made once in the constructor. currentSignupStepIndex points into its signupSteps, so
   * rebuilding it midway could leave the index on a different step.
   */
  protected readonly plan: SignupPlan;
  protected readonly gendersList: GenderOption[];
  /** Marks what must be filled in with an asterisk. */
  protected markRequiredFields = false;
  /** Of the drop-down menus, by the custom field's key. */
  protected choices: Record<string, FieldChoice[]> = {};
  protected readonly stepGuard = createStepGuard();
  /**
   * Taken at construction, before the requests change the account, and handed to
   * setAskedAfterLoginData once they have succeeded.
   */
  private readonly missingAuthData: MissingAuthData;

  /**
   * Field initialisers of a subclass run after this constructor, so a subclass's
   * markRequiredFields isn't in place yet. Whatever depends on it has to wait for
   * componentDidMount or a render.
   */
  constructor(props: Props) {
    super(props);
    // onSubmit and setPlaceholder are later passed as bare functions and read `this`, so they must
    // be bound before anything hands them on.
    bindMethods(this);
    this.missingAuthData = getMissingAuthData(getStore()?.getState() ?? {}, true);
    this.plan = createSignupPlan(props, this.missingAuthData);
    const { signupMode, needsTos, customLoginConfig, authExtensionSettings } = props;
    const genders = complete(authExtensionSettings?.genders_list, 'title', 'value');
    this.gendersList =
      genders.length > 0
        ? genders
        : [
            { title: text('registerScreen.genderFemaleText'), value: 'female' },
            { title: text('registerScreen.genderMaleText'), value: 'male' },
          ];
    // A sign-up without customLoginConfig starts with tosAccepted false, so the last step can't
    // submit before the terms are accepted. A member completing an account without needsTos starts
    // with true and never sees the modal.
    const owesTerms = signupMode || needsTos;
    this.state = { ...EMPTY_FORM, tosAccepted: isFilled(customLoginConfig) || !owesTerms };
  }

  /** The inputs of the step and the button that confirms it. */
  abstract renderContent(): ReactNode;

  override componentDidMount() {
    const { missingCustomUserFields } = this.plan;
    const { choices, answers } = initializeCustomUserFields(
      missingCustomUserFields,
      this.setPlaceholder,
    );
    // The choices are not state and cause no render themselves. They are set before setState so
    // that the render it triggers finds the lists along with the answers.
    this.choices = choices;
    this.setState({ customUserFields: answers });
  }

  protected getStep() {
    return this.plan.signupSteps[this.state.currentSignupStepIndex];
  }

  /**
   * Covers the current step alone, so an empty field of a later step can't block this one.
   */
  protected getAnswers() {
    const { missingCustomUserFields } = this.plan;
    return getAttributesForSignupStep(this.getStep(), this.state, missingCustomUserFields);
  }

  /** The steps stay as they were made, but what is required follows the store. */
  protected getContext(): SignupPlan {
    const { user, appSettings, authExtensionSettings } = this.props;
    return { ...this.plan, user, appSettings, authExtensionSettings };
  }

  /**
   * The call inside goes to the imported function of the same name, not back to this method. It
   * passes the current props and state, so the result can change while the form is open.
   */
  isUserFieldRequired(key: string) {
    return isUserFieldRequired(key, this.getContext(), this.state);
  }

  shouldMarkRequiredField(key: string) {
    return this.markRequiredFields && this.isUserFieldRequired(key);
  }

  /**
   * A label wins over the translated text. With marking on and the attribute required, "Email"
   * becomes "Email *"; an empty base stays empty, so no asterisk stands alone. The attribute asked
   * about can differ from the key when PLACEHOLDERS names another.
   */
  getPlaceholder(key = '', label = ''): string {
    const { text: placeholder, attribute = key } = PLACEHOLDERS[key] ?? {};
    const base = label || (placeholder ? text(placeholder) : '');
    return base && this.shouldMarkRequiredField(attribute) ? `${base} *` : base;
  }

  /**
   * Sets nothing: it returns the hint for a custom field. The asterisk depends on the field's own
   * `required` flag, not on isUserFieldRequired.
   */
  setPlaceholder({ name, metadata, required }: CustomUserField): string {
    const base = metadata?.placeholder ?? name ?? '';
    return base && required && this.markRequiredFields ? `${base} *` : base;
  }

  setCustomUserFieldValue(key: string, value: CustomAnswer) {
    // The new record goes to both setState and the action, because this.state may still hold the
    // old one right after setState.
    const customUserFields = { ...this.state.customUserFields, [key]: value };
    this.setState({ customUserFields });
    this.props.actions.customUserFieldsUpdated(customUserFields);
  }

  onCustomUserFieldSwitchChanged(field: CustomUserField, value: boolean) {
    // Switching off always passes. Switching on with an unmet requirement stores nothing and
    // offers a way back to step 0 instead.
    if (!value || this.props.isCustomUserFieldRequirementFulfilled(field, this.state)) {
      this.setCustomUserFieldValue(field.key, value);
      return;
    }
    const { message, action_text: action } = field.metadata?.requirements?.email ?? {};
    const requirement = (name: string) => text(`registerScreen.customUserFieldRequirement${name}`);
    Alert.alert(requirement('Title'), message ?? requirement('Message'), [
      {
        text: action ?? requirement('ActionText'),
        onPress: () => this.openStep(0),
      },
      { text: requirement('Cancel'), style: 'cancel' },
    ]);
  }

  protected openStep(currentSignupStepIndex: number) {
    // A slow phone answers the second press only when it has drawn the step.
    this.setState({ currentSignupStepIndex }, this.stepGuard.mark);
  }

  /**
   * The order of the checks matters: empty fields come first, then invalid ones, then the terms,
   * and only then does the form move on. With three steps, index 1 opens step 2 (2 < 3); at index
   * 2 the test 3 < 3 fails, so the form submits or shows the terms modal.
   */
  onNextSignupStep() {
    if (this.stepGuard.isNew()) return;
    const { currentSignupStepIndex: index, tosAccepted, customUserFields } = this.state;
    const answers = this.getAnswers();
    if (
      hasMissingUserFields(answers.userFields, this.state, this.getContext()) ||
      hasMissingCustomUserFields(answers.customUserFields, customUserFields)
    ) {
      alertEmptyFields();
    } else if (!this.hasValidFields(answers.userFields)) {
      // The member has been told which one isn't.
    } else if (answers.termsFields.terms_and_privacy === false) this.alertTerms();
    else if (index + 1 < this.plan.signupSteps.length) {
      this.openStep(index + 1);
    } else if (tosAccepted) this.onSubmit();
    else this.setState({ tosModalVisible: true });
  }

  /**
   * The validation from the props runs only when the imported check of the same name has passed.
   */
  hasValidFields(userFields: Record<string, unknown>) {
    const settings = this.props.authExtensionSettings;
    return (
      hasValidFields(userFields, this.state, settings?.password_validator) &&
      this.props.validateAttributeFields(toCheckedValues(userFields, settings?.attributes))
    );
  }

  /**
   * Someone signing up can just go back and tick the box. A member who already has an account is
   * offered logout as the alternative to accepting.
   */
  private alertTerms() {
    if (this.plan.signupMode) {
      Alert.alert('', text('tosNotAcceptedAlertText'));
      return;
    }
    Alert.alert(text('logoutAlertTitle'), text('logoutAlertMessage'), [
      { text: text('logoutAlertConfirm'), onPress: () => this.props.actions.logout() },
      { text: text('logoutAlertCancel'), style: 'cancel' },
    ]);
  }

  async onSubmit() {
    this.setState({ isLoading: true, tosModalVisible: false });
    try {
      // Only signUp can give false. That ends the loading without an alert and without the success
      // callbacks.
      if (!(await (this.plan.signupMode ? this.signUp() : this.completeAccount()))) {
        this.setState({ isLoading: false });
        return;
      }
    } catch (failure) {
      const { code, data } = toFailure(failure).payload?.response ?? {};
      // Sign-up recognises a first-step refusal by its code, looked up in the response and then in
      // its data. Completing an account goes by an `email` entry in the data instead.
      const isFirstStep = this.plan.signupMode
        ? FIRST_STEP_CODES.includes(String(code || data?.code))
        : Boolean(data?.email);
      // Goes back while the spinner still covers the form, so the member next sees the step that
      // holds the refused field.
      if (isFirstStep) this.openStep(0);
      this.setState({ isLoading: false });
      alertFailure(failure);
      return;
    }
    // FormScreen keeps a typed code when the box is unticked, so `checked` must be tested too.
    // Redeeming waits until the account request has succeeded.
    const { checked, value } = this.state.friendInviteCode;
    if (checked && value.trim()) await this.props.actions.redeemFriendCode(value);
    // The loading view stays: the callback leads on.
    if (this.plan.signupMode) this.props.onRegisterSuccess?.();
    else {
      this.props.onCompleted?.();
      this.props.onVerificationSuccess?.();
    }
  }

  /** Consents go as their switches show them, not as they would be without a requirement. */
  private getBody() {
    const shown = this.plan.missingCustomUserFields
      .filter(({ type }) => type === 'bool')
      .map((field) => [field.key, this.props.getCustomUserFieldSwitchValue(field, this.state)]);
    const customUserFields = { ...this.state.customUserFields, ...Object.fromEntries(shown) };
    return getRequestBody({ ...this.state, customUserFields });
  }

  /** Gives false when nobody knows yet whether the account is there. */
  private async signUp() {
    const { actions, customLoginConfig } = this.props;
    if (!(await actions.signUp(this.getBody(), customLoginConfig))) return false;
    // Read from the store after the request, since the user in the props was there before the
    // account was made.
    const user = getUser(getStore()?.getState());
    actions.setAskedAfterLoginData(this.missingAuthData, user);
    actions.userRegistered({ user });
    return true;
  }

  private async completeAccount() {
    const { actions, needsTos, user } = this.props;
    const body = this.getBody();
    // Both requests run side by side, and a `false` in the list counts as already done. An empty
    // body sends no profile update. If either request rejects, the error reaches the catch in
    // onSubmit and the steps below don't run.
    await Promise.all([
      needsTos && actions.fetchAcceptTos(),
      isFilled(body) && actions.updateProfile(body, user, this.state.customUserFields),
    ]);
    await actions.setAskedAfterLoginData(this.missingAuthData, user);
    // The profile is fetched again only after the terms request and the update have finished, so
    // it can reflect both.
    if (needsTos) await actions.fetchUserProfile();
    return true;
  }

  /**
   * render doesn't include this modal, so renderContent has to place it; otherwise the last step
   * has nothing to show when the terms are still open. Accepting submits directly, without setting
   * tosAccepted.
   */
  renderTosModal(): ReactNode {
    return (
      <TOSModal
        visible={this.state.tosModalVisible}
        onAccept={this.onSubmit}
        onReject={() => this.setState({ tosModalVisible: false })}
      />
    );
  }

  override render(): ReactNode {
    // Only the drawn content is swapped. The component stays mounted, so answers and step survive
    // a failed request.
    if (!this.state.isLoading) return this.renderContent();
    return (
      <Screen styleName="center">
        <Spinner size="large" />
      </Screen>
    );
  }
}
