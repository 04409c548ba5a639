/*
 * Checks which headers leave the app when the store's middleware and the request interceptor work
 * together, and when the middleware works alone. A mocked fetch records the requests; the
 * registered resources cover a plain loyalty request, one with headers of its own and one to
 * another host. The steps of the first test build on each other: the country stored and the
 * language chosen midway hold for the requests after them.
 */
import { API_ENDPOINT } from '~/config/servers';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { AsyncStorageUtils } from '~/extensions/marivo.pelnova/app/services/AsyncStorageUtils';
import { setLocale } from '~/extensions/trellik.i18n/app/state/actions';
import { registerInterceptor, request } from '~/platform/http';
import { find, registerResource } from '~/platform/resource-store';
import { createRequestInterceptor, loyaltyHeaderMiddleware } from './headers';

const send = jest.fn();
const ELSEWHERE = 'https://elsewhere.example/';
const OWN = { 'Accept-Language': 'fr', 'Pelnova-Country-Code': 'FR', Authorization: 'own' };

/** What the last request carried, by lower-case name. */
const getSent = () =>
  Object.fromEntries(
    [...new Headers(send.mock.calls.at(-1)[1].headers)].filter(([name]) => name !== 'accept'),
  );

registerResource({ schema: 'loyalty', request: { endpoint: `${API_ENDPOINT}/things/` } });
registerResource({
  schema: 'loyalty.own',
  request: { endpoint: `${API_ENDPOINT}/things/`, headers: OWN },
});
registerResource({ schema: 'elsewhere', request: { endpoint: ELSEWHERE } });

beforeEach(() => {
  globalThis.fetch = send;
  // Each call needs a new Response, since a body can be read only once.
  send.mockReset().mockImplementation(async () => new Response('{"data":[]}'));
});

test('each request names app, language and country; only the loyalty backend gets the token', async () => {
  const store = createAppStore({ token: 'secret', middleware: [loyaltyHeaderMiddleware] });
  const unregister = registerInterceptor(createRequestInterceptor(store.getState));
  const load = async (schema: string) => {
    await store.dispatch(find(schema));
    return getSent();
  };
  // No country is stored yet, so its header is missing.
  const names = { 'pelnova-app-id': '101', 'accept-language': 'de' };
  expect(await load('loyalty')).toEqual({ ...names, authorization: 'Token secret' });

  await AsyncStorageUtils.setItem('current_country', { cca2: 'AT', name: 'Österreich' });
  const all = { ...names, 'pelnova-country-code': 'AT' };
  expect(await load('elsewhere')).toEqual(all);
  // On the loyalty host the stored country and the token replace the resource's own `FR` and
  // `own`; its language stays.
  expect(await load('loyalty.own')).toEqual({
    ...all,
    'accept-language': 'fr',
    authorization: 'Token secret',
  });

  // This request bypasses the store and so the middleware; the interceptor leaves all three own
  // headers alone.
  await request(ELSEWHERE, { headers: OWN });
  expect(getSent()).toEqual({
    ...all,
    'accept-language': 'fr',
    'pelnova-country-code': 'FR',
    authorization: 'own',
  });

  store.dispatch(setLocale('en'));
  expect((await load('loyalty'))['accept-language']).toBe('en');
  await request(ELSEWHERE);
  expect(getSent()['accept-language']).toBe('en');
  // Left registered, it would go on reading the first store during the next test.
  unregister();
});

test('a guest sends an empty login', async () => {
  const store = createAppStore({ middleware: [loyaltyHeaderMiddleware] });
  await store.dispatch(find('loyalty'));
  expect(getSent().authorization).toBe('');
});
