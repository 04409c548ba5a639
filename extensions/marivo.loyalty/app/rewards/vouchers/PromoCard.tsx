/*
 * Draws one promo record as a card with its picture, name and dates, and hands a tap to the
 * caller. The expiry date is parsed first, because both the fading of the card and the wording of
 * its last caption depend on it.
 */
import dayjs from 'dayjs';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Caption, Card, Image, Subtitle, Touchable, View } from '~/platform/kit';
import FALLBACK from '../../assets/image-fallback.png';
import { ext } from '../../const';
import type { PromoRecord } from '../../state/types';
import { isFetched } from './promoRecord';

interface Props {
  record: PromoRecord;
  onPress: () => void;
}

const text = textsOf(ext('promoCodeListScreen'));

/**
 * Without an end there is no caption at all; otherwise the text says either that the code has
 * expired or until when it is valid, with the time of day.
 */
function getExpiryText(end: dayjs.Dayjs | undefined, isExpired: boolean) {
  if (!end) return undefined;
  return isExpired
    ? text('promoCodeExpired')
    : text('expirationDateText', { expirationDate: end.format(getDateFormat().datetime) });
}

/** A redeemed or activated promo reward in the list; an expired one still opens. */
export function PromoCard({ record, onPress }: Props) {
  const { bounty, created, expiration_date } = record;
  // A missing or unreadable date counts as no expiry, so such a card neither fades nor shows an
  // invalid date.
  const end =
    expiration_date && dayjs(expiration_date).isValid() ? dayjs(expiration_date) : undefined;
  // Compared with the time of rendering: a card whose end passes while it is on display changes
  // only with the next render.
  const isExpired = end?.isBefore(dayjs()) ?? false;
  const expiry = getExpiryText(end, isExpired);
  return (
    <Touchable
      accessibilityRole="button"
      onPress={onPress}
      style={{ opacity: isExpired ? 0.5 : 1 }}
      testID={`promo.item.${record.id}`}
    >
      <Card>
        <Image
          source={{ uri: bounty.image }}
          placeholderSource={FALLBACK}
          styleName="medium-wide placeholder"
        />
        <View styleName="vertical content">
          <Subtitle numberOfLines={3}>{bounty.name}</Subtitle>
          {isFetched(record) && created ? (
            <Caption>
              {text('createdDateText', {
                createdDate: dayjs(created).format(getDateFormat().date),
              })}
            </Caption>
          ) : null}
          {expiry ? <Caption>{expiry}</Caption> : null}
        </View>
      </Card>
    </Touchable>
  );
}
