/*
 * Turns an event into the text of an iCalendar file and lets the browser download it through a
 * link. The permission question comes before all else, so a refused event is neither recorded nor
 * offered.
 */
import { getIdentity } from '../device/identity';
import { askPermission, record } from '../device/simulated-device';
import { os, osVersion } from '../device/system';
import type { CalendarEvent } from './calendar';

export const PERMISSION_ERROR = 'permission';

/**
 * Gives UTC without separators or fractions: 2024-05-01T10:00:00.000Z becomes 20240501T100000Z. An
 * invalid date throws in toISOString.
 */
const toStamp = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '');
/**
 * Backslashes go first: in the other order, the one in each new \n would be doubled.
 */
const escapeText = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

function toFile({ title, startDate, endDate, location, notes, url }: CalendarEvent) {
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    `PRODID:-//${getIdentity().name}//App//EN`,
    'BEGIN:VEVENT',
    `UID:${toStamp(startDate)}-${encodeURIComponent(title)}`,
    `DTSTAMP:${toStamp(new Date())}`,
    `DTSTART:${toStamp(startDate)}`,
    `DTEND:${toStamp(endDate)}`,
    `SUMMARY:${escapeText(title)}`,
    location && `LOCATION:${escapeText(location)}`,
    notes && `DESCRIPTION:${escapeText(notes)}`,
    url && `URL:${url}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  // An absent location, note or address is falsy and drops out, so no blank line is left. The
  // format ends each line with CRLF, the last one too.
  return `${lines.filter(Boolean).join('\r\n')}\r\n`;
}

function offerFile(event: CalendarEvent) {
  if (typeof document === 'undefined') return;
  const link = document.createElement('a');
  link.href = `data:text/calendar;charset=utf-8,${encodeURIComponent(toFile(event))}`;
  link.download = `${event.title}.ics`;
  link.click();
}

/**
 * The order matters: askPermission is reached only off Android and below version 17.
 */
const mayShowForm = () =>
  os() === 'android' || osVersion() >= 17 || askPermission('calendar') === 'granted';

export async function addEvent(event: CalendarEvent) {
  if (!mayShowForm()) {
    throw Object.assign(new Error('No access to the calendar'), { type: PERMISSION_ERROR });
  }
  record('calendar', 'addEvent', event);
  offerFile(event);
}
