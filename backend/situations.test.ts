/*
 * Checks over requests that a test server can be put into a situation and answers accordingly.
 * Where a state is needed, control sets it and ask then reads the outcome as the app would, with
 * the option as naming the member. The tests cover settings, faults, the request log, browser
 * headers, separate state and the addresses in the data.
 */
import { testServer } from '~/backend/testing/testServer';
import { World } from '~/backend/world';

const { ask, control, url } = testServer();
/**
 * Only the test on separate state uses this second server.
 */
const other = testServer('http://localhost:8788');
/**
 * A function, so that each call fetches the settings anew after a control call has changed them.
 */
const extensions = async () => (await ask('/clients/101/extensions/')).body;

it('serves the settings of a profile with a patch on top', async () => {
  await control('settings', {
    profile: 'maintenance',
    patch: { extensions: { auth: { otpConfig: null, current_tos_version: 3 } } },
  });
  const { application, auth } = await extensions();
  expect(application.maintenance_mode.enabled).toBe(true);
  // enable_facebook_login is not in the patch, so finding it shows that auth was joined and not
  // replaced.
  expect(auth).toMatchObject({ current_tos_version: 3, enable_facebook_login: true });
  // null in a patch removes the key instead of storing null.
  expect(auth).not.toHaveProperty('otpConfig');
  await control('reset');
  expect((await extensions()).application.maintenance_mode.enabled).toBe(false);
  expect(await control('settings', { profile: 'gibtsnicht' })).toMatchObject({ status: 404 });
});

it('answers as often as asked with a fault', async () => {
  await control('faults', [
    { method: 'GET', path: '/clients/*/extensions/', status: 502, raw: '<h1>Bad gateway</h1>' },
    { path: '/users/*', drop: true, times: 1 },
  ]);
  expect(await ask('/clients/101/extensions/')).toMatchObject({
    status: 502,
    body: '<h1>Bad gateway</h1>',
  });
  // The fault has times: 1, so the first call is cut off and uses it up, and the second gets a
  // normal 200.
  const validate = () => ask('/users/validate-session/?client_id=101');
  await expect(validate()).rejects.toThrow('cut');
  expect((await validate()).status).toBe(200);
});

it('serves null for whatever may be empty', async () => {
  const profile = async () => (await ask('/users/profile/?client_id=101', { as: 'anna' })).body;
  const before = await profile();
  await control('faults', [{ path: '/api/*', nulls: 'values', times: 1 }]);
  // With 'values' the address stays a record and its city is null; with 'fields' below, the
  // address itself is null. The id survives both.
  expect(await profile()).toMatchObject({
    id: before.id,
    email: null,
    address: { city: null },
  });
  await control('faults', [{ path: '/api/*', nulls: 'fields', times: 1 }]);
  expect(await profile()).toMatchObject({ id: before.id, email: null, address: null });
  // Both faults are used up by now, and equality with the first reading shows that they changed
  // only the answers and not the stored member.
  expect(await profile()).toEqual(before);
});

it('says the same in other words', async () => {
  await control('faults', [{ path: '/api/*', otherWords: true }]);
  const profile = '/users/profile/?client_id=101';
  expect(await ask('/users/validate-session/?client_id=101', { as: 'nobody' })).toMatchObject({
    status: 401,
    body: { detail: expect.any(String) },
  });
  expect((await ask(profile, { as: 'anna' })).body).toMatchObject({ id: null });

  const change = { method: 'PATCH', as: 'anna', body: { first_name: 'Annika' } };
  expect(await ask(profile, change)).toMatchObject({ status: 204, body: '' });
  // The 204 before it has no body, so only another reading can show that the change was made.
  expect((await ask(profile, { as: 'anna' })).body).toMatchObject({ first_name: 'Annika' });

  const redeem = (bounty_id: string) =>
    ask('/clients/7/bounties/redeem/', { method: 'POST', as: 'anna', body: { bounty_id } });
  const taken = await redeem('1001');
  expect(taken).toMatchObject({
    status: 201,
    body: { fetched_bounty: { id: expect.any(Number), bounty: { id: '1001' } } },
  });
  expect(taken.body.fetched_bounty.bounty).not.toHaveProperty('redeem_count');
  // A refusal stays one: its code is all that the app goes by.
  const refusal = { success: false, code: 'BOUNTY_NOT_REDEEMABLE' };
  expect(await redeem('1012')).toMatchObject({ status: 200, body: refusal });
});

it('logs what the app has sent', async () => {
  await ask('/messaging/message-event/', {
    method: 'POST',
    as: 'anna',
    body: { type: 'push_clicked' },
  });
  const { body } = await ask(`${url}/__test/requests`);
  // toMatchObject also compares the length of a list, so the log must hold this one request and
  // not the reading of the log itself.
  expect(body).toMatchObject([
    { method: 'POST', status: 200, body: { type: 'push_clicked' }, path: expect.any(String) },
  ]);
});

it('lets a browser send the headers of the app', async () => {
  // A browser sends this preflight without a login, so it has to get 204 where the plain GET below
  // gets 401.
  const { response } = await ask('/users/profile/?client_id=101', { method: 'OPTIONS' });
  expect(response.status).toBe(204);
  expect(response.headers.get('access-control-allow-headers')).toContain('Pelnova-App-Id');
  const refused = await ask('/users/profile/?client_id=101');
  expect(refused).toMatchObject({ status: 401 });
  // Without this header on the refusal too, a browser would hide the 401 from the calling code.
  expect(refused.response.headers.get('access-control-allow-origin')).toBe('*');
});

it('keeps the state of two servers apart', async () => {
  await control('member/anna', { points: 1 });
  const balance = ({ body }: { body: { points: number } }) => body.points;
  const path = '/customer-relationships/client/101/';
  expect(balance(await ask(path, { as: 'anna' }))).toBe(1);
  // With shared state this would be 1 as well; 1240 is the balance that the control call on the
  // first server left alone.
  expect(balance(await other.ask(path, { as: 'anna' }))).toBe(1240);
});

it('has every picture, page and file that its data names', async () => {
  // JSON.stringify drops a key whose value is undefined, so the configuration is not searched.
  const data = JSON.stringify({ ...new World(url), configuration: undefined });
  // The match ends at a quote, backslash, angle bracket or space, so an address inside markup is
  // cut at the right place. The set asks for a repeated address once.
  const addresses = new Set(data.match(/http:\/\/localhost:\d+\/(files|web)\/[^"\\<> ]+/g));
  // Keeps the test from passing on an empty or short list if the pattern stops matching.
  expect(addresses.size).toBeGreaterThan(150);
  const missing = [];
  for (const address of addresses) {
    // Removes one full stop or comma that belongs to the sentence around the address: a.html.
    // becomes a.html.
    const { status } = await ask(address.replace(/[.,]$/, ''));
    if (status !== 200) missing.push(address);
  }
  expect(missing).toEqual([]);
});
