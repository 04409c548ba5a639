import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** How long ago something was, in words; nothing without a time. */
export const formatRelativeTime = (time?: string): string => (time ? dayjs(time).fromNow() : '');
