import type { OpeningHours, Weekday } from '../state/types';

const WEEKDAYS = [
  { day: 'mon', name: 'monday' },
  { day: 'tue', name: 'tuesday' },
  { day: 'wed', name: 'wednesday' },
  { day: 'thu', name: 'thursday' },
  { day: 'fri', name: 'friday' },
  { day: 'sat', name: 'saturday' },
  { day: 'sun', name: 'sunday' },
] as const;

/** The hours of a day, such as "08:00-12:00 13:00-18:00"; nothing when it is closed. */
const getHours = (open: NonNullable<OpeningHours['open']>, day: Weekday) =>
  open
    .filter((entry) => entry.day === day)
    .map(({ from_hour, to_hour }) => `${from_hour || '00:00'}-${to_hour || '24:00'}`)
    .join(' ');

/** The week from Monday on. */
export const getWeeklyHours = (open: NonNullable<OpeningHours['open']>, today = new Date()) =>
  WEEKDAYS.map(({ day, name }, index) => ({
    name,
    hours: getHours(open, day),
    isToday: index === (today.getDay() + 6) % 7,
  }));
