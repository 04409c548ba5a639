import { Fragment } from 'react';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { Divider, Row, Text } from '~/platform/kit';

/** The client's explanation of how points are collected; `header` and `footer` are markup. */
export interface PointsHelpContent {
  header?: string;
  lines?: { id?: string | number; points: string; description: string }[];
  footer?: string;
}

const points = { flex: 5 };
const description = { flex: 8 };

export function PointsHelp({ header, lines, footer }: PointsHelpContent) {
  const rows = Array.isArray(lines) ? lines : [];
  return (
    <>
      {header ? <PelnaHtml html={header} /> : null}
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
      {footer ? <PelnaHtml html={footer} /> : null}
    </>
  );
}
