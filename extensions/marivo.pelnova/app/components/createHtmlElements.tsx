import {
  getHtmlElementStyle,
  type HtmlElementRenderer,
  type HtmlNode,
  type HtmlResource,
  Lightbox,
  type ListPrefixRenderer,
  type Style,
  Text,
  View,
} from '~/platform/kit';
import { LoadingImageComponent } from './LoadingImageComponent';

interface Options {
  style: Style;
  customTagStyles: Record<string, Style>;
  resource?: HtmlResource;
  /** Whether the screen shows this attachment outside of the text already. */
  isShownAbove: (attributes: Record<string, string>) => boolean;
}

const isAttachmentItem = ({ children }: HtmlNode) => children[0]?.name === 'attachment';

/** How the app draws the pictures, paragraphs, breaks and lists of a text. */
export function createHtmlElements({ style, customTagStyles, resource, isShownAbove }: Options) {
  const { fontSize = 0, color, ...font } = style.baseFontStyle ?? {};

  const img: HtmlElementRenderer = (attributes, _children, _style, passProps) => {
    const { src, alt, width, height } = attributes;
    if (!src) return null;
    const picture = (
      <LoadingImageComponent
        source={{ uri: src }}
        {...{ alt, width, height, passProps }}
        style={[getHtmlElementStyle('img', attributes, passProps), style.lightboxImage]}
        spinnerStyle={style.spinnerPlaceholder}
      />
    );
    return passProps.parentTag === 'a' ? (
      picture
    ) : (
      <Lightbox styleName="preview">{picture}</Lightbox>
    );
  };

  const attachment: HtmlElementRenderer = (attributes, ...rest) => {
    const { type, id } = attributes;
    if (type !== 'image' || !id || isShownAbove(attributes)) return null;
    const found = resource?.imageAttachments?.find((image) => String(image.id) === String(id));
    return found ? img({ ...attributes, src: found.src }, ...rest) : null;
  };

  const p: HtmlElementRenderer = (_attributes, children, converted, passProps) =>
    passProps.parentWrapper === 'Text' ? (
      <Text
        allowFontScaling={passProps.allowFontScaling}
        selectable={passProps.selectable}
        textBreakStrategy="simple"
        style={[converted, passProps.tagStyle, customTagStyles.p]}
      >
        {children}
      </Text>
    ) : (
      <View style={converted}>{children}</View>
    );

  const br: HtmlElementRenderer = (_attributes, _children, _style, passProps) => (
    <Text
      allowFontScaling={passProps.allowFontScaling}
      selectable={passProps.selectable}
      style={{ fontSize: 5, margin: 0, padding: 0 }}
    >
      {'\n'}
    </Text>
  );

  const ol: ListPrefixRenderer = (index) => (
    <Text
      style={{
        ...font,
        fontSize,
        color: customTagStyles.ol?.color ?? color,
        minWidth: fontSize,
        marginRight: 10,
      }}
    >
      {`${index + 1}.`}
    </Text>
  );

  const ul: ListPrefixRenderer = (_index, items) => {
    // A picture takes the place of the bullet.
    if (items.some(isAttachmentItem)) return <View style={{ marginLeft: -15 }} />;
    const size = fontSize / 2.8;
    return (
      <View
        style={{
          width: size,
          height: size,
          borderRadius: size,
          marginTop: fontSize / 2,
          marginRight: 10,
          backgroundColor: customTagStyles.ul?.color ?? color,
        }}
      />
    );
  };

  return { renderers: { img, attachment, p, br }, listPrefixRenderers: { ol, ul } };
}
