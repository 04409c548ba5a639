/*
 * Runs allowLocation against a simulated phone, whose recorded calls show whether the member was
 * prompted or sent to the settings.
 */
import type { Status } from '~/platform/device/simulated-device';
import { allowLocation } from './locationPermission';

const phone = device!;
const calls = () => phone.calls.map(({ name }) => name);

// The columns are the state before, the answer to a prompt, the expected calls and the result. In
// the second row the refusal comes from the prompt itself, so openSettings must not follow. In the
// third the answer is never used.
test.each<[Status, Status, string[], string]>([
  ['denied', 'granted', ['prompt'], 'granted'],
  ['denied', 'blocked', ['prompt'], 'blocked'],
  ['granted', 'denied', [], 'granted'],
])('%s, answered with %s, leaves the member in the app', async (location, answer, way, result) => {
  const { permissions } = phone.state;
  phone.set({ permissions: { ...permissions, location }, answers: { location: answer } });
  phone.calls.length = 0;
  expect(await allowLocation()).toBe(result);
  expect(calls()).toEqual(way);
});

test('who has refused for good comes back from the settings with what they chose there', async () => {
  const { permissions } = phone.state;
  phone.set({ permissions: { ...permissions, location: 'blocked' } });
  phone.calls.length = 0;
  const result = allowLocation();
  // Lets the pending promise steps run, so that allowLocation has opened the settings and listens
  // for the app's return.
  await new Promise((resolve) => setTimeout(resolve));
  expect(calls()).toEqual(['openSettings']);
  phone.appState('background');
  phone.set({ permissions: { ...permissions, location: 'granted' } });
  phone.appState('active');
  expect(await result).toBe('granted');
});
