import { act, renderHook } from '@testing-library/react-native';
import { createStore } from 'redux';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { getCmsModel } from '../state/selectors';
import type { CmsModel } from '../state/types';
import { useEntryForm } from './useEntryForm';

jest.mock('../state/selectors');
jest.mock('~/extensions/trellik.navigation/app/services/leaveScreen', () => ({
  useLeaveScreen: () => jest.fn(),
}));

const model = {
  id: '1',
  key: 'recipes',
  definition: { fields: ['title', 'note'].map((key) => ({ key, name: key, type: 'text' })) },
} as CmsModel;

test('fields that come after the form has opened bring the stored entry, and edits stay', () => {
  jest.mocked(getCmsModel).mockImplementation((state: any) => state ?? {});
  const store = createStore((_: unknown, action: any) => action.model ?? {});
  const save = jest.fn(() => ({ type: 'save' }));
  const { result } = renderHook(
    () =>
      useEntryForm({
        cmsModelKey: '',
        instance: { id: '7', data: { title: 'Rye', note: 'Dark' } },
        texts: 'cmsEditScreen',
        save: save as never,
      }),
    {
      wrapper: withStore(store),
    },
  );
  act(() => {
    store.dispatch({ type: 'loaded', model } as never);
  });
  act(() => result.current.change('title', 'Wheat'));
  act(() => result.current.submit());
  expect(save).toHaveBeenCalledWith({ title: 'Wheat', note: 'Dark' }, expect.any(Function));
});
