// @ts-nocheck
import { startAsMember } from '../member';

export default {
  async 'a pleased member reviews the app and invites a friend'(phone) {
    await startAsMember(phone);
    phone.tapPush({ data: { open_type: 'appstore_rating' } });
    await phone.press('ratingPicker.confirm');
    await phone.until(() => phone.left.includes('review'), "the store's question");
    await phone.press('Freunde einladen');
    await phone.press('invite.copy');
    await phone.until(() => phone.clipboard === 'ANNA12', 'the code in the clipboard');
    if (phone.os === 'ios') await phone.answerAlert('OK');
    await phone.press('Einladung versenden');
    const { message } = await phone.until(() => phone.shared[0], 'the share sheet');
    if (!message.includes('ANNA12')) throw new Error(`No code in "${message}"`);
  },
};
