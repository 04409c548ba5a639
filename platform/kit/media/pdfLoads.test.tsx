/*
 * Runs the real PDF package over a mocked network and file store, to see that loads which overlap
 * do not disturb each other. Every fetch adds a Load to mockLoads in the order of starting, and
 * the tests decide when it begins, moves on, ends or fails. A document counts as shown only if the
 * native view's path is in mockFiles.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setKitDefaults } from '../engine';
import { PdfView } from './PdfView';

/** A load under way: the package goes on with it when its view has gone. */
interface Load {
  /** The first bytes are there, and the file with them. */
  begin(): void;
  progress(): void;
  end(): void;
  fail(): void;
}

/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock".
 */
const mockLoads: Load[] = [];
const mockFiles = new Set<string>();

// The package itself, with the phones' files.
jest.mock('~/platform/device/download', () => jest.requireActual('../../device/download.ts'));
jest.mock('react-native-pdf', () => jest.requireActual('react-native-pdf'));
jest.mock('react-native-blob-util', () => ({
  fs: {
    dirs: { CacheDir: '/cache' },
    ls: async () => [],
    unlink: async (path: string) => mockFiles.delete(path),
    // Copying a file that is gone fails, so a load whose file was removed by another one comes to
    // light.
    async cp(path: string, target: string) {
      if (!mockFiles.has(path)) throw new Error(`No such file: ${path}`);
      mockFiles.add(target);
    },
  },
  config: ({ path }: { path: string }) => ({
    fetch() {
      // Does nothing until the package hands over its own listener.
      let listener = (_received: number, _total: number) => {};
      const answer = new Promise((resolve, reject) =>
        mockLoads.push({
          begin: () => mockFiles.add(path),
          progress: () => listener(1, 2),
          end: () => resolve({ path: () => path }),
          fail: () => reject(new Error('timeout')),
        }),
      );
      // The package needs a promise that also has a progress method; returning the same promise
      // lets the calls be chained.
      return Object.assign(answer, {
        progress(next: typeof listener) {
          listener = next;
          return answer;
        },
      });
    },
  }),
}));

const source = { uri: 'https://a.example/flyer.pdf' };
/** The view that draws the document, if its file is there. */
const findShown = () =>
  screen.UNSAFE_root.findAll(
    ({ type, props }) => String(type) === 'RNPDFPdfView' && mockFiles.has(props.path),
  )[0];
/**
 * The async form also lets promises settle between timers, which the steps from fetch to file
 * depend on.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

async function tryAgain() {
  fireEvent.press(screen.getByText('again'));
  await pass(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the mocks hold on to these very objects.
  mockLoads.length = 0;
  mockFiles.clear();
  setKitDefaults({ renderFailedView: (retry) => <Text onPress={retry}>again</Text> });
});
afterEach(() => jest.useRealTimers());

test('a load that was given up disturbs no later one, however it ends', async () => {
  render(<PdfView source={source} />);
  // One second past the longest pause, so the first load is given up and its retry offered.
  await pass(31);
  await tryAgain();
  const [first, second] = mockLoads;
  // Both files exist before the first load ends. With a path in common, the end of one would act
  // on the file of the other.
  for (const load of [first, second]) load.begin();
  first.end();
  await pass(1);
  second.end();
  await pass(1);
  expect(findShown()).toBeTruthy();
});

test('a document stays when an earlier load fails or stalls', async () => {
  render(<PdfView source={source} />);
  await pass(31);
  await tryAgain();
  const [first, second] = mockLoads;
  second.begin();
  second.end();
  await pass(1);
  // The native view reports through a single string. This one makes the package call
  // onLoadComplete, which stops the timer.
  const nativeEvent = { message: 'loadComplete|1|600|800|[]' };
  act(() => findShown().props.onChange({ nativeEvent }));
  // Late progress of the old load must not start the timer again, or the finished document would
  // be given up within the next 31 seconds.
  first.progress();
  await pass(31);
  first.fail();
  await pass(1);
  expect(findShown()).toBeTruthy();
});

test('a document that is opened again while it still loads comes', async () => {
  const { unmount } = render(<PdfView source={source} />);
  await pass(1);
  // Unmounting does not stop the first load, so it overlaps with that of the new view.
  unmount();
  render(<PdfView source={source} />);
  await pass(1);
  const [first, second] = mockLoads;
  for (const load of [first, second]) load.begin();
  first.end();
  await pass(1);
  second.end();
  await pass(1);
  expect(findShown()).toBeTruthy();
});
