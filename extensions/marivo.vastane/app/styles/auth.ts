/*
 * Builds the style entries for login, terms, gates, setup and onboarding. getAuthStyles hands the
 * same values to six builders and spreads their results into one flat record, so an entry name
 * used in two of them would be taken whole from the later one. Some builders also call
 * resolveVariable while they run, so the theme variables have to be set before the call. Shared
 * bundles such as textInput are included by name and come from other style files.
 */
import {
  face,
  faded,
  HAIRLINE,
  include,
  lineHeight,
  plus,
  times,
} from '~/extensions/marivo.core-ui/app/styles/helpers';
import { Device, resolveFontWeight, resolveVariable, type Style } from '~/platform/kit';
import type { SheetValues } from './values';

/** The screens before and around the login. */
export const getAuthStyles = (values: SheetValues): Style => ({
  ...getLogin(values),
  ...getCardLogin(values),
  ...getTerms(values),
  ...getGates(values),
  ...getChoices(values),
  ...getOnboarding(values),
});

/**
 * The order of the spreads matters in the title of MagicLinkModal: text brings the basic
 * properties, face then sets the font, and headline puts its larger size and line height over
 * those of text.
 */
function getLogin({
  text,
  backgroundColor,
  featuredColor,
  smallGutter,
  mediumGutter,
  button,
}: SheetValues): Style {
  // The Google button is white in every theme, so only its border follows the theme: a borderless
  // button style gives it the button's background colour, any other style the button's border
  // colour.
  return {
    'marivo.auth.LoginScreen': {
      swiperDotStyle: include('swiperDotStyle'),
      swiperActiveDotStyle: include('swiperActiveDotStyle'),
    },
    'marivo.auth.EmailLoginScreen': {
      textInputStyle: include('textInput'),
      floatingButtons: { rowGap: 12 },
    },
    'marivo.auth.UserMergeScreen': { textInputStyle: include('textInput') },
    'marivo.auth.PasswordResetScreen': {
      screen: { backgroundColor, paddingHorizontal: mediumGutter },
      container: { paddingVertical: 20 },
      title: { fontSize: 22, lineHeight: 28, color: featuredColor, marginBottom: mediumGutter },
      description: {
        a: {
          ...include('htmlTagsA'),
          color: featuredColor,
          fontWeight: resolveFontWeight('normal'),
        },
        p: { ...include('htmlTagsP'), lineHeight: 22 },
      },
      // The text brings its own room.
      button: { width: 'auto', paddingHorizontal: 0 },
      buttonText: { fontSize: 16, paddingHorizontal: 34 },
    },
    'marivo.auth.CustomLoginScreen': { materialTextInput: include('materialTextInputStyle') },
    'marivo.auth.MagicLinkModal': {
      backgroundColor,
      container: { justifyContent: 'center', alignItems: 'center', flexGrow: 1 },
      title: { ...text, ...face(text, 'bold'), ...headline(text) },
    },
    'marivo.auth.OTPScreen': {
      contentContainer: { paddingVertical: 20 },
      textInputProps: include('textInput'),
      verificationCodeInput: {
        width: 200,
        borderBottomWidth: HAIRLINE,
        borderBottomColor: text.color,
        alignSelf: 'center',
        textAlign: 'center',
      },
      iconStyle: { color: text.color, marginRight: smallGutter },
    },
    'marivo.auth.withShowLicenseLink': {
      link: { color: faded(text.color, 0.5), fontSize: plus(text.fontSize, -5) },
    },
    'marivo.google-signin.PelnaGoogleSigninButton': {
      googleSigninButton: {
        backgroundColor: '#fff',
        borderColor: button.borderless ? button.backgroundColor : button.borderColor,
      },
    },
    'marivo.license.LicenseScreen': { featuredColor, backgroundColor, textColor: text.color },
  };
}

/** Has the colours of the customer card, whatever the theme. */
function getCardLogin({ mediumGutter, largeGutter, windowWidth }: SheetValues): Style {
  // The licence link and the text share this fixed dark grey because the screen's ground is a
  // fixed white. A text colour from a dark theme could vanish on it. The logo leaves 160 of the
  // window's width free in total, so a window of 375 gives a logo of 215.
  const color = '#3C3C3C';
  return {
    'marivo.auth.CardLoginScreen': {
      screen: { backgroundColor: '#ffffff' },
      licenseLink: { link: { color } },
      content: { flexGrow: 1, justifyContent: 'center', paddingVertical: largeGutter },
      logo: { width: windowWidth - 160 },
      text: { color, textAlign: 'center', margin: mediumGutter },
      loginButton: { backgroundColor: '#ffffff', borderColor: '#e5e5e5', borderWidth: 1 },
      loginButtonText: { color: '#000000' },
      registerButton: { backgroundColor: '#F16426', borderColor: '#F16426' },
      registerButtonText: { color: '#ffffff' },
    },
  };
}

