/*
 * Runs the real `useEntryForm` against a small Redux store, with the actions, the selectors and
 * the way out of the screen mocked. `open` builds the form and hands back `save`, whose recorded
 * calls show what would be sent and hold the `onLate` callbacks. The tests cover an entry changed
 * elsewhere, a failed reload and an answer that comes late.
 */
import { act, renderHook } from '@testing-library/react-native';
import { applyMiddleware, createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { Alert } from '~/platform/kit';
import { fetchCmsModelInstances } from '../state/actions';
import { getCmsModel, getCmsModelInstance } from '../state/selectors';
import type { CmsModel, CmsModelInstance } from '../state/types';
import { useEntryForm } from './useEntryForm';

jest.mock('../state/actions');
jest.mock('../state/selectors');
/**
 * Jest lifts `jest.mock` above the imports, and its factory may use an outer variable like this
 * one because the name starts with `mock`.
 */
const mockLeave = jest.fn();
jest.mock('~/extensions/trellik.navigation/app/services/leaveScreen', () => ({
  useLeaveScreen: () => mockLeave,
}));

const model = {
  id: '1',
  key: 'recipes',
  definition: { fields: ['title', 'minutes'].map((key) => ({ key, name: key, type: 'text' })) },
} as CmsModel;
const createEntry = (minutes: string): CmsModelInstance => ({
  id: '7',
  data: { title: 'Rye', minutes },
});

/** A form on a phone, whose backend holds the entry that `load` gives. */
function open(instance?: CmsModelInstance, load = async () => createEntry('45')) {
  jest.mocked(getCmsModel).mockImplementation((state: any) => state.model);
  // Undefined until a load has been dispatched; until then the hook falls back on the `instance`
  // it was given.
  jest.mocked(getCmsModelInstance).mockImplementation((state: any) => state.entry);
  jest
    .mocked(fetchCmsModelInstances)
    .mockReturnValue((async (dispatch: any) =>
      dispatch({ entry: await load(), type: 'loaded' })) as never);
  // Each action's properties except `type` are merged into the state, so `{ type: 'loaded', model
  // }` sets `model` and leaves `entry` alone.
  const store = createStore(
    (state: object = { model: {} }, { type: _, ...loaded }: any) => ({ ...state, ...loaded }),
    applyMiddleware(thunk),
  );
  // Giving false means that the outcome is unknown, so the form stays open after a submit and only
  // `onLate` can lead out of it.
  const save = jest.fn((_data: object, _onLate: () => void) => async () => false);
  const options = { cmsModelKey: 'recipes', instance, texts: 'cmsEditScreen' as const, save };
  const { result } = renderHook(() => useEntryForm(options), { wrapper: withStore(store) });
  // The model comes after the first render, so the form starts without fields and has to pick them
  // up later.
  act(() => {
    store.dispatch({ type: 'loaded', model } as never);
  });
  const change = (key: string, value: string) => act(() => result.current.change(key, value));
  const submit = () => act(async () => result.current.submit());
  return { result, save, change, submit };
}

beforeEach(() => {
  jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  mockLeave.mockClear();
});

test('only what was entered changes an entry that has changed elsewhere meanwhile', async () => {
  let minutes = '90';
  const form = open(createEntry('90'), async () => createEntry(minutes));
  form.change('title', 'Wheat');
  // `load` reads this variable when it is called, so the reload during the submit finds 45 where
  // the form was opened with 90.
  minutes = '45';
  await form.submit();
  expect(form.save.mock.calls[0][0]).toEqual({ title: 'Wheat', minutes: '45' });
  expect(form.result.current.values).toEqual({ title: 'Wheat', minutes: '45' });
});

test('an entry that cannot be loaded is not sent, and what was entered stays', async () => {
  const form = open(createEntry('90'), () => Promise.reject(new Error('offline')));
  form.change('title', 'Wheat');
  await form.submit();
  expect(form.save).not.toHaveBeenCalled();
  // One alert, for the submit: a failed refresh in the background is only logged.
  expect(Alert.alert).toHaveBeenCalledTimes(1);
  expect(form.result.current.values.title).toBe('Wheat');
});

test('a new entry that turns out to have arrived leaves the form unless more was entered', async () => {
  const form = open();
  form.change('title', 'Rye');
  await form.submit();
  const [, onLate] = form.save.mock.calls[0];
  // This replaces the `changes` object that the first submit remembered, so its `onLate` finds
  // newer input and must neither clear the form nor leave.
  form.change('minutes', '45');
  act(onLate);
  expect(mockLeave).not.toHaveBeenCalled();
  expect(form.result.current.values).toEqual({ title: 'Rye', minutes: '45' });

  await form.submit();
  // Nothing was entered after the second submit, so its callback still finds the same `changes`
  // and leaves.
  act(form.save.mock.calls[1][1]);
  expect(mockLeave).toHaveBeenCalledTimes(1);
});
