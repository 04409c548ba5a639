/*
 * Starts the demo configuration with various settings and stored choices and checks which theme
 * comes out. `start` fills a real store, runs both start hooks in order and returns the outcome;
 * the table supplies the cases. Each case also checks the style, the init queue and whether a
 * selection was dispatched.
 */
import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { readDemoConfiguration } from '~/config/demo';
import {
  CONFIGURATION_SCHEMA,
  CONFIGURATION_TAG,
} from '~/extensions/trellik.application/app/const';
import { reducer as application } from '~/extensions/trellik.application/app/state/reducer';
import { Appearance } from '~/platform/device/system';
import { resolveVariable } from '~/platform/kit';
import { createResourceMiddleware, loaded, withResources } from '~/platform/resource-store';
import { ext } from './const';
import { appDidMount, appWillMount } from './lifecycle';
import { SELECT_THEME } from './state/actions';
import { reducer } from './state/reducer';
import { getActiveTheme, getAppStyle } from './state/selectors';

/**
 * Used both as a canonical name, under which the resolver is registered, and as the id of the
 * theme that most cases expect.
 */
const CANONICAL_NAME = 'marivo.vastane.vastane';

const getBackground = (theme: string) =>
  readDemoConfiguration('http://server').included.find(({ id }) => id === theme)?.attributes
    .settings.variables.backgroundColor;

/** A start of the demo app, whose second theme has the id "dark". */
function start({ stored, settings = {} }: { stored?: string; settings?: object } = {}) {
  const document = readDemoConfiguration('http://server');
  const record = document.included.find(({ id }) => id === ext())!;
  Object.assign(record.attributes.settings, settings);

  const actions: string[] = [];
  const rootReducer = combineReducers({ 'trellik.application': application, [ext()]: reducer });
  // The recorder stands last, so it notes only what gets past thunk and the resource middleware.
  const store = legacy_createStore(
    withResources(rootReducer as any),
    applyMiddleware(thunk, ...createResourceMiddleware(), () => (next) => (action: any) => {
      actions.push(action.type);
      return next(action);
    }),
  ) as any;
  // The choice enters the state before the themes do, so an id that names no theme, such as
  // 'gone', can be stored too.
  if (stored) store.dispatch({ type: SELECT_THEME, payload: stored });
  store.dispatch(loaded(document, CONFIGURATION_SCHEMA, CONFIGURATION_TAG));
  // Forgets the preparation above, so that the list holds only what the start hooks dispatch.
  actions.length = 0;

  // One resolver serves both themes, because `appDidMount` looks it up by canonical name and not
  // by id.
  const app: any = {
    getStore: () => store,
    getThemes: () => ({
      [CANONICAL_NAME]: () => ({ background: resolveVariable('backgroundColor') }),
    }),
  };
  // The resolvers must be in the state before `appDidMount`, which passes over themes that have
  // none.
  appWillMount(app);
  appDidMount(app);
  const state = store.getState();
  return { actions, theme: getActiveTheme(state)?.id, style: getAppStyle(state), state };
}

afterEach(() => jest.restoreAllMocks());

const byScheme = { autoSelectEnabled: true, darkThemeId: 'dark', lightThemeId: CANONICAL_NAME };

test.each([
  ['the configured theme at first', {}, 'light', CANONICAL_NAME],
  ["the member's choice after a restart", { stored: 'dark' }, 'light', 'dark'],
  ["the phone's colour scheme when set up so", { settings: byScheme }, 'dark', 'dark'],
  [
    "the member's choice over the colour scheme",
    { stored: CANONICAL_NAME, settings: byScheme },
    'dark',
    CANONICAL_NAME,
  ],
  [
    'the configured theme for a scheme without theme',
    { settings: { autoSelectEnabled: true } },
    'dark',
    CANONICAL_NAME,
  ],
  ['the configured theme when the chosen one is gone', { stored: 'gone' }, 'light', CANONICAL_NAME],
] as const)('starts with %s', (_, options, scheme, expected) => {
  // Has to be set before `start`, since the colour scheme is read while the hooks run.
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(scheme);
  const { theme, style, state, actions } = start(options);
  expect(theme).toBe(expected);
  expect(style).toEqual({ background: getBackground(expected) });
  expect(state['trellik.application'].appInitQueue).toMatchObject({ [ext()]: true });
  // A first start records its theme as the selection. With a stored choice the theme is only
  // applied, even when the stored id is gone and another theme takes its place.
  expect(actions.includes(SELECT_THEME)).toBe(!('stored' in options));
});
