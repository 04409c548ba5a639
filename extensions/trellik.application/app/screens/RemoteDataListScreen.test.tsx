/*
 * Checks when RemoteDataListScreen starts a load and whether it shows the list or the placeholder.
 * NewsScreen only counts its calls of fetchData, so nothing is really loaded; the tests play the
 * results by rendering the screen again with data in another load status. Kit components are
 * replaced by bare names, and focus and blur are fired by calling the listeners that the screen
 * registered.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { copyStatus, type LoadStatus } from '~/platform/resource-store';
import { RemoteDataListScreen } from './RemoteDataListScreen';

jest.mock('~/platform/kit', () => ({
  EmptyStateView: 'EmptyStateView',
  ListView: 'ListView',
  Screen: 'Screen',
  useComeback: () => {},
}));

const fetchData = jest.fn();

class NewsScreen extends RemoteDataListScreen {
  override fetchData() {
    fetchData();
  }
}

const VALID: LoadStatus = { validation: 'valid', busy: false, error: false };
const BUSY: LoadStatus = { validation: 'none', busy: true, error: false };
const FAILED: LoadStatus = { validation: 'invalid', busy: false, error: true };

/**
 * The status travels with the array itself, as the screen reads both from its data prop.
 */
const withStatus = (status: LoadStatus, data: object[] = []) => copyStatus(status, [...data]);

const listeners: Record<string, () => void> = {};
const navigation = {
  addListener(event: string, listener: () => void) {
    listeners[event] = listener;
    return () => {};
  },
};

function open(data?: object[]) {
  const createScreen = (shown?: object[]) => (
    <NewsScreen data={shown} next={jest.fn()} navigation={navigation} />
  );
  const view = render(createScreen(data));
  return {
    update: (next: object[]) => view.rerender(createScreen(next)),
    // Looked up on each call, since an update may replace the list with the placeholder.
    getContent: () =>
      (view.toJSON() as ReactTestRendererJSON).children?.[0] as ReactTestRendererJSON,
  };
}

beforeEach(() => {
  // The fake clock also drives performance.now(), by which the screen measures its pause after a
  // failure.
  jest.useFakeTimers();
  fetchData.mockClear();
});
afterEach(() => jest.useRealTimers());

// The last column counts the loads that the mount itself starts. A failed collection loads at once
// there, because no pause has begun yet, and an outdated one stays visible while it is loaded
// again.
test.each<[string, object[] | undefined, string, object, number]>([
  ['never loaded', undefined, 'ListView', { loading: true }, 1],
  ['loading', withStatus(BUSY), 'ListView', { loading: true }, 0],
  ['loaded', withStatus(VALID, [{ id: '1' }]), 'ListView', { loading: false }, 0],
  ['loaded and empty', withStatus(VALID), 'EmptyStateView', {}, 0],
  ['failed', withStatus(FAILED), 'EmptyStateView', {}, 1],
  [
    'outdated',
    withStatus({ ...VALID, modified: 0, expirationTime: 900 }, [{ id: '1' }]),
    'ListView',
    { loading: false },
    1,
  ],
])('a collection that is %s', (_case, data, type, props, loads) => {
  const content = open(data).getContent();
  expect(content).toMatchObject({ type, props });
  expect(fetchData).toHaveBeenCalledTimes(loads);
});

test('a failure starts the next load only after a while, on return to the screen, or by the member', () => {
  const screen = open();
  screen.update(withStatus(BUSY));
  act(() => jest.advanceTimersByTime(20_000));
  // The failure arrives at 20 s, after the pause begun with the load has run out. It starts a new
  // one until 30 s, so neither this update nor the next one loads.
  screen.update(withStatus(FAILED));
  screen.update(withStatus(FAILED));
  expect(fetchData).toHaveBeenCalledTimes(1);

  // The retry button calls fetchData directly and so passes over the pause.
  screen.getContent().props.onRetry();
  expect(fetchData).toHaveBeenCalledTimes(2);

  // Without a blur before it this focus is no return, so it loads nothing.
  listeners.focus();
  expect(fetchData).toHaveBeenCalledTimes(2);
  listeners.blur();
  listeners.focus();
  expect(fetchData).toHaveBeenCalledTimes(3);

  // The return at 20 s began a pause until 30 s. The clock now reaches exactly that, which is no
  // longer inside the pause, so the next update loads.
  act(() => jest.advanceTimersByTime(10_000));
  screen.update(withStatus(FAILED));
  expect(fetchData).toHaveBeenCalledTimes(4);
});
