import { getDefaultCalendarSync, requestCalendarPermissions } from 'expo-calendar';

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

/** Opens the phone's form for a new event, filled in; asks for the permission itself. */
export async function addEvent(event: CalendarEvent): Promise<void> {
  const { granted } = await requestCalendarPermissions();
  if (!granted) {
    throw Object.assign(new Error('No access to the calendar'), { type: PERMISSION_ERROR });
  }
  await getDefaultCalendarSync().addEventWithForm(event);
}