/** The size of a text that stands as the only headline of its screen. */
const headline = (text: SheetValues['text']) => ({
  fontSize: times(text.fontSize, 1.5),
  lineHeight: times(text.fontSize, 1.8),
});

/**
 * The modal takes its colours from the modal group, the screen its check box colour from the page
 * text, because the two stand on different grounds. In modalText the colour has to follow the
 * spread of text, or the page's text colour would win.
 */
function getTerms({ text, modal }: SheetValues): Style {
  // Only the two listed device kinds get extra room. The default of 0 keeps the sum in paddingTop
  // a number on every other device.
  const notchPadding = Device.select({
    iPhoneX: resolveVariable('sizes.iphone.X.notchPadding'),
    iPhoneXR: resolveVariable('sizes.iphone.XR.notchPadding'),
    default: 0,
  });
  // The 20 in paddingTop repeats the padding of the modalContainer fragment, and the notch padding
  // is added to it: without a notch it stays 20, with a notch padding of 30 it would be 50. If the
  // fragment's padding changes, this number has to follow. The check box keeps the fragment's
  // vertical padding of 18 but drops the horizontal 5, which TOSScreen leaves in place.
  return {
    'marivo.auth.TOSModal': {
      checkBox: {
        ...include('tosCheckBoxStyle'),
        checkBoxStyle: { paddingVertical: 18, paddingHorizontal: 0 },
      },
      closeButton: { backgroundColor: modal.highlightColor },
      closeButtonText: { color: modal.backgroundColor, paddingHorizontal: 20, marginLeft: -10 },
      divider: { borderColor: modal.highlightColor, marginTop: 8, marginBottom: 20 },
      modalInnerContainer: include('modalInnerContainer'),
      modalContainer: { ...include('modalContainer'), paddingTop: 20 + notchPadding },
      modalLinkText: { ...include('htmlTagsA'), color: modal.textColor },
      modalText: { ...text, color: modal.textColor },
      modalTitle: { color: modal.highlightColor, textAlign: 'center', marginBottom: 12 },
      rejectButton: { alignSelf: 'center', marginTop: 8, padding: 12 },
    },
    'marivo.auth.TOSScreen': {
      checkBox: { ...include('tosCheckBoxStyle'), checkBoxColor: text.color },
    },
  };
}

/** Screens that hold the member back until something is done. */
function getGates({
  text,
  backgroundColor,
  featuredColor,
  button,
  windowWidth,
}: SheetValues): Style {
  // Shared by the email, maintenance and out-of-date screens. The last two add a horizontal
  // padding of 30 to a copy; the email screen sets its side room on textWrapper instead.
  // FraudScreen has a container of its own, as it spreads its content over the height rather than
  // centring it.
  const container = {
    backgroundColor,
    justifyContent: 'center',
    alignItems: 'center',
    flexGrow: 1,
  };
  // Three entries hold this same object, so a change in place to one title would show in all of
  // them. The size from headline has to come after text, which has a fontSize of its own.
  const title = {
    ...text,
    ...face(text, '500'),
    ...headline(text),
    textAlign: 'center',
    marginBottom: 10,
  };
  // The side room of the email texts is a tenth of the window on each side, so a width of 400
  // leaves 320 for the text. In htmlTags the link and the paragraph are both made smaller by 1,
  // which keeps a link as large as the words around it. The title of FraudScreen leaves out the
  // weight of 500 and the centring that the shared title has.
  return {
    'marivo.auth.EmailVerificationScreen': {
      container,
      textWrapper: { alignItems: 'center', paddingHorizontal: 0.1 * windowWidth },
      title,
      description: { textAlign: 'center' },
      button: {
        buttonStyle: { width: 'auto' },
        parentStyle: { marginTop: 30, marginBottom: 25, paddingHorizontal: 15 },
        textStyle: { paddingHorizontal: 34 },
      },
      textButton: { paddingHorizontal: 15, paddingVertical: 2, textAlign: 'center' },
      highlightedText: { ...text, ...face(text, '700'), color: featuredColor },
      htmlTags: {
        a: { ...include('htmlTagsA'), fontSize: plus(text.fontSize, -1) },
        p: { ...include('htmlTagsP'), textAlign: 'center', fontSize: plus(text.fontSize, -1) },
      },
    },
    'marivo.auth.MaintenanceModeScreen': {
      container: { ...container, paddingHorizontal: 30 },
      title,
      description: { textAlign: 'center' },
    },
    'marivo.auth.AppOutOfDateScreen': {
      container: { ...container, paddingHorizontal: 30 },
      title,
      description: { textAlign: 'center' },
      button: { marginTop: 30 },
    },
    'marivo.auth.FraudScreen': {
      container: {
        backgroundColor,
        justifyContent: 'space-around',
        flexGrow: 1,
        marginHorizontal: 15,
        marginVertical: 60,
      },
      title: { ...text, ...headline(text), color: featuredColor, marginBottom: 15 },
      description: { lineHeight: times(text.fontSize, 1.4), marginBottom: 20 },
      buttonText: { color: button.text.color, paddingHorizontal: 36, margin: 0 },
    },
  };
}

