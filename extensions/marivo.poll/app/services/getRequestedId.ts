import type { RouteParams } from '~/extensions/trellik.navigation/app/types';
import type { Poll } from '../state/types';

/** How a screen is told which poll to show: the record itself, or its id. */
export interface RequestedPoll {
  poll?: Poll;
  /** Links and settings may write it as a number; the polls' own ids are texts. */
  pollId?: string | number;
}

/**
 * The id of the poll that a screen is to show. As the screen's key it also starts the screen anew
 * when a link asks the open one for another poll.
 */
export const getRequestedId = ({
  poll,
  pollId = '',
  shortcut,
}: RouteParams & RequestedPoll): string => poll?.id ?? String(shortcut?.settings?.pollId || pollId);
