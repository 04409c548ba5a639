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
  const time = status === 'REDEEMED' ? invalidation_date : expiration_timestamp;
  // Without a time it would be now.
  const date = time ? dayjs(time) : undefined;
  if (!date?.isValid()) return '';
  if (status === 'REDEEMED') {
    return text('redeemedOn', { invalidationDate: date.format(getDateFormat().date) });
  }
  return status === 'AVAILABLE'
    ? text('validFor', { timeValid: date.fromNow(true) })
    : date.fromNow();
}