/**
 * Covers the screens on which a country or language is picked. The header title uses the
 * navigation bar's font and colour instead of the page's.
 */
function getChoices({
  text,
  backgroundColor,
  featuredColor,
  lineColor,
  navBar,
  mediumGutter,
}: SheetValues): Style {
  // Each country draws only its lower edge, and the first adds an upper one. That closes the list
  // at both ends with a single line between neighbours, where upper and lower edges on every row
  // would double it. borderColor applies to both edges.
  const line = { borderColor: lineColor, borderBottomWidth: HAIRLINE };
  // The check mark has equal font size, width and height, so the three belong together when it is
  // resized. While no country is chosen, the text is the normal text colour at half strength, like
  // a placeholder.
  return {
    'marivo.auth.SetupScreen': {
      headerTitle: { ...navBar.text, ...face(navBar.text) },
      container: {
        backgroundColor,
        flexGrow: 1,
        justifyContent: 'space-between',
        paddingHorizontal: mediumGutter,
        paddingVertical: 25,
      },
      countries: { marginVertical: 25 },
      country: { ...line, paddingVertical: 15 },
      firstCountry: { ...line, borderTopWidth: HAIRLINE, paddingVertical: 15 },
      flag: { fontSize: 24, lineHeight: 30, marginRight: 12 },
      name: { fontSize: times(text.fontSize, 1.1) },
      checked: { color: featuredColor, fontSize: 18, width: 18, height: 18 },
    },
    'marivo.auth.SelectLanguageScreen': {
      container: {
        flexDirection: 'row',
        alignItems: 'center',
        padding: 15,
        borderBottomWidth: 1,
        borderBottomColor: navBar.borderColor,
      },
      icon: { color: text.color, height: 18, marginRight: 6 },
      text: {},
    },
    'marivo.auth.CountryPicker': {
      countryPickerStyle: include('countryPickerStyle'),
      button: {
        flexDirection: 'row',
        backgroundColor,
        borderBottomWidth: HAIRLINE,
        borderBottomColor: lineColor,
      },
      'trellik.ui.Text': { ...text, lineHeight: lineHeight(text), paddingVertical: 10 },
      notSelectedTextStyle: { color: faded(text.color, 0.5) },
    },
  };
}

/**
 * Slides have variables of their own for ground and texts, independent of the page colours. Only
 * ProfileImage uses the values passed in.
 */
function getOnboarding({ backgroundColor, featuredColor }: SheetValues): Style {
  // A theme may leave out any of these three groups. The empty object then lets the property reads
  // and spreads below go on with undefined values instead of throwing.
  const onboardingText = resolveVariable('onboardingText') ?? {};
  const title = resolveVariable('onboardingTitle') ?? {};
  const subtitle = resolveVariable('onboardingSubtitle') ?? {};
  // Title and subtitle take over their whole variable group, and the computed face and line height
  // follow the spread so that they win. The plain text takes just colour and size from its group
  // and passes no weight to face, so a further property in onboardingText has no effect until it
  // is named here.
  return {
    'marivo.auth.OnboardingSlide': {
      backgroundColor: resolveVariable('onboardingBackgroundColor'),
      image: { flex: 1, resizeMode: 'contain', width: '70%' },
      mainContent: { flex: 1, justifyContent: 'flex-end', alignItems: 'center' },
      onboardingText: {
        color: onboardingText.color,
        fontSize: onboardingText.fontSize,
        ...face(onboardingText),
        textAlign: 'center',
        padding: 5,
        lineHeight: lineHeight(onboardingText),
      },
      onboardingTitle: {
        ...title,
        ...face(title, title.fontWeight),
        lineHeight: lineHeight(title),
        textAlign: 'center',
      },
      onboardingSubTitle: {
        ...subtitle,
        ...face(subtitle, subtitle.fontWeight),
        lineHeight: lineHeight(subtitle),
        textAlign: 'center',
      },
      textSpacing: { marginBottom: 75, paddingHorizontal: 20 },
      titleSpacing: { marginTop: 30, marginBottom: 15, paddingHorizontal: 20 },
    },
    'marivo.auth.ProfileImage': {
      editIcon: { color: featuredColor },
      featuredColor,
      overlayColor: backgroundColor,
    },
  };
}
