/*
 * Draws an optional header, a row of points and description for each line, and an optional footer.
 * Header and footer go through `PelnaHtml`, the lines through plain texts. Parts that are absent
 * or empty leave no wrapper behind.
 */
import { Fragment } from 'react';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { Divider, Row, type Style, Text, View } from '~/platform/kit';

/** The client's explanation of how points are collected; `header` and `footer` are markup. */
export interface PointsHelpContent {
  header?: string;
  lines?: { id?: string | number; points?: string | number; description?: string }[];
  footer?: string;
}

interface Props extends PointsHelpContent {
  style?: { headerWrapper?: Style; footerWrapper?: Style };
}

/**
 * The two columns share a row 5 to 8: of a free width of 260, the points get 100 and the
 * description 160.
 */
const points = { flex: 5 };
const description = { flex: 8 };

export function PointsHelp({ header, lines, footer, style = {} }: Props) {
  // The content comes from settings, so anything but a list counts as no lines.
  const rows = Array.isArray(lines) ? lines : [];
  return (
    <>
      {header ? (
        <View style={style.headerWrapper}>
          <PelnaHtml html={header} />
        </View>
      ) : null}
      {rows.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines may lack an id, and never move
        <Fragment key={index}>
          <Row styleName="small">
            <Text styleName="bold" style={points}>
              {line.points}
            </Text>
            <Text style={description}>{line.description}</Text>
          </Row>
          {line.id !== rows.at(-1)?.id && <Divider styleName="line" />}
        </Fragment>
      ))}
      {footer ? (
        <View style={style.footerWrapper}>
          <PelnaHtml html={footer} />
        </View>
      ) : null}
    </>
  );
}
