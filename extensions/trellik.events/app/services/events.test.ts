/*
 * Checks how an event becomes a calendar entry and how a list of events becomes the region of a
 * map. The calendar tests go through the simulated phone, whose recorded calls and permissions
 * they read or set around `addToCalendar`. The region tests compare plain input with plain output.
 */
import { Alert } from '~/platform/kit';
import type { EventItem } from '../state/types';
import { addToCalendar } from './addToCalendar';
import { getMarkersAndRegionFromEvents } from './eventPlaces';

const phone = device!;
const event: EventItem = { id: '1', name: 'Backkurs', startTime: '2030-05-04T09:00:00.000+02:00' };
const at = (latitude: number | string, longitude: number | string): EventItem => ({
  ...event,
  location: { latitude, longitude },
});

test('an event without an end takes an hour in the calendar', async () => {
  // Without this, `find` could pick up an entry from an earlier call.
  phone.calls.length = 0;
  await addToCalendar(event);
  const entry = phone.calls.find(({ name }) => name === 'addEvent')?.args[0];
  expect(entry).toMatchObject({
    title: 'Backkurs',
    startDate: new Date('2030-05-04T07:00:00Z'),
    endDate: new Date('2030-05-04T08:00:00Z'),
    location: '',
  });
});

test('a refused calendar leads to the settings', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const permissions = { ...phone.state.permissions, calendar: 'blocked' } as const;
  phone.set({ os: 'ios', osVersion: '16.4', permissions });
  await addToCalendar(event);
  // The third argument of an alert is its list of buttons.
  expect(alert.mock.calls[0][2]).toHaveLength(2);
});

// In the last row latitudes 47 to 48 and longitudes 15 to 17 give the centre 47.5, 16. That is the
// middle of the extremes, not the mean of the four events, and each delta is 1.5 times the span.
test.each<[string, EventItem[], object | undefined]>([
  ['nowhere', [event], undefined],
  [
    'at one spot',
    [at('47', '15'), event, at('', ''), at(47, 15)],
    { latitude: 47, longitude: 15, latitudeDelta: 0.015, longitudeDelta: 0.015 },
  ],
  [
    'far apart, most of them together',
    [at(47, 15), at(47, 15), at(47, 15), at(48, 17)],
    { latitude: 47.5, longitude: 16, latitudeDelta: 1.5, longitudeDelta: 3 },
  ],
])('a map of events %s shows them all', (_case, events, region) => {
  expect(getMarkersAndRegionFromEvents(events).region).toEqual(region);
});
