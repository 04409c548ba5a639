/*
 * Runs the location wrapper against a simulated phone and a real store with the CMS reducer. Each
 * test opens a fresh screen, triggers checks as the screen would, and looks at the prompts, the
 * alert, the position and the stored decision. The phone and the alert spy are shared, so open()
 * sets them up anew.
 */
import { act, render } from '@testing-library/react-native';
import { combineReducers, createStore } from 'redux';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import type { Status } from '~/platform/device/simulated-device';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { reducer } from '../state/reducer';
import { currentLocation } from './currentLocation';

const phone = device!;
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const prompts = () => phone.calls.filter(({ name }) => name === 'prompt').length;

function open(os: 'android' | 'ios', location: Status, answer: Status = 'granted') {
  phone.set({
    os,
    permissions: { ...phone.state.permissions, location },
    answers: { location: answer },
  });
  // Emptied after the phone is set, so that the counts start at zero for this screen.
  phone.calls.length = 0;
  alert.mockClear();
  const store = createStore(combineReducers({ [ext()]: reducer }));
  // The wrapped screen draws nothing and hands out its latest props, so the helpers below act on
  // the last render.
  let props: any;
  const Screen = currentLocation((given) => {
    props = given;
    return null;
  });
  render(<Screen />, { wrapper: withStore(store) });
  return {
    check: () => act(() => props.checkPermissionStatus()),
    getPosition: () => props.currentLocation?.coords,
    getDecision: () => (store.getState() as any)[ext()].permissionStatus,
  };
}

test('nothing is asked before the screen wants the position', () => {
  open('android', 'undetermined');
  expect(prompts()).toBe(0);
});

test('a granted permission brings the position', async () => {
  const screen = open('android', 'undetermined');
  await screen.check();
  expect(screen.getPosition()).toEqual(phone.state.position);
  expect(screen.getDecision()).toEqual({ permission: 'approved', secondPrompt: false });
});

test('after a refusal the settings are offered once, then the member is left alone', async () => {
  const screen = open('android', 'undetermined', 'denied');
  await screen.check();
  expect([prompts(), alert.mock.calls.length]).toEqual([1, 0]);
  expect(screen.getDecision()).toEqual({ permission: 'denied', secondPrompt: false });
  // The denial is on record now, so Android is not prompted again; the alert opens and sets
  // secondPrompt, which keeps the third check quiet.
  await screen.check();
  expect([prompts(), alert.mock.calls.length]).toEqual([1, 1]);
  await screen.check();
  expect([prompts(), alert.mock.calls.length]).toEqual([1, 1]);

  phone.set({ answers: { location: 'granted' } });
  // The first button asks again and then repeats the check; the approval also resets secondPrompt.
  await act(async () => alert.mock.calls[0][2]?.[0].onPress?.());
  expect(screen.getPosition()).toEqual(phone.state.position);
  expect(screen.getDecision()).toEqual({ permission: 'approved', secondPrompt: false });
});

test('a phone without a position counts as a refusal', async () => {
  const screen = open('ios', 'granted');
  phone.set({ locationServices: false });
  await screen.check();
  // Switched back before the assertions, so that a failing one does not leave the shared phone
  // without a position.
  phone.set({ locationServices: true });
  expect(screen.getPosition()).toBeUndefined();
  expect(screen.getDecision().permission).toBe('denied');
});
