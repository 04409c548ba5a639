import type { RouteParams } from '~/extensions/trellik.navigation/app/types';
import type { Poll } from '../state/types';

/** How a screen is told which poll to show: the record itself, or its id. */
export interface RequestedPoll {
  poll?: Poll;
  pollId?: string;
}

/**
 * The id of the poll that a screen is to show. As the screen's key it also starts the screen anew
 * when a link asks the open one for another poll.
 */
export const getRequestedId = ({
  poll,
  pollId = '',
  shortcut,
}: RouteParams & RequestedPoll): string => poll?.id ?? (shortcut?.settings?.pollId || pollId);
