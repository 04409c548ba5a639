import dayjs from 'dayjs';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ext } from '../const';
import type { Poll } from '../state/types';

const FORMAT = 'DD.MM.YYYY HH:mm';

const format = (date?: string | null) => date && dayjs(date).format(FORMAT);

/** Both ends belong to the window; a missing one leaves it open. */
export function isVotingOpen({ valid_from, valid_until }: Poll, now = dayjs()) {
  const hasBegun = !valid_from || !now.isBefore(valid_from);
  return hasBegun && (!valid_until || !now.isAfter(valid_until));
}

/** When members can vote, as a line of the poll or as the answer to a vote at another time. */
export function describeVotingWindow(
  { valid_from, valid_until }: Poll,
  kind: 'Text' | 'AlertText' = 'Text',
) {
  const bounds = `${valid_from ? 'From' : ''}${valid_until ? 'Until' : ''}`;
  if (!bounds) return '';
  return I18n.t(ext(`pollDetailScreen.validDates${bounds}${kind}`), {
    validFrom: format(valid_from),
    validUntil: format(valid_until),
  });
}
