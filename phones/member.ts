// What most journeys of a member begin with.
import type { Launch, Phone, Request } from './types';

const PASSWORD = 'Kipferl2024';

/** The first start on a phone. */
export async function startAsGuest(phone: Phone, how?: Launch) {
  await phone.start(how);
  await phone.press('introPager.skip');
}

export async function logIn(phone: Phone, member = 'anna') {
  await phone.press('Hier einloggen');
  await phone.suggest('auth.input.email', `${member}@tesmar.example`);
  await phone.type('auth.input.password', PASSWORD);
  await phone.press('auth.input.login');
}

/** Starts the app and logs in; the question about pushes is put off. */
export async function startAsMember(phone: Phone, member?: string) {
  await startAsGuest(phone);
  await logIn(phone, member);
  await phone.press('Später');
  await phone.see('tabBarItem.Mehr');
}

/** Goes down the menu, title by title. */
export async function openMenu(phone: Phone, ...titles: string[]) {
  await phone.press('tabBarItem.Mehr');
  for (const title of titles) await phone.press(title);
}

/** A request that the app has sent or still sends. */
export const findRequest = (phone: Phone, method: string, end: string): Promise<Request> =>
  phone.until(
    () => phone.requests.find(({ method: sent, url }) => sent === method && url.includes(end)),
    `${method} ${end}`,
  );
