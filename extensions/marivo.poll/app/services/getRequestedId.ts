import type { RouteParams } from '~/extensions/trellik.navigation/app/types';

/**
 * The id of the poll that a screen is to show. As the screen's key it also starts the screen anew
 * when a link asks the open one for another poll.
 */
export const getRequestedId = ({ poll, pollId = '', shortcut }: RouteParams): string =>
  poll?.id ?? (shortcut?.settings?.pollId || pollId);
