// @ts-nocheck
// What most journeys of a member begin with.

const PASSWORD = 'Kipferl2024';

/** The first start on a phone. */
export async function startAsGuest(phone, how) {
  await phone.start(how);
  await phone.press('introPager.skip');
}

export async function logIn(phone, member = 'anna') {
  await phone.press('Hier einloggen');
  await phone.suggest('auth.input.email', `${member}@tesmar.example`);
  await phone.type('auth.input.password', PASSWORD);
  await phone.press('auth.input.login');
}

/** Starts the app and logs in; the question about pushes is put off. */
export async function startAsMember(phone, member) {
  await startAsGuest(phone);
  await logIn(phone, member);
  await phone.press('Später');
  await phone.see('tabBarItem.Mehr');
}

/** Goes down the menu, title by title. */
export async function openMenu(phone, ...titles) {
  await phone.press('tabBarItem.Mehr');
  for (const title of titles) await phone.press(title);
}

/** A request that the app has sent or still sends. */
export const findRequest = (phone, method, end) =>
  phone.until(
    () => phone.requests.find(({ method: sent, url }) => sent === method && url.includes(end)),
    `${method} ${end}`,
  );
