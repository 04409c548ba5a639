import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** "vor zwei Stunden", in the app's language. */
export const getRelativeTime = (date: string) => dayjs(date).fromNow();
