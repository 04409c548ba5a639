/*
 * Turns theme variables into the styles of the HTML view, the banner swiper, the card section and
 * the intro slider. The exported function collects one entry per component, keyed by its full
 * extension name, and the private functions below build the larger ones. Variables are read at
 * call time, so the theme must be set before the call. The size helper accepts both shapes of a
 * length: { fontSize: 2 } gives 2 and a plain 150 gives 150, and 0 is kept since it falls back on
 * null or undefined alone.
 */
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import { type Font, include } from '~/extensions/marivo.core-ui/app/styles/helpers';
import { calculateLineHeight, resolveVariable, type Style } from '~/platform/kit';
import { ext } from '../const';

/** The HTML view, banners, card sections and the intro slides. */
export const getContentStyles = (): Style => ({
  [ext('PelnaHtml')]: {
    baseFontStyle: include('htmlBaseFontStyle'),
    container: { padding: resolveVariable('mediumGutter') },
    lightboxImage: include('lightboxImage'),
    tags: include('htmlTags'),
    spinnerPlaceholder: { backgroundColor: resolveVariable('backgroundColor') },
  },
  [ext('BannerSwiper')]: getBannerSwiper(),
  [ext('PelnaCardSection')]: getCardSection(),
  [ext('PelnaIntroSlider')]: getIntroSlider(),
});

/** A length that a theme gives as a plain number or as the size of a font. */
const size = (name: string): number | undefined =>
  resolveVariable(`${name}.fontSize`) ?? resolveVariable(name);

/**
 * The dots measure 8 by 8 with a radius of 4, half of that, which makes them circles. The active
 * style brings just its colour and relies on dotStyle for the shape.
 */
const getBannerSwiper = (): Style => ({
  dotStyle: { backgroundColor: '#979797', width: 8, height: 8, borderRadius: 4, margin: 3 },
  activeDotStyle: { backgroundColor: resolveVariable('featuredColor') },
  shadow: {
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.25,
    shadowRadius: 4,
  },
  swiperContainer: {
    marginBottom: 20,
    backgroundColor: resolveVariable('backgroundColor'),
    borderRadius: 15,
    overflow: 'hidden',
  },
  paginationStyle: { bottom: 10 },
});

function getCardSection(): Style {
  // The empty fallback lets the fields below be read as undefined when the theme lacks the font.
  const title: Font = resolveVariable('cardSectionTitle') ?? {};
  const description: Font = resolveVariable('cardSectionDescription') ?? {};
  const action: Font = resolveVariable('cardSectionAction') ?? {};
  // Line height that fits a font's size. Without a size the calculation is skipped, and the key is
  // still there as undefined, so it also overrides a lineHeight that the font brought along.
  const leading = ({ fontSize }: Font) => ({
    lineHeight: fontSize === undefined ? undefined : calculateLineHeight(fontSize),
  });
  // The fonts are spread first so that the layout values and the computed line height win over
  // keys of the same name in the theme.
  return {
    iconStyle: { color: title.color, height: 20 },
    titleStyle: { ...title, flexWrap: 'wrap', marginLeft: 10, ...leading(title) },
    descriptionStyle: { ...description, ...leading(description), marginHorizontal: 16 },
    actionStyle: {
      ...action,
      flexWrap: 'wrap',
      alignSelf: 'center',
      letterSpacing: 1,
      ...leading(action),
    },
    underlineStyle: { borderBottomWidth: 2, borderBottomColor: action.color, alignSelf: 'center' },
    cardSectionViewStyle: {
      height: size('cardSectionHeight'),
      borderRadius: size('cardSectionBorderRadius'),
      borderWidth: size('cardSectionBorderWidth'),
      marginHorizontal: 24,
      marginBottom: 20,
      backgroundColor: resolveVariable('cardSectionBackgroundColor'),
      borderColor: resolveVariable('cardSectionBorderColor'),
      position: 'relative',
    },
  };
}

/**
 * Dots, button and texts of the intro slides. The two fonts pass through getOnboardingFont first,
 * so a text that still has the default family looks like the slides.
 */
function getIntroSlider(): Style {
  const backText = getOnboardingFont('onboardingBackText');
  const buttonText = getOnboardingFont('onboardingButtonText');
  // Compared below as exact text, upper case included: "#FFFFFF" gives way to the slides'
  // background, whereas "#ffffff" is kept as a chosen colour.
  const buttonColor = resolveVariable('onboardingButtonBackgroundColor');
  // For both texts getFontStyles comes after the font, so its result replaces the raw family and
  // weight. The back text sets its vertical padding last, and the theme cannot change it.
  return {
    activeDotStyle: { backgroundColor: resolveVariable('onboardingActiveDotColor') },
    dotStyle: { backgroundColor: resolveVariable('onboardingDotColor') },
    onboardingButton: {
      // White is what a theme holds that never chose a colour.
      backgroundColor:
        buttonColor === '#FFFFFF' ? resolveVariable('onboardingBackgroundColor') : buttonColor,
      borderRadius:
        resolveVariable('buttonBaseBorderRadius') ??
        resolveVariable('primaryButtonBorderRadius.fontSize'),
      height: size('onboardingButtonHeight'),
      alignItems: 'center',
      justifyContent: 'center',
    },
    onboardingButtonText: {
      paddingHorizontal: 26,
      ...buttonText,
      ...getFontStyles(buttonText.fontFamily, buttonText.fontWeight),
    },
    onboardingBackText: {
      ...backText,
      ...getFontStyles(backText.fontFamily, backText.fontWeight),
      paddingTop: 15,
      paddingBottom: 15,
    },
  };
}

/** A font that was never chosen carries the platform's default family: the slides' own stands in. */
function getOnboardingFont(name: string): Font {
  // A variable that the theme lacks gives an empty font, which has no family and therefore does
  // not switch to the slides' font.
  const own: Font = resolveVariable(name) ?? {};
  // Swaps the whole font and not just the family: a back text in Rubik-Regular at 12 beside slides
  // in Lato at 20 becomes Lato at 20.
  return own.fontFamily === 'Rubik-Regular' ? (resolveVariable('onboardingText') ?? {}) : own;
}
