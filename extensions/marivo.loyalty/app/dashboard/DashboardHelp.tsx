/*
 * Offers two forms of help for the dashboard: a free HTML text under a header, and a captioned
 * table drawn by `PointsHelp`.
 */
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Caption, Divider, View } from '~/platform/kit';
import { PointsHelp, type PointsHelpContent } from '../configured/PointsHelp';
import { ext } from '../const';

const caption = { marginLeft: 24, marginTop: 20, marginBottom: 15 };
const content = { marginBottom: 20 };

/** How points are collected, in the client's own words. */
export function DashboardHelpText({ header, text }: { header?: string; text?: string }) {
  // Without a text the header goes too, so no lone caption is left standing. A text without a
  // header still gets the divider, with an empty caption.
  if (!text) return null;
  return (
    <>
      <Divider styleName="section-header">
        <Caption>{header ?? ''}</Caption>
      </Divider>
      <PelnaHtml html={text} styleName="md-gutter-horizontal md-gutter-bottom" />
    </>
  );
}

/**
 * The whole props object is passed on to `PointsHelp`; the caption is fixed and doesn't depend on
 * it.
 */
export const DashboardHelpTable = (help: PointsHelpContent) => (
  <View style={content}>
    <Divider styleName="line" />
    <Caption styleName="bold" style={caption}>
      {I18n.t(ext('pointsDescriptionTitle'))}
    </Caption>
    <PointsHelp {...help} />
  </View>
);
