// The package's newer functions need a certain calendar, and Android names none as its default.
import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { afterModals } from '../device/leaving-modals';
import { askInTurn } from '../device/permission-turns';
import { os, osVersion } from '../device/system';

export interface CalendarEvent {
  title: string;
  startDate: Date;
  endDate: Date;
  location?: string;
  notes?: string;
  url?: string;
}

/** The `type` of the failure when the member refuses access. */
export const PERMISSION_ERROR = 'permission';

/** Only older iPhones show the form to nobody but apps that may read all calendars. */
const mayShowForm = async () =>
  os() === 'android' ||
  osVersion() >= 17 ||
  (await askInTurn(requestCalendarPermissionsAsync)).granted;

/** Opens the phone's form for a new event, filled in; asks for the permission where it needs one. */
export async function addEvent(event: CalendarEvent): Promise<void> {
  if (!(await mayShowForm())) {
    throw Object.assign(new Error('No access to the calendar'), { type: PERMISSION_ERROR });
  }
  // Android's form has no field for a link.
  const notes = os() === 'android' ? (event.notes ?? event.url) : event.notes;
  await afterModals();
  await createEventInCalendarAsync({ ...event, ...(notes && { notes }) });
}
