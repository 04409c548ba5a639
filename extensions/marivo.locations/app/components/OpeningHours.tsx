/*
 * Lists the hours of the week under a header, followed by free text if there is any. The rows are
 * worked out anew at each render, so a redraw is all it takes to move the bold type to another
 * day.
 */
import { useReducer } from 'react';
import { useWhileInFront } from '~/extensions/marivo.pelnova/app/services/useWhileInFront';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { SectionHeader } from '~/extensions/trellik.layouts/app/components/SectionHeader';
import { Text, View } from '~/platform/kit';
import { ext } from '../const';
import { getWeeklyHours } from '../services/getWeeklyHours';
import type { OpeningHours as Hours } from '../state/types';

const MINUTE = 60_000;

/** When a place is open, with today in bold. */
export function OpeningHours({ open, text }: Hours) {
  // The count itself is never read; a new value is what makes React render again.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // Midnight passes while the member is away, or reads.
  useWhileInFront(() => {
    // Redraws at once on return, then every minute, so a reader sees the new day about a minute
    // late at worst.
    redraw();
    const timer = setInterval(redraw, MINUTE);
    return () => clearInterval(timer);
  }, []);
  // Hours that are not an array count as none; free text alone is still enough to show the
  // section.
  const week = Array.isArray(open) ? getWeeklyHours(open) : [];
  if (week.length === 0 && !text) return null;
  return (
    <>
      <SectionHeader title={I18n.t(ext('openHours'))} />
      <View styleName="md-gutter">
        {week.map(({ name, hours, isToday }) => (
          <Text key={name} styleName={isToday ? 'bold' : undefined}>
            {`${I18n.t(ext(`placeDetails.${name}`))}: ${hours || I18n.t(ext('placeDetails.closedText'))}`}
          </Text>
        ))}
        {text ? <Text style={week.length > 0 && { marginTop: 12 }}>{text}</Text> : null}
      </View>
    </>
  );
}
