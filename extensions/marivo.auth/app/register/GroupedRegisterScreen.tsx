/*
 * Draws a sign-up as a run of steps, each made of groups whose fields are arranged by configured
 * layouts. The steps come from `this.plan` and the position from `currentSignupStepIndex`. The
 * right header button and the button below the groups both lead to `onNextSignupStep`; the left
 * header button and the `BackButtonHandler` both lead to `onPreviousSignupStep`. The header lies
 * outside the rendered tree, so it is set through `navigation` on mount and again when the step or
 * the loading flag changes. The connected screen at the end reads layouts and settings from the
 * store and hands them in as props.
 */
import type { ReactNode } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { BackButtonHandler } from '~/extensions/trellik.navigation/app/components/BackButtonHandler';
import {
  Button,
  Caption,
  describeIcon,
  getTestProps,
  KeyboardAwareScrollView,
  Screen,
  Text,
  Title,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { getPelnaSettings, selectScreenConfig } from '../state/selectors';
import { type BoxedFormProps, BoxedFormScreen } from './BoxedFormScreen';
import { isEmailAddress, isPassword } from './checks';
import { connectRegisterScreen } from './connectRegisterScreen';
import { type LayoutEntry, layOutGroup } from './groupLayout';
import { getMemberValues, isUserFieldOptional } from './requiredFields';
import type { RegisterState, SignupGroup } from './types';

interface Props extends BoxedFormProps {
  /** False leaves the header without a way back. */
  renderLeftNavigationItem?: boolean;
  leftNavBarItemIconName?: string;
  showFieldRequiredMark?: boolean;
  /** Layouts of the groups. */
  components: LayoutEntry[];
}

/**
 * One shared array, because a literal `[]` in the store callback would be a different reference at
 * every run.
 */
const NO_LAYOUTS: LayoutEntry[] = [];

/** Fields stand side by side where their placeholders have room. */
const ROW = { flexDirection: 'row', flexWrap: 'wrap', columnGap: 15 };
/**
 * Two fields share a line from a width of 165 + 15 + 165 = 345. In a narrower row the second
 * wraps, and `flexGrow` lets each fill its line.
 */
const ROW_FIELD = { flexGrow: 1, flexBasis: 165 };

const text = textsOf(ext());

class GroupedRegisterScreenView extends BoxedFormScreen<Props> {
  /**
   * This initializer runs once per instance, so a later change of the prop does not reach it. A
   * prop that is left out counts as false.
   */
  protected override markRequiredFields = this.props.showFieldRequiredMark === true;
  protected override readonly focusedField = 'email';

  override componentDidMount() {
    super.componentDidMount();
    this.updateNavigationHeader();
  }

  override componentDidUpdate(_props: Props, { isLoading, currentSignupStepIndex }: RegisterState) {
    const { state } = this;
    // Typing changes the state as well, but only these two values concern the header, so other
    // updates leave it alone.
    const isSame =
      state.isLoading === isLoading && state.currentSignupStepIndex === currentSignupStepIndex;
    // While a request runs, `isLoading` is true and the header is set without its two buttons;
    // they return when it ends.
    if (!isSame) this.updateNavigationHeader(!state.isLoading);
  }

  updateNavigationHeader(show = true) {
    const { navigation, style, renderLeftNavigationItem = true } = this.props;
    const renderNext = () => (
      <Button
        styleName="clear tight"
        onPress={this.onNextSignupStep}
        {...getTestProps('navbar.button.next')}
      >
        <Text style={style.navigationBarRightItem?.text}>
          {text('groupedRegisterScreen.rightNavBarButtonText')}
        </Text>
      </Button>
    );
    // Both entries are set each time, since options that are left out would keep their earlier
    // value. A renderer that returns null empties the place.
    navigation.setOptions({
      headerRight: show ? renderNext : () => null,
      headerLeft: show && renderLeftNavigationItem ? this.renderLeftNavBarComponent : () => null,
    });
  }

  /** Who completes an account can't leave it at the first step. */
  private hasWayBack() {
    // The left header button and the `BackButtonHandler` both ask here, so they agree. Completing
    // an account gives false at index 0 and true from index 1; a sign-up gives true at each step.
    return this.plan.signupMode || this.state.currentSignupStepIndex > 0;
  }

  renderLeftNavBarComponent(): ReactNode {
    const { leftNavBarItemIconName = 'left-arrow', style } = this.props;
    if (!this.hasWayBack()) return null;
    return (
      <Button
        styleName="clear tight"
        onPress={this.onPreviousSignupStep}
        {...getTestProps('header.backButton')}
        accessibilityLabel={describeIcon('back')}
      >
        <PelnaIcon
          defaultIcon={leftNavBarItemIconName}
          style={{ iconStyle: style.navigationBarLeftItem?.icon }}
        />
      </Button>
    );
  }

  onPreviousSignupStep() {
    const { currentSignupStepIndex: index } = this.state;
    // A press is dropped before either branch while the guard counts the step as new, so a quick
    // second press can't go back twice.
    if (this.stepGuard.isNew()) return;
    // No step comes before index 0, so going back there leaves the screen. From index 2 it opens
    // index 1.
    if (index === 0) this.props.navigation.goBack();
    else this.openStep(index - 1);
  }

  renderGroup(group: SignupGroup, index: number) {
    const context = this.getContext();
    // Worked out at each render with the member's current values, so the arrangement can follow
    // what is entered.
    const sections = layOutGroup(
      group,
      this.props.components,
      getMemberValues(context, this.state),
    );
    // A single field that can't be left out takes the "(optional)" mark from the whole group. A
    // group without attributes counts as optional, since `every` is true for an empty list.
    const isOptional = sections
      .flatMap(({ attributes }) => attributes)
      .every(({ key }) => isUserFieldOptional(key, context, this.state));
    // The gap of 60 parts a group from the one before, so the first has none. A section's key is
    // made of its fields, such as "email,password"; if the fields of a section change, React
    // mounts it anew.
    return (
      <View key={index} style={index > 0 && { marginTop: 60 }}>
        <View styleName="horizontal v-center">
          {group.title ? <Title style={this.props.style.groupTitle}>{group.title}</Title> : null}
          {isOptional ? <Text styleName="bold">(optional)</Text> : null}
        </View>
        {group.description ? (
          <Caption styleName="sm-gutter-top">{group.description}</Caption>
        ) : null}
        {sections.map(({ layout, attributes }) => (
          <View key={attributes.map(({ key }) => key).join()} style={layout === 'row' && ROW}>
            {attributes.map((attribute) => (
              <View key={attribute.key} style={layout === 'row' && ROW_FIELD}>
                {this.renderAttribute(attribute)}
              </View>
            ))}
          </View>
        ))}
      </View>
    );
  }

  /** Whether the button looks as if it would lead on; it may be pressed all the same. */
  private isStepReady() {
    const { email, password, selectedGender, tosAccepted, country } = this.state;
    const { userFields, termsFields } = this.getAnswers();
    const has = (key: string) => key in userFields;
    // Each condition applies only if the step holds the field, as the state has values of other
    // steps too. Gender and country count only where they are required, the terms wherever they
    // are shown.
    const isOpen =
      (has('email') && !isEmailAddress(email)) ||
      (has('password') &&
        !isPassword(password, this.props.authExtensionSettings?.password_validator)) ||
      (has('gender') && !selectedGender && this.isUserFieldRequired('gender')) ||
      ('terms_and_privacy' in termsFields && !tosAccepted) ||
      (has('country') && !country.cca2 && this.isUserFieldRequired('country'));
    return !isOpen;
  }

  renderSignupGroupSubmitButton() {
    const { style } = this.props;
    // The index starts at 0: of three steps the last has index 2, and 2 + 1 equals the length.
    const isLast = this.state.currentSignupStepIndex + 1 === this.plan.signupSteps.length;
    const isReady = this.isStepReady();
    return (
      <PelnaButton
        styleName="general lg-pelna-button"
        viewStyle={{ marginTop: 40 }}
        buttonStyle={style.button}
        isButtonActive={isReady}
        activatedStyle={style.buttonActive}
        deactivatedStyle={style.buttonNeutral}
        onPress={this.onNextSignupStep}
        {...getTestProps('button.next')}
      >
        <Text
          style={[style.buttonText, isReady ? style.buttonActiveText : style.buttonNeutralText]}
        >
          {text(
            isLast
              ? 'groupedRegisterScreen.finalStepButtonText'
              : 'registerScreen.registerButtonText',
          )}
        </Text>
      </PelnaButton>
    );
  }

  override renderContent(): ReactNode {
    const { style } = this.props;
    const { length } = this.plan.signupSteps;
    const currentStep = this.state.currentSignupStepIndex + 1;
    // The second of four steps gives 100 * 2 / 4 = 50%. With no steps the divisor becomes 1
    // instead of 0, and `Math.min` keeps the bar from growing past its container.
    const progress = { width: `${Math.min(100, (100 * currentStep) / (length || 1))}%` };
    return (
      <Screen style={style.container} {...getTestProps('screen.register')}>
        <View style={style.progressBar?.container}>
          <View style={[style.progressBar?.progress, progress]} />
        </View>
        {this.renderTosModal()}
        {this.hasWayBack() ? (
          <BackButtonHandler onPress={this.onPreviousSignupStep} allowsSwipe={currentStep === 1} />
        ) : null}
        {/* A new step begins at its top. */}
        <KeyboardAwareScrollView key={currentStep}>
          <View style={style.contentContainer}>
            <Text style={style.stepsText}>
              {text('groupedRegisterScreen.currentStep', { currentStep, numOfSteps: length })}
            </Text>
            {this.getStep()?.groups.map((group, index) => this.renderGroup(group, index))}
            {this.renderSignupGroupSubmitButton()}
          </View>
        </KeyboardAwareScrollView>
      </Screen>
    );
  }
}

/** Sign-up in groups that the backend lays out, with a way back between the steps. */
export const GroupedRegisterScreen = connectRegisterScreen(
  'GroupedRegisterScreen',
  GroupedRegisterScreenView,
  (state) => {
    // Without a configuration for this screen the empty object keeps the destructuring from
    // throwing, and `components` falls back to `NO_LAYOUTS`.
    const { props, components } = selectScreenConfig(state, 'groupedRegisterScreen') ?? {};
    const settings = getPelnaSettings(state, 'application');
    // The configured props are spread first, so the two entries below win over configured ones of
    // the same name.
    return {
      ...props,
      components: components ?? NO_LAYOUTS,
      disableInternalLinking: settings?.disable_internal_link_handling === true,
    };
  },
);
