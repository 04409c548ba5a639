import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(timezone);

const ZONE = 'Europe/Vienna';

/** A time of day in the shops, some days before (-) or after today: ISO 8601 with the zone. */
export function day(offset: number, time = '00:00') {
  const date = dayjs().tz(ZONE).add(offset, 'day').format('YYYY-MM-DD');
  return dayjs.tz(`${date} ${time}`, ZONE).format();
}

/** Some minutes before (-) or after now: ISO 8601 with the zone. */
export function minutes(offset: number) {
  return dayjs().tz(ZONE).add(offset, 'minute').format();
}

/** The points history's own form. */
export function historyDate(isoDate: string) {
  return dayjs(isoDate).tz(ZONE).format('DD.MM.YYYY HH:mm:ss');
}
