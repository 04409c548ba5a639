/*
 * Computes the styles of the reward cards from theme values. Values that several cards share, such
 * as the chip, the progress bar and the picture's corners, are worked out once and then placed in
 * each card's entry. The keys inside an entry are the names that the card components read from
 * their `style`, so renaming one here means renaming it there.
 */
import { os } from '~/platform/device/system';
import { calculateLineHeight, type Style } from '~/platform/kit';
import { ext } from '../const';
import type { Resolve } from './controls';

/**
 * Without a font size there is nothing to calculate from; the result stays undefined and the
 * caller decides what that means.
 */
const getLineHeight = ({ fontSize }: { fontSize?: number }) =>
  fontSize === undefined ? undefined : calculateLineHeight(fontSize);

/** Reward cards in three sizes, and the plain card that they share. */
export function getCardStyles(resolve: Resolve): Style {
  // A theme without a roundness gets square corners.
  const roundness: number = resolve('roundness') ?? 0;
  // The empty fallbacks allow the font size to be read and the texts to be spread when the theme
  // lacks them.
  const cardTitle = resolve('cardTitle') ?? {};
  const cardSubTitle = resolve('cardSubTitle') ?? {};
  const chipText = resolve('chipText') ?? {};

  // The picture is a little less round than the card around it. The maximum keeps the result from
  // going negative: a roundness of 10 gives 8, while 0, 1 and 2 all give 0.
  const borderRadius = Math.max(2, roundness) - 2;
  // The grid card spreads this into a chip of its own to add a margin on top, so a change here
  // reaches both cards that have chips.
  const chip = {
    justifyContent: 'center',
    alignItems: 'center',
    minWidth: 30,
    backgroundColor: resolve('chipColor'),
    borderRadius: 20,
    paddingHorizontal: 8,
  };
  // Not a style but props: the cards spread it into the progress bar, next to the progress itself.
  const progressBar = {
    width: null,
    height: 8,
    color: resolve('completeProgressBarColor'),
    unfilledColor: 'lightgrey',
    borderRadius: roundness,
    borderWidth: 0,
  };

  // Some sizes depend on each other. In the row card, a picture of 86 with a padding of 8 above
  // and below makes the minimum height of 102. The grid card's title reserves two lines, matching
  // the two that the card allows, so that short and long titles take the same room; without a font
  // size it reserves none. In the row card's subtitle the calculated line height comes before the
  // theme's text, so a line height set by the theme wins.
  return {
    [ext('BaseCard')]: {
      minHeight: 100,
      borderRadius: roundness,
      backgroundColor: resolve('surface'),
      // Android draws the corners of a fully opaque card with a shadow square.
      opacity: os() === 'android' ? 0.99 : 1,
    },
    [ext('RewardLargeCard')]: {
      cardStyle: { flex: 1, marginVertical: 8, marginHorizontal: 16 },
      imageStyle: { height: 219, width: '100%', borderRadius },
      imageContainer: { margin: 8, marginBottom: 16 },
      horizontalContainer: {
        flexDirection: 'row',
        justifyContent: 'space-between',
        paddingHorizontal: 12,
        marginBottom: 16,
      },
      progressBar,
      progressBarContainer: { height: 20, paddingHorizontal: 12, paddingBottom: 14 },
      titleStyles: {
        container: { paddingHorizontal: 12, paddingBottom: 16 },
        text: { ...cardTitle },
      },
      subtitleStyles: { container: { flex: 1 }, text: { ...cardSubTitle } },
      chipStyles: { container: chip, text: { ...chipText } },
    },
    [ext('RewardCard')]: {
      cardStyle: { flexDirection: 'row', minHeight: 102, marginVertical: 8, marginHorizontal: 16 },
      imageStyle: { height: 86, width: 86, borderRadius },
      imageContainer: { padding: 8, paddingRight: 10 },
      verticalContainer: { justifyContent: 'space-evenly', flex: 1, padding: 8, paddingLeft: 0 },
      progressBar,
      progressBarContainer: { paddingTop: 14 },
      titleStyles: { text: { ...cardTitle }, container: { flex: 1 } },
      subtitleStyles: {
        text: { lineHeight: getLineHeight(cardSubTitle), ...cardSubTitle },
        container: { paddingTop: 0, flex: 1 },
      },
    },
    [ext('RewardGridItemCard')]: {
      cardStyle: { flex: 1 },
      imageStyle: { height: 150, width: '100%', borderRadius },
      imageContainer: { margin: 8, marginBottom: 0 },
      horizontalContainer: { alignItems: 'flex-start', paddingHorizontal: 12, paddingBottom: 16 },
      progressBar,
      progressBarContainer: { height: 20, paddingHorizontal: 12 },
      titleStyles: {
        container: {
          minHeight: 2 * (getLineHeight(cardTitle) ?? 0),
          justifyContent: 'center',
          margin: 12,
          marginVertical: 8,
        },
        text: { ...cardTitle },
      },
      subtitleStyles: {
        text: { ...cardSubTitle },
        container: { flex: 1, alignSelf: 'stretch' },
      },
      validUntilStyles: {
        text: { ...cardSubTitle },
        container: {
          paddingHorizontal: 12,
          paddingBottom: 12,
          minHeight: getLineHeight(cardSubTitle),
        },
      },
      chipStyles: { container: { ...chip, marginTop: 8 }, text: { ...chipText, fontSize: 12 } },
    },
  };
}
