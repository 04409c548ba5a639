/*
 * Mounts the root component that AppBuilder builds and checks when the hooks of its extensions
 * run, what is drawn meanwhile and what a failure leads to. Extensions note their calls in one
 * shared log, which is emptied before each test, so its content proves both order and absence.
 * Most tests mount through a helper that also lets the promises of the start settle; those about a
 * second start keep the root themselves, since both mounts have to come from the same build. Held
 * work and slow hooks are promises that a test settles by hand.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { reload } from '~/platform/device/updates';
import {
  type App,
  AppBuilder,
  after,
  before,
  type ExtensionRoot,
  holdStart,
  priorities,
  setPriority,
} from '.';

// Every reload is refused here, so a restart that the script asks for ends as an error that a test
// can see on the screen.
jest.mock('~/platform/device/updates', () => ({
  ...jest.requireActual('~/platform/device/updates'),
  reload: jest.fn().mockRejectedValue(new Error('No activity')),
}));

const log: string[] = [];

/** An extension whose hooks note their calls. */
const createExtension = (name: string, level?: number): ExtensionRoot => {
  const note = (hook: string) => {
    const call = () => {
      log.push(`${name} ${hook}`);
    };
    // Without a level the hook stays unmarked, which lets a test check where extensions without a
    // priority come.
    return level === undefined ? call : setPriority(call, level);
  };
  return {
    appWillMount: note('appWillMount'),
    appDidMount: note('appDidMount'),
    appDidFinishLaunching: note('appDidFinishLaunching'),
    appWillUnmount: note('appWillUnmount'),
  };
};

async function start(extensions: Record<string, ExtensionRoot>) {
  const Root = new AppBuilder().setExtensions(extensions).build();
  const view = render(<Root appId={7} />);
  // The empty act lets the promises before the first drawing settle; without it the root would
  // still show nothing.
  await act(async () => {});
  return view;
}

const createDeferred = () => {
  let resolve = () => {};
  const promise = new Promise<void>((settle) => {
    // The executor runs at once, so the real function has replaced the empty one before the object
    // below is made.
    resolve = settle;
  });
  return { promise, resolve };
};

