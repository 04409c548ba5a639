import { adaptColor } from '~/extensions/trellik.theme/app/adaptColor';
import type { Style } from '~/platform/kit';
import { face, faded, include, times } from './helpers';
import { joinedField } from './loyaltyDashboard';
import type { SheetValues } from './values';

/** Forms, polls, pages and what the client publishes. */
export const getContentStyles = (values: SheetValues): Style => ({
  'marivo.form-builder.FormScreen': { textInputStyle: include('textInput') },
  'marivo.form-builder.FileInput': { deleteIcon: { color: values.text.color } },
  ...getPolls(values),
  'marivo.poll.PollQuestionScreen': getPollQuestion(values),
  ...getPages(values),
  'trellik.web-view.WebViewWithShareScreen': { container: { flex: 1 }, pdfStyle: { flex: 1 } },
});

const getPolls = ({ heading, subtitle, button }: SheetValues): Style => ({
  'marivo.poll.PollDetailScreen': {
    underlineStyle: { borderBottomWidth: 2, borderBottomColor: subtitle.color },
    title: heading,
    validDatesTextColor: button.backgroundColor,
  },
  'marivo.poll.PollResultScreen': {
    progressBarColor: button.backgroundColor,
    rankStyle: { color: button.text.color, maxWidth: 40 },
  },
});

function getPollQuestion({ text, featuredColor, navBar, button, modal }: SheetValues): Style {
  const { field, fieldButton } = joinedField(button, 10, 7);
  const border = { borderWidth: 1, borderColor: button.backgroundColor };
  return {
    textInputTextColor: text.color,
    searchTextInputStyle: { color: text.color, ...field },
    redeemCouponButtonStyle: fieldButton,
    navBarTextStyle: navBar.text,
    radioButtonColor: featuredColor,
    radioButtonLabelStyle: text,
    radioButtonSize: text.fontSize,
    requiredOrOptionalText: { fontSize: 12, ...face(text, '700') },
    checkBox: {
      checkBoxColor: modal.highlightColor,
      checkBoxStyle: { marginTop: -15, marginBottom: -5 },
    },
    textContainerStyle: { ...border, marginHorizontal: 15 },
    textInputStyle: {
      style: {
        color: text.color,
        textAlignVertical: 'top',
        height: '100%',
        ...border,
        padding: 15,
      },
      placeholderTextColor: faded(text.color, 0.5),
      selectionColor: text.color,
      underlineColorAndroid: 'transparent',
    },
    showDescriptionButtonText: { textAlign: 'right' },
  };
}

function getPages(values: SheetValues): Style {
  const { text, backgroundColor, featuredColor, mediumGutter, button } = values;
  return {
    'marivo.cms.GenericListScreen': {
      refreshControl: include('refreshControl'),
      text: { color: text.color },
    },
    'marivo.cms.CmsEditScreen': {
      removeButton: {
        button: { borderColor: button.borderColor, backgroundColor: 'transparent' },
        text: { color: text.color },
      },
    },
    'marivo.page.PagesListScreen': {
      refreshControl: include('refreshControl'),
      itemContainer: {
        flexDirection: 'row',
        alignItems: 'center',
        flex: 1,
        borderRadius: 6,
        overflow: 'hidden',
        backgroundColor: backgroundColor && adaptColor(-0.45, backgroundColor),
        marginHorizontal: mediumGutter,
        marginTop: mediumGutter,
        padding: mediumGutter,
      },
      title: { color: featuredColor },
      subtitle: { marginTop: 5, color: text.color, fontSize: times(text.fontSize, 0.8) },
    },
    'marivo.fbnewsfeed.ListPostView': { featuredColor },
    'marivo.fbnewsfeed.PostDetailScreen': { featuredColor },
  };
}
