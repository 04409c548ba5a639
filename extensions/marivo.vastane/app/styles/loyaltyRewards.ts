/*
 * Turns the app's shared values into style entries for loyalty screens, from reward lists and
 * detail pages to redemption and promo codes. getLoyaltyRewardsStyles passes the same values to
 * six builders, each of which returns complete entries keyed by component name, and spreads the
 * results into one flat object. No two builders share a key here, so their order has no effect,
 * but the spread is shallow: a repeated key would replace the whole earlier entry instead of
 * merging with it. Colours, fonts and gutters come from the values, while named variables and
 * includes are looked up during the call.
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
import { isLight, resolveFontFamily, resolveVariable, type Style } from '~/platform/kit';
import type { SheetValues } from './values';

/** Rewards, sweepstakes and the screens that redeem them. */
export const getLoyaltyRewardsStyles = (values: SheetValues): Style => ({
  ...getLists(values),
  ...getDetails(values),
  ...getCards(values),
  ...getActivateButtons(values),
  ...getRedemption(values),
  ...getCodes(values),
});

/**
 * Holds the iOS shadow settings that the sweepstake and slider cards share. Android draws its
 * shadow from elevation, which each card adds itself because the depths differ: 3 for a
 * sweepstake, 2 for a slider item.
 */
const cardShadow = {
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.22,
  shadowRadius: 2.22,
};

/**
 * Each call to resolveVariable runs when the sheet is built, so the three progress bar colours
 * must be resolvable by then. In awardsRedeemTextStyle the order counts: text comes first, so that
 * the 700 face and the computed line height replace its own values.
 */
function getLists({ text, backgroundColor, featuredColor }: SheetValues): Style {
  // A radius of half the 8 point side makes a circle, and with a margin of 3 on both sides a dot
  // takes up 14 points. Both dot styles spread this base and differ in colour alone, so the row
  // does not shift when the active dot changes.
  const dot = { width: 8, height: 8, borderRadius: 4, margin: 3 };
  return {
    'marivo.loyalty.ListBountiesView': {
      awardsRedeemTextStyle: { ...text, ...face(text, '700'), lineHeight: lineHeight(text) },
      underlineStyle: { borderBottomWidth: 2, borderBottomColor: text.color },
      featuredColor,
      completeProgressBarColor: resolveVariable('completeProgressBarColor'),
      incompleteProgressBarColor: resolveVariable('incompleteProgressBarColor'),
      halfcompleteProgressBarColor: resolveVariable('halfcompleteProgressBarColor'),
      progressBarBorderColor: backgroundColor,
    },
    'marivo.loyalty.BountyImageSwiper': {
      dotStyle: { ...dot, backgroundColor: 'rgba(0,0,0,.2)' },
      activeDotStyle: { ...dot, backgroundColor: featuredColor },
    },
  };
}

/**
 * Both screens receive the title object of the values itself, not a copy, so changing it in place
 * would show in both. Spread it first if one screen ever needs a title of its own.
 */
const getDetails = ({
  text,
  title,
  subtitle,
  lineColor,
  fulfilledIconColor,
}: SheetValues): Style => ({
  'marivo.loyalty.BountyDetailsScreen': {
    fullfilledRequirementIconStyle: { color: fulfilledIconColor },
    locationPinIconColor: subtitle.color,
    subtitleStyle: { flex: 1, marginRight: 15 },
    underlineStyle: { borderBottomWidth: 2, borderBottomColor: text.color },
    title,
    stickyFooter: {
      borderTopWidth: HAIRLINE,
      borderTopColor: lineColor,
      alignItems: 'center',
      paddingVertical: 16,
    },
  },
  'marivo.loyalty.ContestDetailScreen': { title },
});

/**
 * In the slider title, font size and line height both start from text.fontSize, with factors 1.2
 * and 1.3, so the line stays slightly taller than the enlarged letters. The font family is
 * resolved for weight 700 only when one is set; otherwise the empty value passes through and
 * resolveFontFamily is not called.
 */
function getCards(values: SheetValues): Style {
  const { text, title, backgroundColor, paperColor, featuredColor, mediumGutter } = values;
  // The preview image takes half the window less two gutters: with a window of 375 and a gutter of
  // 15 that is 187.5 - 30 = 157.5. An undefined gutter counts as 0 in this sum, since the width
  // would otherwise become NaN, whereas padding and gap take the gutter as it is.
  return {
    'marivo.loyalty.SweepstakeComponent': {
      wrapper: {
        backgroundColor: paperColor,
        borderRadius: 8,
        marginBottom: 20,
        paddingBottom: 20,
        ...cardShadow,
        elevation: 3,
      },
      imageContainer: {
        borderTopLeftRadius: 15,
        borderTopRightRadius: 15,
        width: '100%',
        overflow: 'hidden',
      },
      textContainer: { paddingHorizontal: 28, marginTop: 20, alignItems: 'center' },
      name: face(title, title.fontWeight),
      description: { marginTop: 10, textAlign: 'center' },
      expirationDate: {
        fontSize: times(text.fontSize, 0.9),
        color: faded(text.color, 0.7),
        marginTop: 10,
      },
      buttonWrapper: { marginTop: 16 },
    },
    'marivo.loyalty.RewardsSlider': {
      sliderContainer: { backgroundColor, paddingVertical: 25 },
      title: {
        fontSize: times(text.fontSize, 1.2),
        lineHeight: times(text.fontSize, 1.3),
        fontFamily: text.fontFamily && resolveFontFamily(text.fontFamily, '700'),
        fontWeight: '700',
        marginHorizontal: mediumGutter,
        marginBottom: 10,
      },
      itemContainer: {
        alignSelf: 'stretch',
        flex: 1,
        backgroundColor,
        borderRadius: 8,
        marginHorizontal: 7.5,
        padding: 10,
        ...cardShadow,
        elevation: 2,
      },
      itemName: { marginVertical: 8 },
    },
    'marivo.loyalty.FavouriteReward': {
      container: { padding: mediumGutter, gap: mediumGutter },
      previewImage: {
        marginBottom: 12,
        width: values.windowWidth / 2 - 2 * (mediumGutter ?? 0),
      },
      image: { width: 46, height: 46, marginBottom: 12, tintColor: featuredColor },
    },
  };
}

