/*
 * Builds the styles for the poll list, the poll details, the question form and the result view.
 * getPolls returns whole entries that are spread in, while getQuestion and getResults return the
 * content of one entry each and get their key in getPollStyles. Many accents come from the
 * button's values, so polls follow the look of the app's buttons.
 */
import { face, faded } from '~/extensions/marivo.core-ui/app/styles/helpers';
import type { Style } from '~/platform/kit';
import { joinedField } from './loyaltyDashboard';
import type { SheetValues } from './values';

export const getPollStyles = (values: SheetValues): Style => ({
  ...getPolls(values),
  'marivo.poll.PollQuestionScreen': getQuestion(values),
  'marivo.poll.PollResultScreen': getResults(values),
});

const getPolls = (values: SheetValues): Style => ({
  'marivo.poll.PollListScreen': { retryButton: { borderRadius: 0 } },
  'marivo.poll.PollRow': {
    picture: { borderRadius: 8 },
    invitation: { color: values.featuredColor },
  },
  'marivo.poll.PollDetailScreen': {
    head: { rowGap: values.mediumGutter },
    underlineStyle: { borderBottomWidth: 2, borderBottomColor: values.subtitle.color },
    title: values.heading,
  },
});

function getQuestion(values: SheetValues): Style {
  const { text, featuredColor, paperColor, smallGutter, mediumGutter, button, modal } = values;
  // The search field and the coupon button come as a pair from one call, so their styles fit each
  // other. Take both from the same result.
  const { field, fieldButton } = joinedField(button, 10, 7);
  const { borderRadius, borderWidth } = button;
  // The colour follows the button but the thickness is fixed at 1, whatever button.borderWidth
  // says. singleControl below uses the button's own width and radius instead.
  const border = { borderWidth: 1, borderColor: button.backgroundColor };
  // The check box margins of -15 and -5 take 20 off the height it claims and, being uneven, put
  // its middle 5 above that of its slot. The label's bottom margin of 10 lifts the centred label
  // by half of that, also 5, so the two line up. Changing one of these numbers means changing the
  // other.
  return {
    content: { flexGrow: 1 },
    textInputTextColor: text.color,
    searchTextInputStyle: { color: text.color, ...field },
    redeemCouponButtonStyle: fieldButton,
    // One of the two without the other.
    singleControl: {
      flex: 1,
      borderLeftWidth: borderWidth,
      borderTopLeftRadius: borderRadius,
      borderTopRightRadius: borderRadius,
      borderBottomLeftRadius: borderRadius,
      borderBottomRightRadius: borderRadius,
    },
    answers: {
      marginHorizontal: mediumGutter,
      paddingHorizontal: mediumGutter,
      paddingVertical: smallGutter,
      borderRadius: 12,
      backgroundColor: paperColor,
    },
    radioButtonColor: featuredColor,
    radioButtonLabelStyle: text,
    radioButtonSize: text.fontSize,
    requiredOrOptionalText: { fontSize: 12, ...face(text, '700') },
    checkBox: {
      checkBoxColor: modal.highlightColor,
      checkBoxStyle: { marginTop: -15, marginBottom: -5 },
    },
    // The box brings a wide margin that can be pressed; its middle lies 5 above that of the row.
    checkBoxRow: { marginLeft: -15, paddingTop: smallGutter },
    checkBoxLabel: { flex: 1, alignSelf: 'center', marginBottom: 10 },
    textContainerStyle: { flex: 1, minHeight: 160, ...border, marginHorizontal: 15 },
    textInputStyle: {
      style: {
        color: text.color,
        textAlignVertical: 'top',
        height: '100%',
        ...border,
        paddingHorizontal: 15,
        paddingVertical: 15,
      },
      placeholderTextColor: faded(text.color, 0.5),
      selectionColor: text.color,
      underlineColorAndroid: 'transparent',
    },
    showDescriptionButtonText: { textAlign: 'right' },
  };
}

/**
 * The rank is a circle, with a radius of 16 on a side of 32, and pairs the button's text colour
 * with its background so the number stays as readable as a button label. Votes do not shrink, so a
 * long answer wraps instead of squeezing them, and the row can grow because 70 is only its minimum
 * height.
 */
const getResults = ({ button, smallGutter, mediumGutter }: SheetValues): Style => ({
  progressBarColor: button.backgroundColor,
  row: { minHeight: 70, paddingVertical: smallGutter, columnGap: mediumGutter },
  rank: { width: 32, height: 32, borderRadius: 16, backgroundColor: button.backgroundColor },
  rankStyle: { color: button.text.color, maxWidth: 40 },
  answer: { flex: 1, rowGap: 6 },
  // Words that are longer than the line break.
  answerText: { flexShrink: 1, minWidth: 0, marginRight: smallGutter },
  votes: { flexShrink: 0 },
});
