/*
 * Builds a small Redux store for tests from the loyalty and pelnova reducers, with thunks and the
 * resource middleware. It also replaces the global fetch, which stays replaced until something
 * else sets it. Requests are noted before they are answered, so `requests` lists the failed ones
 * too.
 */
import { applyMiddleware, combineReducers, createStore, type Reducer } from 'redux';
import { thunk } from 'redux-thunk';
import { reducer as pelnova } from '~/extensions/marivo.pelnova/app/state/reducer';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { keepApp } from '~/extensions/trellik.state/app/getApp';
import type { App } from '~/platform/app-builder';
import { createResourceMiddleware, withResources } from '~/platform/resource-store';
import { ext } from '../const';
import { registerResources } from '../registerResources';
import { reducer } from '../state/reducer';

interface Answer {
  status?: number;
  body: unknown;
}

/**
 * The loyalty state with a network that answers by hand: `answer` gets method and path of each
 * request, and gives nothing for a lost connection.
 */
export function createTestStore(answer: (request: string) => Answer | undefined) {
  const requests: string[] = [];
  globalThis.fetch = (async (url: string, { method = 'GET' }: RequestInit = {}) => {
    // Cuts everything up to /api/v1 and decodes the rest: a GET for a url ending in
    // /api/v1/clients/5/ becomes "GET /clients/5/".
    const request = `${method} ${decodeURIComponent(url.replace(/^.*\/api\/v1/, ''))}`;
    requests.push(request);
    const found = answer(request);
    // fetch itself rejects with a TypeError when the network fails.
    if (!found) throw new TypeError('no route');
    return new Response(JSON.stringify(found.body), { status: found.status ?? 200 });
  }) as typeof fetch;

  // The kept app has no store, so tests work through the returned dispatch and getState.
  keepApp({ props: { appId: 101 }, getStore: () => null } as unknown as App);
  registerResources();
  const store = createStore(
    withResources(combineReducers({ [ext()]: reducer, 'marivo.pelnova': pelnova }) as Reducer),
    applyMiddleware(thunk, ...createResourceMiddleware()),
  );
  return { dispatch: store.dispatch as AppDispatch, getState: store.getState, requests };
}
