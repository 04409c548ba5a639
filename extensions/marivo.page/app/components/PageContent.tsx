/*
 * Draws a page from top to bottom, leaving out each part whose field is missing or empty, so an
 * empty record yields little more than the divider. The subtitle hangs on the name and doesn't
 * appear without one.
 */
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { Caption, Divider, Html, ScalableImage, type Style, Title, View } from '~/platform/kit';
import type { AppPage } from '../state/types';

interface Props {
  page: Partial<AppPage>;
  /** "trellik_html" draws the text with the kit's own view. */
  htmlView?: string;
  style: Style;
}

/** A page's picture, title and text. */
export function PageContent({ page, htmlView, style }: Props) {
  const { width } = useWindowDimensions();
  // Only a strict true keeps the case. While the settings are absent, or hold the text "true",
  // names are put in capitals, which can change their length: "Straße" becomes "STRASSE".
  const keepsCase = useSelector(
    (state) => getPelnaSettings(state, 'application')?.disable_uppercase_page_titles === true,
  );
  const { image, name, subtitle, info } = page;
  // The two HTML branches exclude each other, and an unset or unknown htmlView ends in PelnaHtml.
  return (
    <>
      {image ? <ScalableImage source={{ uri: image }} width={width} /> : null}
      <View styleName="solid">
        {name ? (
          <View styleName="lg-gutter-top md-gutter-horizontal">
            <Title styleName="h-center">{keepsCase ? name : name.toUpperCase()}</Title>
            {subtitle ? <Caption styleName="h-center sm-gutter-top">{subtitle}</Caption> : null}
          </View>
        ) : null}
        {info && htmlView === 'trellik_html' ? (
          <View styleName="md-gutter-horizontal md-gutter-bottom">
            <Html body={info} style={style.html} />
          </View>
        ) : null}
        {info && htmlView !== 'trellik_html' ? <PelnaHtml html={info} /> : null}
        <Divider />
      </View>
    </>
  );
}
