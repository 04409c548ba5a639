import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ext } from '../const';
import type { PointTransfer } from '../state/types';

dayjs.extend(relativeTime);

const text = (key: string, values: object) => I18n.t(ext(`sendPointsScreen.item.${key}`), values);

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
