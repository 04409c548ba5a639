/*
 * Redeems a reward that is sent by post and corrects the postcode on the way. The stored one,
 * "A-1010", has six characters and the typed one four, so the field must give up the old text for
 * the new.
 */
import { findRequest, startAsMember } from '../member';
import type { Scenarios } from '../types';

export const ios = {
  async 'a reward goes to another address than the stored one, whose postcode is too long'(phone) {
    const address = {
      street: 'Hauptstraße',
      street_number: '1',
      city: 'Wien',
      city_code: 'A-1010',
    };
    await phone.control('member/anna', { address });
    await startAsMember(phone);
    await phone.press('tabBarItem.Tesmar Club');
    await phone.press('Brotsackerl aus Leinen');
    await phone.press('Einlösen');
    await phone.type('address.cityCode', '1020');
    await phone.press('Einlösen');
    await phone.answerAlert('OK');
    const { body } = await findRequest(phone, 'POST', '/redeem/');
    // Read from the request, because the screen could show the new postcode while the old one is
    // sent.
    if (!String(body).includes('1020')) throw new Error(`No new postcode in ${body}`);
  },
} satisfies Scenarios;
