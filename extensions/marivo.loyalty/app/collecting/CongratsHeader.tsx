/*
 * Shows the title and lines that getCongratsTexts makes from a points event and the shop's title.
 */
import { connectStyle, type Style, Text, Title } from '~/platform/kit';
import { ext } from '../const';
import { getCongratsTexts } from './getCongratsTexts';
import type { PointsEventResponse } from './modals';

interface Props {
  responseJson?: PointsEventResponse;
  shop?: PointsEventResponse['shop'] | null;
  style: Style;
}

/**
 * Without a response the texts are made from an empty one.
 */
function CongratsHeaderView({ responseJson = {}, shop, style }: Props) {
  const { title, lines } = getCongratsTexts(responseJson, shop?.title);
  // Each line is its own key, so the lines must differ.
  return (
    <>
      <Title style={style.congratsTitle}>{title}</Title>
      {lines.map((line) => (
        <Text key={line} style={style.congratsText}>
          {line}
        </Text>
      ))}
    </>
  );
}

/** What a points event has brought the member. */
export const CongratsHeader = connectStyle(ext('CongratsModal'))(CongratsHeaderView);