/**
 * The specific paddingTop of 0 beats the general padding of 12, so the plain button keeps its
 * space at the sides and below but none above. In the small button, the height of 35 includes the
 * vertical padding of 4 twice, which leaves 27 for the label; a larger label font has to fit in
 * that.
 */
const getActivateButtons = ({ text }: SheetValues): Style => ({
  'marivo.loyalty.ActivateRewardButton': {
    container: { padding: 12, paddingTop: 0 },
    button: { height: 36 },
  },
  'marivo.loyalty.ActivateRewardButtonDetailScreen': { button: { width: '80%' } },
  'marivo.loyalty.SmallActivateRewardButton': {
    // Beside a title, which needs the room.
    wrapper: { flexGrow: 0, justifyContent: 'center' },
    // The longer word of the two would run over the card's edge.
    container: { width: 'auto', minWidth: 80, padding: 0, marginLeft: 8 },
    button: { width: 'auto', flex: 0, paddingHorizontal: 8, paddingVertical: 4, height: 35 },
    text: { fontSize: times(text.fontSize, 0.8) },
  },
});

function getRedemption(values: SheetValues): Style {
  const { text, title, backgroundColor, featuredColor, lineColor } = values;
  // One outline for the quantity picker, the shop picker and the selected variation, so that these
  // controls look alike. Each of them spreads it and adds its own spacing.
  const frame = { borderWidth: HAIRLINE, borderColor: lineColor, borderRadius: 4 };
  // The in-shop and shipping screens both get this same object, so an edit here changes the
  // variation picker on both.
  const variationButton = {
    wrapper: { width: '100%', marginTop: 12, paddingHorizontal: 15 },
    selectedOption: {
      ...frame,
      paddingLeft: 15,
      paddingRight: 13,
      paddingVertical: 8.5,
      justifyContent: 'space-between',
      width: '100%',
      'trellik.ui.Text': { letterSpacing: 0 },
    },
  };
  // The quantity has a minimum width of 30 and centred text, so the buttons beside it stay in
  // place when the number goes from one digit to two. The shipping title is spread into a new
  // object before it is centred, which keeps the centring out of the shared title that other
  // entries use.
  return {
    'marivo.loyalty.QuantityPicker': {
      container: { flexDirection: 'row', alignItems: 'center', ...frame, marginHorizontal: 15 },
      button: { paddingHorizontal: 15, paddingVertical: 8 },
      decreaseIcon: { color: text.color },
      increaseIcon: { color: featuredColor },
      text: {
        fontSize: times(text.fontSize, 1.3),
        marginHorizontal: 4,
        minWidth: 30,
        textAlign: 'center',
      },
    },
    'marivo.loyalty.RedeemInShopBountyScreen': {
      variationButton,
      redeemButton: { marginVertical: 16 },
      shopPicker: { ...frame, marginHorizontal: 15 },
    },
    'marivo.loyalty.RedeemShippingRewardScreen': {
      container: { backgroundColor, flexGrow: 1 },
      headerContainer: { alignItems: 'center', paddingBottom: 25 },
      image: { height: 170 },
      imageContainer: { borderRadius: 12, overflow: 'hidden', marginTop: 20, marginBottom: 20 },
      price: { marginTop: 24 },
      button: { marginVertical: 16 },
      title: { ...title, textAlign: 'center', paddingHorizontal: 15 },
      divider: { borderWidth: HAIRLINE, borderColor: lineColor, margin: 15 },
      baseBox: {
        flexDirection: 'row',
        justifyContent: 'space-between',
        alignItems: 'center',
        paddingHorizontal: 15,
      },
      baseBoxTitle: { fontSize: plus(text.fontSize, 1), marginBottom: 5 },
      addressChangeText: {
        color: featuredColor,
        textDecorationLine: 'underline',
        paddingVertical: 10,
      },
      variationButton,
      textInputStyle: { ...include('textInput'), style: { paddingLeft: 0 } },
    },
  };
}

function getCodes(values: SheetValues): Style {
  const { text, caption, backgroundColor, featuredColor, mediumGutter, windowWidth } = values;
  // The stamp image fills the window less a gutter on either side: 375 - 2 * 15 = 345. Without a
  // gutter the sum uses 0 and the image is as wide as the window, while baseGutter stays
  // undefined.
  return {
    'marivo.loyalty.PromoCodeListScreen': {
      tabBackgroundColor: backgroundColor,
      tabActiveColor: featuredColor,
      fontSize: text.fontSize,
      // On a light ground the grey can't be read.
      inactiveColor: isLight(backgroundColor) ? caption.color : '#979797',
    },
    'marivo.loyalty.StampPassDetailsScreen': {
      baseGutter: mediumGutter,
      stampImage: { width: windowWidth - 2 * (mediumGutter ?? 0) },
      refreshControl: include('refreshControl'),
    },
  };
}
