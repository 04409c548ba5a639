import { memo, useMemo, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { toAddress } from '~/platform/device/addresses';
import {
  cleanElement,
  connectStyle,
  type HtmlNode,
  HtmlRenderer,
  type HtmlResource,
  type Style,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { fitHtmlElement } from '../services/fitHtmlElement';
import { openHtmlLink } from '../services/links/openHtmlLink';
import { createHtmlElements } from './createHtmlElements';

export interface PelnaHtmlProps {
  html: string;
  styleName?: string;
  /** By tag; each takes the place of the theme's entry. */
  customTagStyles?: Record<string, Style>;
  /** Takes every pressed link. */
  customHandleLinkPress?: (address: string) => void;
  /** A content record with the pictures that the text names as attachments. */
  resource?: HtmlResource;
  /** Laid over the theme's font. */
  baseFontStyle?: Style;
  testID?: string;
}

const NO_STYLES = {};
const OWN_TAGS = ['attachment'];
// What an editor's page looks like is not what the theme looks like.
const IGNORED_STYLES = [
  'font-family',
  'letter-spacing',
  'transform',
  'text-align',
  'text-decoration-style',
  'text-decoration-color',
];

function PelnaHtmlView({
  html,
  styleName = 'md-gutter',
  customTagStyles = NO_STYLES,
  customHandleLinkPress,
  resource,
  baseFontStyle,
  style,
  testID,
}: PelnaHtmlProps & { style: Style }) {
  const settings = useSelector((state) => getPelnaSettings(state, 'application'));
  const isUnderlined = settings?.html_links_underline ?? true;
  const [maxWidth] = useState(
    () => Dimensions.get('window').width - 2 * (style.container?.padding ?? 0),
  );
  const [font] = useState(() => ({ ...style.baseFontStyle, ...baseFontStyle }));
  const [firstImageId] = useState(() => resource?.imageAttachments?.[0]?.id);
  const skipped = useRef<object>(undefined);

  const tagStyles = useMemo(() => {
    const { a, p, ...tags } = style.tags ?? {};
    const line = { textDecorationLine: 'underline', textDecorationColor: a?.color };
    return {
      ...tags,
      a: isUnderlined ? { ...a, ...line } : a,
      ...customTagStyles,
      // Else a caller's font would bring the wide gaps of a page with it.
      p: customTagStyles.p ? { marginVertical: p?.marginVertical, ...customTagStyles.p } : p,
    };
  }, [style, isUnderlined, customTagStyles]);
  const { renderers, listPrefixRenderers } = createHtmlElements({
    style,
    customTagStyles,
    resource,
    // Screens show a record's first picture above its text.
    isShownAbove: (attributes) => {
      if (String(attributes.id) !== String(firstImageId)) return false;
      skipped.current ??= attributes;
      return skipped.current === attributes;
    },
  });
  const [alterNode] = useState(() => (node: HtmlNode) => {
    const clean = cleanElement(node, OWN_TAGS);
    return fitHtmlElement(clean, maxWidth) ?? clean;
  });

  return (
    <View styleName={styleName} testID={testID}>
      <HtmlRenderer
        html={html}
        renderers={renderers}
        listPrefixRenderers={listPrefixRenderers}
        alterNode={alterNode}
        ignoredStyles={IGNORED_STYLES}
        tagStyles={tagStyles}
        emSize={style.baseFontStyle?.fontSize}
        baseFontStyle={font}
        maxWidth={maxWidth}
        onLinkPress={(_event, href) => {
          const address = toAddress(href);
          if (!address) return;
          if (customHandleLinkPress) customHandleLinkPress(address);
          else openHtmlLink(address, settings?.disable_internal_link_handling === true);
        }}
      />
    </View>
  );
}

/** A text from the backend or a translation, in the theme's fonts and with the app's links. */
export const PelnaHtml = connectStyle(ext('PelnaHtml'))(memo(PelnaHtmlView));
