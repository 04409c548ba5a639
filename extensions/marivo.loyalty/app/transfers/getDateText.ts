import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { ext } from '../const';
import type { PointTransfer } from '../state/types';

dayjs.extend(relativeTime);

const text = textsOf(ext('sendPointsScreen.item'));

/** When the transfer was redeemed, how long it is still good, or since when no more. */
export function getDateText({
  status,
  invalidation_date,
  expiration_timestamp,
}: PointTransfer): string {
  if (status === 'REDEEMED') {
    return text('redeemedOn', {
      invalidationDate: dayjs(invalidation_date).format(getDateFormat().date),
    });
  }
  const end = expiration_timestamp ? dayjs(expiration_timestamp) : undefined;
  if (!end?.isValid()) return '';
  return status === 'AVAILABLE'
    ? text('validFor', { timeValid: end.fromNow(true) })
    : end.fromNow();
}
