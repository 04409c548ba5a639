/*
 * Plays the life of an account against the server: login, profile changes, sign-up and logout,
 * with the refusals on the way. Requests name their member by `as`, and `control` changes a member
 * directly. Several tests change or log out anna and later ones use her again, so they need a
 * server on which nothing carries over from test to test.
 */
import { testServer } from '~/backend/testing/testServer';

/**
 * Asked for with this type, the profile comes under `data.attributes`; the last test asks without
 * it and reads `first_name` from the top of the body.
 */
const JSON_API = 'application/vnd.api+json';
const { ask, control } = testServer();

const logIn = (email: string, password = 'Kipferl2024') =>
  ask('/users/token/?client_id=101', {
    method: 'POST',
    body: { data: { type: 'marivo.auth.tokens', attributes: { email, password } } },
  });

it('answers all that the app loads after a login', async () => {
  const { body } = await logIn('anna@tesmar.example');
  expect(body.data).toMatchObject({
    type: 'marivo.auth.tokens',
    id: 'anna',
    attributes: { token: 'demo-anna' },
  });
  for (const path of [
    '/users/validate-session/?client_id=101',
    '/users/profile/?client_id=101',
    '/customer-relationships/client/101/',
    '/customer-relationships/shop/',
  ]) {
    expect(await ask(path, { as: 'anna' })).toMatchObject({ status: 200 });
  }
});

// A wrong password and an unknown address get the same code, so the answer doesn't tell which it
// was. The third row has the usual password and is still refused, with a code of its own.
it.each([
  ['anna@tesmar.example', 'falsch', 'SIGNUP_INVALID'],
  ['niemand@tesmar.example', 'Kipferl2024', 'SIGNUP_INVALID'],
  ['otto@tesmar.example', 'Kipferl2024', 'REQUEST_EMAIL_OTP'],
])('refuses %s with %s', async (email, password, code) => {
  expect(await logIn(email, password)).toMatchObject({
    status: 400,
    body: { success: false, code },
  });
});

it('keeps the fields that a profile change leaves out', async () => {
  const profile = '/users/profile/?client_id=101';
  // Only the street is sent. `updateUser` lays it over the old address, so the city must survive,
  // and the new email loses its verified mark.
  const change = { address: { street: 'Neue Gasse' }, email: 'anni@tesmar.example' };
  await ask(profile, {
    method: 'PATCH',
    as: 'anna',
    body: { data: { type: 'marivo.auth.user-profile', id: 'anna', attributes: change } },
  });
  const { body } = await ask(profile, { as: 'anna', accept: JSON_API });
  expect(body.data.attributes).toMatchObject({
    first_name: 'Anna',
    email: 'anni@tesmar.example',
    address: { street: 'Neue Gasse', city: 'Graz' },
    notificationpreferences: { is_email_verified: false },
  });
});

it('names the field that a profile change gets wrong', async () => {
  const answer = await ask('/users/profile/?client_id=101', {
    method: 'PATCH',
    as: 'anna',
    body: { email: 'petra@tesmar.example' },
  });
  // This address belongs to another member, so `setEmail` refuses it. The texts are listed under
  // the field's name, and their wording is left open here.
  expect(answer).toMatchObject({ status: 400, body: { data: { email: [expect.any(String)] } } });
});

it('starts a new member with no points and pays for the address that follows', async () => {
  const fields = { email: 'neu@tesmar.example', password: 'Semmel2024', birthday: '2001-03-05' };
  const { status, body } = await ask('/users/create/?client_id=101', {
    method: 'POST',
    body: { data: { type: 'marivo.auth.user-profile', attributes: fields } },
  });
  expect(status).toBe(201);
  // `createMember` uses the key as the user's id, so the id from the answer can stand for the
  // member in later requests.
  const as = body.data.id;
  const points = async () => (await ask('/customer-relationships/client/101/', { as })).body.points;
  expect(await points()).toBe(0);
  // Street, city and postcode are enough for `filledAttributes` to call an address complete; the
  // house number may be missing.
  const address = { street: 'Gasse', city: 'Graz', city_code: '8010' };
  const profile = await ask('/users/profile/?client_id=101', {
    method: 'PATCH',
    as,
    body: { address },
  });
  expect(profile.body.data.attributes.birthday).toBe('05.03.2001');
  // The birthday came with the sign-up, and `signUp` marks such fields as already awarded, so the
  // 50 points are for the address alone.
  expect(await points()).toBe(50);
});

it('forgets the token of a member who logs out', async () => {
  await ask('/users/logout/', { method: 'POST', as: 'anna' });
  expect(await ask('/customer-relationships/shop/', { as: 'anna' })).toMatchObject({
    status: 401,
    body: { code: 'INVALID_TOKEN' },
  });
  // The app logs out on a delivered answer only.
  expect(await ask('/users/validate-session/?client_id=101', { as: 'anna' })).toMatchObject({
    status: 200,
    body: { valid: false },
  });
});

it('tells the two ids apart', async () => {
  // The redeem paths take 7 and the profile takes 101, so 7 is an id in use elsewhere and must
  // still be refused here.
  for (const path of ['/clients/7/extensions/', '/users/profile/?client_id=7']) {
    expect(await ask(path, { as: 'anna' })).toMatchObject({
      status: 404,
      body: { code: 'UNKNOWN_CLIENT' },
    });
  }
});

it('overwrites a member for a test', async () => {
  // Points belong to the relationship and the first name to the user, yet both are sent in one
  // flat object.
  await control('member/anna', { points: 5, first_name: 'Anneliese' });
  expect((await ask('/customer-relationships/client/101/', { as: 'anna' })).body.points).toBe(5);
  const { body } = await ask('/users/profile/?client_id=101', { as: 'anna' });
  expect(body.first_name).toBe('Anneliese');
});
