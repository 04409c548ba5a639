/*
 * Runs requestPermissions and checkPermissions against a simulated phone, comparing both the
 * results and the prompts it recorded.
 */
import { PERMISSIONS, RESULTS } from '~/platform/device/permissions';
import type { Status } from '~/platform/device/simulated-device';
import { checkPermissions } from './checkPermissions';
import { requestPermissions } from './requestPermissions';

const { ACCESS_FINE_LOCATION, CAMERA } = PERMISSIONS.ANDROID;
const phone = device!;
const start = phone.state.permissions;

/**
 * Gives the first argument of each prompt, which is the permission's short name such as
 * 'location', in the order asked.
 */
const prompts = () =>
  phone.calls.filter(({ name }) => name === 'prompt').map(({ args }) => args[0]);

// The columns are the two states before, the expected results and the expected prompts. With
// location denied and camera granted, one prompt for location is enough and the camera result
// comes from the check.
test.each<[Status, Status, object, string[]]>([
  ['granted', 'blocked', { location: RESULTS.GRANTED, camera: RESULTS.BLOCKED }, []],
  ['denied', 'granted', { location: RESULTS.GRANTED, camera: RESULTS.GRANTED }, ['location']],
  [
    'undetermined',
    'denied',
    { location: RESULTS.GRANTED, camera: RESULTS.GRANTED },
    ['location', 'camera'],
  ],
])(
  'location %s, camera %s: only what may be asked for is asked',
  async (location, camera, expected, asked) => {
    phone.set({ permissions: { ...start, location, camera } });
    // Empties the same array that prompts() reads, so calls from an earlier case don't count.
    phone.calls.length = 0;
    const results = await requestPermissions(ACCESS_FINE_LOCATION, CAMERA);
    expect({ location: results?.[ACCESS_FINE_LOCATION], camera: results?.[CAMERA] }).toEqual(
      expected,
    );
    expect(prompts()).toEqual(asked);
  },
);

test('one permission gives its result, several give one for each', async () => {
  phone.set({ permissions: { ...start, location: 'granted', camera: 'blocked' } });
  expect(await checkPermissions(CAMERA)).toBe(RESULTS.BLOCKED);
  // The keys are the permissions themselves, so the order of the arguments doesn't matter.
  expect(await checkPermissions(CAMERA, ACCESS_FINE_LOCATION)).toEqual({
    [CAMERA]: RESULTS.BLOCKED,
    [ACCESS_FINE_LOCATION]: RESULTS.GRANTED,
  });
});
