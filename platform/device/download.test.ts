/*
 * Checks when a download on phones is given up, and which address iPhones ask for. The replaced
 * task never ends by itself: mockTask holds the callbacks of the latest download, and the tests
 * use them to report progress or to answer. Time is faked, so that silence costs none.
 */
import type { downloadFile } from './download';

const mockTask = {
  url: '',
  onProgress: () => {},
  answer: (_response: object) => {},
  cancel: jest.fn(),
};
jest.mock('react-native-blob-util', () => ({
  fs: { dirs: { CacheDir: '/cache' } },
  config: () => ({
    fetch(_method: string, url: string) {
      mockTask.url = url;
      // The package's task is a promise that also has cancel and progress, so both are put on a
      // plain one.
      return Object.assign(
        new Promise((resolve) => {
          mockTask.answer = resolve;
        }),
        {
          cancel: mockTask.cancel,
          progress(listener: () => void) {
            mockTask.onProgress = listener;
          },
        },
      );
    },
  }),
}));
// The phones' file, not the browser's.
const phones = jest.requireActual('./download.ts') as { downloadFile: typeof downloadFile };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const start = (url = 'https://club.example/beleg.png') =>
  phones.downloadFile(url, {
    name: 'beleg.png',
    mimeType: 'image/png',
    folder: 'cache',
  });

test('a slow download goes on as long as something comes', async () => {
  const download = start();
  // Three waits of 29 seconds make 87, far beyond the limit of 30, yet no single silence reaches
  // it.
  for (let part = 0; part < 3; part++) {
    jest.advanceTimersByTime(29_000);
    mockTask.onProgress();
  }
  mockTask.answer({ info: () => ({ status: 200 }) });
  expect(await download).toEqual({ status: 200, path: '/cache/beleg.png' });
  // Would fire a timer that the answer had left running, and so call cancel.
  jest.runAllTimers();
  expect(mockTask.cancel).not.toHaveBeenCalled();
});

test('a download whose server has gone silent ends', async () => {
  const download = start();
  jest.advanceTimersByTime(30_000);
  await expect(download).rejects.toThrow('stalled');
  expect(mockTask.cancel).toHaveBeenCalled();
});

test('iPhones load files from https addresses only', () => {
  globalThis.device?.set({ os: 'ios' });
  // Nobody answers or awaits this one: the address reaches fetch before downloadFile first waits.
  start('http://club.example/beleg.png');
  expect(mockTask.url).toBe('https://club.example/beleg.png');
  globalThis.device?.set({ os: 'android' });
});
