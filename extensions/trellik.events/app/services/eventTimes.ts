import dayjs from 'dayjs';
import { uses24HourClock } from '~/platform/device/locale';

/** The moment that a time names, in the zone of the phone. */
export const toEventTime = (time: string) => dayjs(time);

export function formatDate(time?: string): string {
  if (!time) return '';
  return toEventTime(time).format(uses24HourClock() ? 'MMM D • HH:mm' : 'MMM D • hh:mm A');
}
