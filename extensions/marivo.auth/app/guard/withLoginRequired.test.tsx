import { act, render } from '@testing-library/react-native';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { fetchNetInfoStatus } from '~/extensions/marivo.pelnova/app/state/actions';
import { setNavigationInitialized } from '~/extensions/trellik.navigation/app/state/actions';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { openLogin } from './openLogin';
import { withLoginRequired } from './withLoginRequired';

jest.mock('./openLogin', () => ({ openLogin: jest.fn() }));

const OPEN = { id: 'news' };
const PROTECTED = { id: 'news', settings: { trellikAuth: { protected: true } } };

test.each([
  ['a screen of its own', {}, OPEN, {}, false],
  ['a screen that needs the login', {}, OPEN, { loginRequired: true }, true],
  ['a protected entry of the menu', {}, PROTECTED, {}, true],
  ['any screen of a closed app', { allScreensProtected: true }, OPEN, {}, true],
  [
    'the login of a closed app',
    { allScreensProtected: true },
    OPEN,
    { loginRequired: false },
    false,
  ],
])('a guest at %s', async (_, configuration, shortcut, marks, isAsked) => {
  jest.mocked(openLogin).mockClear();
  const store = createAppStore({ configuration });
  store.dispatch(setNavigationInitialized());
  await fetchNetInfoStatus();
  let focus = () => {};
  const navigation = {
    addListener: (_event: string, listener: () => void) => {
      focus = listener;
      return () => {};
    },
  };
  const Screen = withLoginRequired(Object.assign(() => null, marks));
  const route = { key: 'news', name: 'News', params: { shortcut } };
  render(<Screen navigation={navigation} route={route} />, { wrapper: withStore(store) });
  act(focus);
  expect(openLogin).toHaveBeenCalledTimes(isAsked ? 1 : 0);
});
