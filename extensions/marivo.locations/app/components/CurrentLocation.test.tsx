/*
 * Runs the position wrapper against a real reducer while the phone's permission request, position
 * and alert are mocked. Each case stores an earlier permission state, triggers one check and then
 * compares the store, the number of alerts and the props that reached the wrapped component.
 */
import { act, render } from '@testing-library/react-native';
import { combineReducers, createStore } from 'redux';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import * as permissions from '~/platform/device/permissions';
import * as position from '~/platform/device/position';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { updateLocationPermission, updateSecondPromptStatus } from '../state/actions';
import { reducer } from '../state/reducer';
import { CurrentLocation, type CurrentLocationProps } from './CurrentLocation';

const fix = { coords: { latitude: 47.1, longitude: 15.4 } };

/**
 * Holds the props of the latest render, so reading it after act shows what the check has changed.
 */
let seen: CurrentLocationProps;
const Screen = CurrentLocation((props: CurrentLocationProps) => {
  seen = props;
  return null;
});

/**
 * Without a stored permission the reducer's initial one stays, as on a first start. The undefined
 * position before the check proves that mounting alone asks for nothing.
 */
async function check(stored: [permission?: 'granted' | 'denied', prompted?: boolean]) {
  const store = createStore(combineReducers({ [ext()]: reducer }) as never) as any;
  const [permission, prompted = false] = stored;
  if (permission) store.dispatch(updateLocationPermission(permission));
  store.dispatch(updateSecondPromptStatus(prompted));
  render(<Screen />, { wrapper: withStore(store) });
  expect(seen.currentLocation).toBeUndefined();
  await act(async () => {
    await seen.checkPermissionStatus?.();
  });
  return store.getState()[ext()];
}

let alert: jest.SpyInstance;
const answer = (result: permissions.PermissionResult) =>
  jest.spyOn(permissions, 'request').mockResolvedValue(result);

beforeEach(() => {
  alert = jest.spyOn(Alert, 'alert').mockImplementation();
  jest.spyOn(position, 'hasServicesEnabled').mockResolvedValue(true);
  jest.spyOn(position, 'getCurrentPosition').mockResolvedValue(fix);
});
afterEach(() => jest.restoreAllMocks());

// The second row is the one that alerts: a refusal was stored, another follows and no prompt was
// shown yet. The third row shows that "limited" counts as a refusal, the fourth that a grant
// clears the prompt flag.
test.each([
  [[], 'denied', { permission: 'denied', secondPrompt: false }, 0],
  [['denied'], 'blocked', { permission: 'denied', secondPrompt: true }, 1],
  [['denied', true], 'limited', { permission: 'denied', secondPrompt: true }, 0],
  [['denied', true], 'granted', { permission: 'granted', secondPrompt: false }, 0],
  [['granted'], 'denied', { permission: 'denied', secondPrompt: false }, 0],
] as const)('after %j the answer %s leads to %j', async (stored, result, expected, alerts) => {
  answer(result);
  const { permissionStatus } = await check([...stored]);
  expect(permissionStatus).toEqual(expected);
  expect(alert).toHaveBeenCalledTimes(alerts);
  expect(seen.currentLocation).toBe(result === 'granted' ? fix : null);
});

// The rejected position never reaches the store, whose currentLocation stays the empty object,
// while the component gets null.
test('a granted permission without a position counts as a refusal', async () => {
  answer('granted');
  jest.spyOn(position, 'getCurrentPosition').mockRejectedValue(new Error('No position in time'));
  const { permissionStatus, currentLocation } = await check(['granted']);
  expect(permissionStatus.permission).toBe('denied');
  expect(currentLocation).toEqual({});
  expect(seen.currentLocation).toBeNull();
});
