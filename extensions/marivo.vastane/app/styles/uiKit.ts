/*
 * Adjusts the look of the kit's own components: texts, buttons, drop-downs, text inputs, HTML
 * views and the empty state. Four builders each return entries keyed by component name, which
 * getUiKitStyles spreads into one object. Within an entry, a key with a leading dot is a variant,
 * and a nested component name styles that component inside its parent. These entries are not tied
 * to one screen, so a change here can show across the app.
 */
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import {
  type Font,
  face,
  faded,
  include,
  lineHeight,
  plus,
} from '~/extensions/marivo.core-ui/app/styles/helpers';
import { dimensionRelativeToIphone, type Style } from '~/platform/kit';
import type { SheetValues } from './values';

/**
 * Used by the general text input and by the one inside a form group, so that both treat the
 * animation alike.
 */
const wiggleAnimation = { paddingHorizontal: 0 };

/** What the app changes of the kit's own components. */
export const getUiKitStyles = (values: SheetValues): Style => ({
  ...getTexts(values),
  ...getControls(values),
  ...getHtmlViews(values),
  ...getEmptyState(values),
});

function getTexts({ heading, title, subtitle, caption, text }: SheetValues): Style {
  // The bold variant holds a new face and no line height, so it relies on the one set beside it.
  // The face is spread after the line height and would win if it brought its own.
  const entry = (font: Font) => ({
    lineHeight: lineHeight(font),
    ...face(font),
    '.bold-font': face(font, '700'),
  });
  // Caption has no bold variant, and Text sets no line height here, which is why these two do not
  // go through entry.
  return {
    'trellik.ui.Heading': entry(heading),
    'trellik.ui.Title': entry(title),
    'trellik.ui.Subtitle': entry(subtitle),
    'trellik.ui.Caption': { lineHeight: lineHeight(caption), ...face(caption) },
    'trellik.ui.Text': { ...face(text), '.bold-font': face(text, '700') },
  };
}

/**
 * Button sizes derive from one configured height: 45 gives 35 for small, 45 for medium and 53 for
 * large. Text inputs grow with the font instead: at a size of 15 they are 55 high, and 45 inside a
 * form group.
 */
function getControls({ text, backgroundColor, button, navBar }: SheetValues): Style {
  const { borderRadius, borderWidth, height } = button;
  // In the drop-down texts the face follows the spread text, so its font settings replace those of
  // the base. The modal marks the selected item by weight 700 alone and keeps the other text
  // settings equal.
  return {
    'trellik.ui.Button': {
      'trellik.ui.Text': { margin: 0, letterSpacing: 0 },
      '.filled': { borderRadius },
      '.full-width': {
        flex: 1,
        alignSelf: 'stretch',
        borderRadius,
        borderWidth,
        height,
        'trellik.ui.Icon': { fontSize: 16 },
      },
      '.general': { borderRadius, borderWidth },
      '.sm-pelna-button': { height: plus(height, -10) },
      '.md-pelna-button': { height },
      '.lg-pelna-button': { height: plus(height, 8) },
    },
    'trellik.ui.DropDownMenu': {
      '.horizontal': {
        horizontalContainer: { height: plus(navBar.text.fontSize, 30) },
        selectedOption: {
          'trellik.ui.Text': { ...navBar.text, ...face(navBar.text), textAlign: 'center' },
        },
      },
      '.clear': { horizontalContainer: { backgroundColor } },
      '.left': {
        horizontalContainer: { alignItems: 'flex-start' },
        selectedOption: { 'trellik.ui.Text': { textAlign: 'left' } },
      },
    },
    'trellik.ui.DropDownModal': {
      modalItem: { 'trellik.ui.Text': { ...text, ...face(text) } },
      selectedModalItem: { 'trellik.ui.Text': { ...text, ...face(text, '700') } },
    },
    'trellik.ui.TextInput': {
      color: text.color,
      paddingHorizontal: 15,
      height: plus(text.fontSize, 40),
      paddingVertical: 4,
      selectionColor: faded(text.color, 0.4),
      wiggleAnimation,
    },
    'trellik.ui.FormGroup': {
      'trellik.ui.View': {
        'trellik.ui.TextInput': {
          height: plus(text.fontSize, 30),
          paddingVertical: 4,
          wiggleAnimation,
        },
      },
    },
  };
}

function getHtmlViews({ text, title, linkColor, paperColor, mediumGutter }: SheetValues): Style {
  // Both HTML views share these sizes, so attachments look the same in either. The gallery height
  // scales with the device, while the video stays 300 wide.
  const attachment = {
    gallery: { container: { height: dimensionRelativeToIphone(130) } },
    video: { container: { width: 300 } },
  };
  // Odd and even rows get equal colours, so tables show no stripes; to add them, change one of
  // each pair. Header and border greys are fixed and do not follow the theme, but the text on them
  // does, so check the contrast when title.color changes. Cell padding is in em and grows with the
  // font: 0.25 of 15 is 3.75.
  return {
    'trellik.ui.Html': {
      a: { text: { ...face(text, '700'), color: title.color } },
      'se-attachment': attachment,
    },
    'trellik.ui.SimpleHtml': {
      baseFontStyle: include('htmlBaseFontStyle'),
      baseFont: { ...text, ...face(text) },
      container: { padding: mediumGutter },
      prefix: { color: text.color, fontSize: text.fontSize, ...getFontStyles(text.fontFamily) },
      tags: include('htmlTags'),
      'se-attachment': attachment,
      table: {
        fitContainerWidth: true,
        fitContainerHeight: true,
        cellPaddingEm: 0.25,
        borderWidthPx: 0.25,
        linkColor,
        thBorderColor: '#E1E1E1',
        tdBorderColor: '#E1E1E1',
        thOddBackground: '#F3F3F3',
        thEvenBackground: '#F3F3F3',
        thOddColor: title.color,
        thEvenColor: title.color,
        trOddBackground: paperColor,
        trEvenBackground: paperColor,
        trOddColor: text.color,
        trEvenColor: text.color,
      },
      tableCss: 'th, td { text-align: left; } th { border-bottom: 2px solid #343434 !important; }',
    },
    'trellik.ui.Lightbox': { 'trellik.ui.Image': { '.preview': include('lightboxImage') } },
  };
}

function getEmptyState({ text, mediumGutter, windowWidth }: SheetValues): Style {
  // A radius of 31 on a side of 62 makes a circle. alignItems is left out because only the default
  // layout below adds it; the .wide-subtitle variant uses the object as it is.
  const placeholder = {
    width: 62,
    height: 62,
    borderRadius: 31,
    backgroundColor: 'rgba(3, 3, 3, 0.1)',
    justifyContent: 'center',
  };
  const atBottom = { position: 'absolute', bottom: 0 };
  // The default subtitle leaves 50 points of the window free, so it is 325 wide on a window of
  // 375. In the .wide-subtitle variant the width is 180 on every window.
  return {
    'trellik.ui.EmptyStateView': {
      'trellik.ui.View': {
        'trellik.ui.Subtitle': {
          marginTop: mediumGutter,
          width: windowWidth - 50,
          ...face(text),
        },
        'trellik.ui.View': {
          '.anchor-bottom': atBottom,
          '.icon-placeholder': { ...placeholder, alignItems: 'center' },
        },
      },
      '.wide-subtitle': {
        'trellik.ui.View': {
          'trellik.ui.Subtitle': { marginTop: mediumGutter, width: 180 },
          'trellik.ui.View': { '.anchor-bottom': atBottom, '.icon-placeholder': placeholder },
        },
      },
    },
  };
}
