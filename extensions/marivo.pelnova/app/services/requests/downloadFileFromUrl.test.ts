/*
 * Drives `downloadFileFromUrl` on a simulated phone that records each call to its services. `run`
 * resets the phone, applies the state of the case and downloads, and the tests then compare the
 * result with what was recorded. Together they cover keeping, sharing and four ways to fail.
 */
import type { DeviceState } from '~/platform/device/simulated-device';
import { type DownloadResult, downloadFileFromUrl } from './downloadFileFromUrl';

const phone = device!;
const start = phone.state;

function respond(status: number) {
  const response = { status, blob: async () => new Blob(['data']) };
  globalThis.fetch = jest.fn(async () => response) as never;
}

const run = (state: Partial<DeviceState>, options?: object) => {
  phone.set({ ...start, ...state });
  // Setting the state leaves the recorded calls alone, so they are emptied here; otherwise
  // `shared` could find the share of an earlier run.
  phone.calls.length = 0;
  return downloadFileFromUrl('http://localhost/file', { name: 'beleg', ...options });
};
const shared = () => phone.calls.find(({ service }) => service === 'share')?.args[0];
/**
 * Level 28 is the last one below FREE_DOWNLOADS_API_LEVEL; from 29 on the permission isn't asked
 * for, and the denial would change nothing.
 */
const refuseStorage = { answers: { storage: 'denied' as const }, osVersion: '28' };

beforeEach(() => respond(200));

test('Android keeps the file, and shares it when told to', async () => {
  expect(await run({})).toEqual({ success: true });
  // Without a type the file becomes a png, and the only call shows that nothing was shared.
  expect(phone.calls).toEqual([
    {
      service: 'download',
      name: 'downloadFile',
      args: [
        'http://localhost/file',
        { name: 'beleg.png', mimeType: 'image/png', folder: 'downloads' },
      ],
    },
  ]);
  expect(await run({}, { androidShare: true })).toEqual({ success: true });
  expect(shared()).toMatchObject({ type: 'png', url: `data:image/png;base64,${btoa('data')}` });
});

test('an iPhone shares the file', async () => {
  expect(await run({ os: 'ios' }, { type: 'pdf' })).toEqual({ success: true });
  expect(shared()).toMatchObject({ type: 'pdf' });
});

test.each([
  ['a closed share sheet', { os: 'ios', share: 'dismissed' }, 200, 'Share dismissed'],
  ['a refused download', {}, 404, 'Download status not OK'],
  ['a lost connection', { online: false }, 200, 'Network request failed'],
  ['a refused permission of an old Android', refuseStorage, 200, undefined],
] as const)('%s is no success', async (_case, state, status, message) => {
  respond(status);
  const result = await run(state as Partial<DeviceState>, { handleAlerts: false });
  expect(result).toMatchObject({ success: false });
  // A refused permission comes back without an error, hence the undefined message in its row.
  expect((result as DownloadResult).error?.message).toBe(message);
});
