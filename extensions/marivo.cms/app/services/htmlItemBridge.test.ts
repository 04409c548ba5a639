/*
 * Checks which senders count as the embedded page and what that page is answered. The store is a
 * stub whose dispatch hands out the token 'fresh', so the number of dispatch calls shows how often
 * a token was requested.
 */
import { ext as auth } from '~/extensions/marivo.auth/app/const';
import { answerPage, isFromPage } from './htmlItemBridge';

const page = 'https://courses.example/item.html?a=1';

// Protocol, host and port must all match, while the path is ignored. The text 'null' is no
// address, so it has no origin to compare.
test.each([
  ['https://courses.example', true],
  ['https://courses.example/other', true],
  ['http://courses.example', false],
  ['https://courses.example:8443', false],
  ['https://courses.example.evil.test', false],
  ['null', false],
])('a message from %s is answered: %p', (sender, isAnswered) => {
  expect(isFromPage(sender, page)).toBe(isAnswered);
});

const entry = { id: '1', data: { name: 'Rye' } };
const dispatch = jest.fn(async () => ({ payload: { data: { attributes: { token: 'fresh' } } } }));
const store = {
  dispatch: dispatch as never,
  // No transfer token is stored, so each request that names a right has to dispatch.
  getState: () => ({
    [auth()]: { transferTokens: {} },
    'trellik.i18n': { selectedLocale: 'de' },
  }),
};
const ask = (message: unknown) => answerPage(JSON.stringify(message), entry, store);

test('a page gets its entry, with a token only when it asks for rights', async () => {
  for (const permission of [undefined, null, '']) {
    const answer = await ask({ action: 'getProps', permission });
    expect(answer).toEqual({ ...entry, action_type: 'getProps' });
  }
  expect(dispatch).not.toHaveBeenCalled();
  expect(await ask({ action: 'getProps', permission: 'read_user' })).toEqual({
    ...entry,
    token: 'fresh',
    action_type: 'getProps',
  });
  expect(await ask({ action: 'getLanguage', permission: ['read_user'] })).toEqual({
    language: 'de',
    action_type: 'getLanguage',
  });
  // Once for the single name and once for the list; getLanguage fetches a token too, although its
  // answer leaves it out.
  expect(dispatch).toHaveBeenCalledTimes(2);
});

test('a page gets no answer to what it does not ask properly', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  // The first four have no action to read, the state holds no user, and 'dance' is unknown.
  for (const message of [{}, [], 5, null, { action: 'getUser' }, { action: 'dance' }]) {
    expect(await ask(message)).toBeUndefined();
  }
  expect(warn).not.toHaveBeenCalled();
  expect(await answerPage('not JSON', entry, store)).toBeUndefined();
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});
