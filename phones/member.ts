// Steps that many journeys of a member share.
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

/** Logs in with Google, Apple or Facebook, and accepts the terms that come first. */
export async function signInWith(phone: Phone, service: string) {
  await phone.press(`Mit ${service} anmelden`);
  await acceptTerms(phone);
}

export async function acceptTerms(phone: Phone) {
  await phone.press('tosModal.checkbox');
  await phone.press('button.tosModalAccept');
}

/** The app starts anew for it. */
export async function logOut(phone: Phone) {
  await openMenu(phone, 'Schaufenster', 'App', 'Abmelden');
  await phone.untilRestarted();
  await phone.see('Hier einloggen');
}

/** The address that opens the app with a target, such as a reward. */
export const toLink = (phone: Phone, target: object) =>
  `${phone.server}/l?data=${encodeURIComponent(JSON.stringify(target))}`;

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
