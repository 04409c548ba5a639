import { adaptColor } from '~/extensions/trellik.theme/app/adaptColor';
import type { Style } from '~/platform/kit';
import { include, times } from './helpers';
import type { SheetValues } from './values';

/** Forms, pages and what the client publishes. */
export const getContentStyles = (values: SheetValues): Style => ({
  'marivo.form-builder.FormScreen': { textInputStyle: include('textInput') },
  'marivo.form-builder.FileInput': { deleteIcon: { color: values.text.color } },
  ...getPages(values),
  'trellik.web-view.WebViewWithShareScreen': { container: { flex: 1 }, pdfStyle: { flex: 1 } },
});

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
