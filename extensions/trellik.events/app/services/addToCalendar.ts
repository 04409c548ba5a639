/*
 * Enters an event into the phone's calendar and, where the permission is missing, offers the way
 * to the settings.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { addEvent, PERMISSION_ERROR } from '~/platform/device/calendar';
import { openURL } from '~/platform/device/links';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import type { EventItem } from '../state/types';
import { toEventTime } from './eventTimes';

function offerSettings() {
  Alert.alert(I18n.t(ext('calendarPermissionsTitle')), I18n.t(ext('calendarPermissionsMessage')), [
    {
      text: I18n.t(ext('calendarPermissionsSettings')),
      onPress: () => openURL('app-settings:'),
    },
    { text: I18n.t(ext('calendarPermissionsCancel')) },
  ]);
}

/** Puts the event into the phone's calendar; without an end it takes an hour. */
export async function addToCalendar({ name, startTime, endTime, location, rsvpLink }: EventItem) {
  // Without a start there is no time to enter, so the call ends quietly.
  if (!startTime) return;
  const start = toEventTime(startTime);
  // dayjs objects are immutable, so add leaves start as it is: 18:00 without an end gives 18:00 to
  // 19:00.
  const end = endTime ? toEventTime(endTime) : start.add(1, 'hour');
  try {
    await addEvent({
      title: name ?? '',
      startDate: start.toDate(),
      endDate: end.toDate(),
      location: location?.formattedAddress ?? '',
      url: rsvpLink,
    });
  } catch (error) {
    // Only a missing permission is something the member can change, so it alone leads to a
    // question.
    if ((error as { type?: string }).type === PERMISSION_ERROR) offerSettings();
  }
}
