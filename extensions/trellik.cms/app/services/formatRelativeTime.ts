import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** How long ago something was, in words; without a time it was just now. */
export const formatRelativeTime = (time?: string | null): string =>
  dayjs(time ?? undefined).fromNow();
