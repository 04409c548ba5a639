import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { memo } from 'react';
import { FlatList, Text } from 'react-native';
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { afterInteractions } from '~/platform/device/interactions';
import {
  createResourceMiddleware,
  expire,
  loaded,
  registerResource,
  withResources,
} from '~/platform/resource-store';
import { FILTERED_BOUNTIES_SCHEMA } from '../../schemas';
import { reducer } from '../../state/reducer';
import { registerPointsAccount } from '../../state/registerPointsAccount';
import { registerUiComponent } from '../uiComponents';
import { GenericListScreen } from './GenericListScreen';

jest.mock('~/platform/device/interactions');
jest.mocked(afterInteractions).mockImplementation((task) => {
  Promise.resolve().then(task);
  return { cancel() {} };
});

registerPointsAccount();
registerResource({
  schema: FILTERED_BOUNTIES_SCHEMA,
  request: { endpoint: 'https://club.example/bounties/{?query*}', headers: {} },
});

const drawn = jest.fn();
registerUiComponent(
  'Offer',
  memo(({ item, prefix }: { item: { name: string }; prefix: string }) => {
    drawn(item.name);
    return <Text>{`${prefix} ${item.name}`}</Text>;
  }),
);

const offers = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({
    type: FILTERED_BOUNTIES_SCHEMA,
    id: String(from + index),
    attributes: { name: `offer ${from + index}` },
  }));

const requests: string[] = [];
let answer: (url: URL) => object | undefined;

function openList(props: object) {
  const settings = { navigation: { screens: { offers: { props } } } };
  const root = combineReducers({
    'marivo.auth': () => ({ extensionsettings: settings }),
    'marivo.loyalty': reducer,
    weather: (state = 0, action: { type: string }) => (action.type === 'rain' ? state + 1 : state),
  });
  const store = createStore(
    withResources(root as never),
    applyMiddleware(thunk, ...createResourceMiddleware()),
  );
  let isFocused = true;
  const listeners: Record<string, () => void> = {};
  const navigation = {
    isFocused: () => isFocused,
    addListener(event: string, listener: () => void) {
      listeners[event] = listener;
      return () => undefined;
    },
  } as never;
  const draw = () =>
    render(
      <NavigationContext.Provider value={navigation}>
        <GenericListScreen configurationKey="offers" navigation={navigation} />
      </NavigationContext.Provider>,
      { wrapper: withStore(store) },
    );
  const setFocused = (next: boolean) =>
    act(async () => {
      isFocused = next;
      listeners[next ? 'focus' : 'blur']();
    });
  return { store, draw, setFocused };
}

const list = () => screen.UNSAFE_getByProps({ initialNumToRender: 15, windowSize: 11 });
const reachEnd = () =>
  fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached', { distanceFromEnd: 0 });
const rewards = { dataType: 'REWARDS', uiComponentName: 'Offer', itemProps: { prefix: 'my' } };

beforeEach(() => {
  requests.length = 0;
  drawn.mockClear();
  globalThis.fetch = (async (url: string) => {
    requests.push(decodeURIComponent(url.split('?')[1]));
    const body = answer(new URL(url));
    return new Response(JSON.stringify(body ?? {}), { status: body ? 200 : 500 });
  }) as typeof fetch;
});

test('a thousand rows draw a few, and none anew when something else changes', async () => {
  const { store, draw } = openList(rewards);
  const params = { query: { filter: '{}', ordering: '' } };
  store.dispatch(loaded({ data: offers(1, 1000) }, FILTERED_BOUNTIES_SCHEMA, '', { params }));
  draw();
  expect(screen.getByText('my offer 1')).toBeOnTheScreen();
  expect(drawn.mock.calls.length).toBeLessThan(50);

  drawn.mockClear();
  await act(async () => store.dispatch({ type: 'rain' }));
  expect(drawn).not.toHaveBeenCalled();
  expect(requests).toEqual([]);
});

test('loads once, and its next page when the member sees the end', async () => {
  answer = (url) =>
    url.searchParams.has('page')
      ? { data: offers(16, 20), links: {} }
      : { data: offers(1, 15), links: { next: 'https://club.example/bounties/?page=2' } };
  openList({ ...rewards, pageSize: 15 }).draw();
  await act(async () => {});
  expect(requests).toHaveLength(1);
  expect(requests[0]).toContain('limit=15');

  await act(async () => reachEnd());
  expect(requests.slice(1)).toEqual(['page=2']);
  expect(list().props.data).toHaveLength(20);
});

test('rewards that a redemption has changed behind a details screen load on the return', async () => {
  answer = () => ({ data: offers(1, 2) });
  const { store, draw, setFocused } = openList(rewards);
  draw();
  await act(async () => {});
  await setFocused(false);
  await act(async () => store.dispatch(expire(FILTERED_BOUNTIES_SCHEMA)));
  expect(requests).toHaveLength(1);
  await setFocused(true);
  expect(requests).toHaveLength(2);
});

test('tells a failed list from an empty one, and loads a failed one again when pulled', async () => {
  answer = () => undefined;
  openList({ ...rewards, dataErrorText: 'Failed', dataNotAvailableText: 'Empty' }).draw();
  expect(screen.queryByText('Empty')).toBeNull();
  await act(async () => {});
  expect(screen.getByText('Failed')).toBeOnTheScreen();
  expect(requests).toHaveLength(1);

  answer = () => ({ data: [] });
  await act(async () => list().props.refreshControl.props.onRefresh());
  expect(requests).toHaveLength(2);
  expect(screen.getByText('Empty')).toBeOnTheScreen();
});

test('the filter panel tells the first load what to ask for', async () => {
  answer = () => ({ data: offers(1, 2) });
  const filters = [{ attribute: 'kind', type: 'text', default: 'bread', visible: false }];
  openList({ ...rewards, filters }).draw();
  await act(async () => {});
  expect(requests).toHaveLength(1);
  expect(requests[0]).toContain('filter={"kind":"bread"}');
  expect(screen.queryByText('Filter')).toBeNull();
});

test('a source that nobody has registered shows an empty list', async () => {
  openList({ dataType: 'rewards', uiComponentName: 'Offer', dataNotAvailableText: 'Empty' }).draw();
  await act(async () => reachEnd());
  expect(screen.getByText('Empty')).toBeOnTheScreen();
  expect(requests).toEqual([]);
});
