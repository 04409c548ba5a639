/*
 * Builds the style entries for CMS lists, pages, the news feed and the web view. getContentStyles
 * spreads the results of two builders and adds one fixed entry, all in one flat record keyed by
 * component name. Colours and gutters come from the values passed in, apart from a few fixed greys
 * and the darkened ground of the page list.
 */
import { include, times } from '~/extensions/marivo.core-ui/app/styles/helpers';
import { adaptColor } from '~/extensions/trellik.theme/app/services/adaptColor';
import type { Style } from '~/platform/kit';
import type { SheetValues } from './values';

/** Pages, news and what else the client publishes. */
export const getContentStyles = (values: SheetValues): Style => ({
  ...getPages(values),
  ...getNews(values),
  'trellik.web-view.WebViewWithShareScreen': { container: { flex: 1 }, pdfStyle: { flex: 1 } },
});

function getPages(values: SheetValues): Style {
  const { text, backgroundColor, paperColor, mediumGutter, button } = values;
  // The radius of 35 is half the picture's 70 and makes it a circle, so both have to change
  // together. The check before adaptColor passes a missing background on as it is, so that
  // adaptColor gets a colour to work on.
  return {
    'marivo.cms.GenericListScreen': {
      refreshControl: include('refreshControl'),
      text: { color: text.color },
      contrastColor: backgroundColor,
      row: { columnGap: mediumGutter, padding: mediumGutter, backgroundColor: paperColor },
      picture: { width: 70, height: 70, borderRadius: 35 },
      noPicture: { backgroundColor: '#D9D9D9', 'trellik.ui.Icon': { color: '#767676' } },
      lines: { rowGap: 4 },
      link: { textDecorationLine: 'underline' },
      pdf: { justifyContent: 'flex-start', marginTop: 4 },
      filter: { container: { marginHorizontal: mediumGutter } },
      pdfButton: { width: 'auto', paddingHorizontal: mediumGutter },
      pdfIconColor: button.text.color,
    },
    'marivo.cms.CmsEditScreen': {
      removeButton: {
        view: { marginBottom: mediumGutter },
        button: { borderColor: button.borderColor, backgroundColor: 'transparent' },
        text: { color: text.color },
      },
    },
    'marivo.page.PageScreen': {
      pdf: { flex: 1 },
      progress: { width: '60%' },
      html: { p: { marginBottom: 0 }, img: { resizeMode: 'contain' } },
    },
    'marivo.page.PagesListScreen': {
      emptyState: { marginTop: 30 },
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
      // The featured colour can hardly be read on the darkened ground.
      title: { color: text.color },
      subtitle: { marginTop: 5, color: text.color, fontSize: times(text.fontSize, 0.8) },
    },
  };
}

/**
 * The list gives its picture a height of three quarters of the window's width: a width of 400
 * makes it 300 high, a shape of 4:3 when it fills the width.
 */
function getNews(values: SheetValues): Style {
  const { featuredColor, smallGutter, mediumGutter, paperColor, windowWidth } = values;
  // Author row and profile picture are shared by post list, post detail and comments, so a change
  // here reaches all three. The radius of 12.5 is half of 25 and keeps the picture round.
  const author = { columnGap: smallGutter };
  const profilePicture = { width: 25, height: 25, borderRadius: 12.5, marginTop: 2 };
  // Holds what both kinds of dot have in common; each adds its size and colours. The radius of 7
  // covers half of either size, 4.5 for the dot of 9 and 6.5 for the active one of 13, so both are
  // circles. Above a size of 14 they would turn into rounded squares.
  const dot = { marginHorizontal: 7, borderRadius: 7, boxShadow: 'none' };
  return {
    'marivo.fbnewsfeed.PageHeader': { picture: { borderRadius: 4 } },
    'marivo.fbnewsfeed.ListPostView': {
      featuredColor,
      post: { marginTop: mediumGutter, backgroundColor: paperColor },
      texts: { rowGap: smallGutter },
      picture: { height: 0.75 * windowWidth },
      author,
      profilePicture,
    },
    'marivo.fbnewsfeed.PostDetailScreen': {
      featuredColor,
      author,
      profilePicture,
      dots: { bottom: 35, alignItems: 'center' },
      dot: {
        ...dot,
        width: 9,
        height: 9,
        borderWidth: 1.5,
        borderColor: featuredColor,
        backgroundColor: 'transparent',
      },
      activeDot: { ...dot, width: 13, height: 13, backgroundColor: featuredColor },
    },
    'marivo.fbnewsfeed.ListCommentView': {
      author,
      profilePicture,
      name: { flexShrink: 1, marginRight: smallGutter },
    },
  };
}