let consoleError: jest.SpyInstance;
beforeEach(() => {
  log.length = 0;
  // Clearing forgets the calls but keeps the rejection set above; a reset would drop that too.
  jest.mocked(reload).mockClear();
  consoleError = jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => consoleError.mockRestore());

test('hooks run by priority, then in the order of the registry, one phase after the other', async () => {
  const view = await start({
    last: createExtension('last', priorities.LAST),
    first: createExtension('first'),
    second: createExtension('second'),
    navigation: createExtension('navigation', after(priorities.NAVIGATION)),
    init: createExtension('init', priorities.INIT),
    store: createExtension('store', before(priorities.INIT)),
  });
  // Unmounting has to come before the check, as it is what calls appWillUnmount.
  view.unmount();
  const order = ['store', 'init', 'navigation', 'first', 'second', 'last'];
  const phases = ['appWillMount', 'appDidMount', 'appDidFinishLaunching', 'appWillUnmount'];
  // Four phases of six names make 24 entries: all of one phase, "store" to "last", come before the
  // next phase begins.
  expect(log).toEqual(phases.flatMap((phase) => order.map((name) => `${name} ${phase}`)));
  expect(consoleError).not.toHaveBeenCalled();
});

test('nothing is drawn until the held work and the slowest hook have ended', async () => {
  const work = createDeferred();
  const slow = createDeferred();
  // Rejected before the start even waits for it; the other promise alone must hold the start.
  holdStart(Promise.reject(new Error('a failure holds nothing up')));
  holdStart(work.promise);
  await start({
    quick: createExtension('quick'),
    slow: { appWillMount: () => slow.promise },
    drawn: { render: () => <Text>content</Text> },
  });
  expect(log).toEqual([]);
  await act(async () => work.resolve());
  expect(log).toEqual(['quick appWillMount']);
  expect(screen.queryByText('content')).toBeNull();
  await act(async () => slow.resolve());
  expect(screen.getByText('content')).toBeTruthy();
});

test('providers enclose all layers, the lowest priority outermost', async () => {
  const createProvider = (name: string) => (children: React.ReactElement) => (
    <View testID={name}>{children}</View>
  );
  await start({
    inner: { renderProvider: createProvider('inner'), render: () => <Text>above</Text> },
    store: { renderProvider: setPriority(createProvider('store'), priorities.STORE) },
    navigation: { render: setPriority(() => <Text>below</Text>, priorities.NAVIGATION) },
  });
  // The outermost node lies around all providers, so the first of them is looked for among its
  // children.
  const [store] = (screen.toJSON() as ReactTestRendererJSON).children!;
  expect(store).toMatchObject({
    props: { testID: 'store' },
    children: [
      {
        props: { testID: 'inner' },
        children: [{ children: ['below'] }, { children: ['above'] }],
      },
    ],
  });
});

const fail = () => {
  throw new Error('No configuration');
};

const isFailureShown = () => screen.queryByRole('alert') !== null;

// The last column lists what the other extension has still noted. A throw in appWillMount comes
// before its turn, as "broken" stands first in the registry; a rejection comes too late to keep
// its hook from being called.
test.each<[string, ExtensionRoot, string[]]>([
  ['appWillMount throws', { appWillMount: fail }, []],
  ['appWillMount rejects', { appWillMount: async () => fail() }, ['other appWillMount']],
  ['render throws', { render: fail }, ['other appWillMount']],
  ['appDidMount throws', { appDidMount: fail }, ['other appWillMount']],
])(
  'the start stops and says so, without the text of the program, when %s',
  async (_case, broken, calls) => {
    await start({ broken, other: createExtension('other') });
    expect(isFailureShown()).toBe(true);
    expect(screen.queryByText('No configuration')).toBeNull();
    // Taking down the failed start may call appWillUnmount, which isn't what is compared here.
    expect(log.filter((call) => call !== 'other appWillUnmount')).toEqual(calls);
  },
);

test.each<[string, ExtensionRoot]>([
  ['appDidFinishLaunching throws', { appDidFinishLaunching: fail }],
  ['appDidFinishLaunching rejects', { appDidFinishLaunching: async () => fail() }],
  ['appDidMount rejects', { appDidMount: async () => fail() }],
])('the app runs on when %s, and the extension is named', async (_case, broken) => {
  await start({ broken, other: createExtension('other') });
  expect(isFailureShown()).toBe(false);
  expect(log).toContain('other appDidFinishLaunching');
  expect(consoleError).toHaveBeenCalledWith(
    expect.stringContaining('of broken failed'),
    expect.objectContaining({ message: 'No configuration' }),
  );
});

test('a second start in one run calls no hook, and says so when the script cannot start anew', async () => {
  const Root = new AppBuilder().setExtensions({ only: createExtension('only') }).build();
  const first = render(<Root />);
  await act(async () => {});
  first.unmount();
  // Drops what the first run and its end have noted, so that any entry left must come from the
  // second mount.
  log.length = 0;
  render(<Root />);
  await act(async () => {});
  expect(log).toEqual([]);
  expect(isFailureShown()).toBe(true);
});

test('held work delays the restart of a kept script, but not for ever', async () => {
  jest.useFakeTimers();
  const Root = new AppBuilder().setExtensions({}).build();
  const first = render(<Root />);
  await act(async () => {});
  const work = createDeferred();
  // Held only after the first start is through, so it can delay nothing but the restart.
  holdStart(work.promise);
  first.unmount();
  render(<Root />);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(reload).not.toHaveBeenCalled();
  // 5000 and 6000 make 11000 milliseconds, past the 10000 that StartAnew waits at most, though the
  // work is still open.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(reload).toHaveBeenCalledTimes(1);
  work.resolve();
  jest.useRealTimers();
});

const List = () => null;

test('the app object gives each screen and theme its full name', async () => {
  let app: App | undefined;
  const theme = () => ({});
  await start({
    'acme.shop': { screens: { List }, themes: { bright: theme } },
    'acme.blog': {
      screens: { List },
      appWillMount(given) {
        app = given;
      },
    },
  });
  // Both extensions call their screen "List"; the registry's key in front keeps the two apart.
  expect(app?.getScreens()).toEqual({ 'acme.shop.List': List, 'acme.blog.List': List });
  expect(app?.getThemes()).toEqual({ 'acme.shop.bright': theme });
  expect(app?.props).toEqual({ appId: 7 });
});

test('a screen loads when it is first shown, not when the app starts', async () => {
  let app: App | undefined;
  const load = jest.fn(() => List);
  // A getter shows when the screen is read. It must be enumerable, or listing the names would miss
  // it; code that copies the values while listing would call it too early.
  await start({
    'acme.shop': {
      screens: Object.defineProperty({}, 'List', { enumerable: true, get: load }),
      appWillMount(given) {
        app = given;
      },
    },
  });
  expect(Object.keys(app!.getScreens())).toEqual(['acme.shop.List']);
  expect(load).not.toHaveBeenCalled();
  expect(app!.getScreens()['acme.shop.List']).toBe(List);
});
