/*
 * Checks that a push or a link which starts the app leads to the details of a reward. Members log
 * in first and start again with the target; the guest starts with it, so it has to outlast the
 * login.
 */
import { logIn } from './member.mjs';

const reward = { open_type: 'reward_details', reward_id: '1002' };

/** On phones the push or link is known long before the first answer of the server. */
const slowDown = (phone) => phone.control('faults', [{ path: '*', delay: 300 }]);

async function openMember(phone) {
  await phone.start();
  await logIn(phone);
  await phone.press('Später');
  await phone.see('Anna Berger');
  // Slowed down last, so the delay of 300 ms meets the restart and not this login.
  await slowDown(phone);
}

export default {
  async 'a tapped push starts the app with its target'(phone) {
    await openMember(phone);
    await phone.restart({ message: { messageId: '1', data: reward } });
    await phone.see('reward.details');
  },

  async 'a link starts the app with its target'(phone) {
    await openMember(phone);
    // The target travels as JSON in one parameter, so it is encoded: `{"` becomes `%7B%22`.
    const data = encodeURIComponent(JSON.stringify(reward));
    await phone.restart({ link: `${phone.server}/l?data=${data}` });
    await phone.see('reward.details');
  },

  async 'a guest who tapped a push sees its target after the login'(phone) {
    await phone.start({ message: { messageId: '1', data: reward } });
    await logIn(phone);
    await phone.press('Später');
    await phone.see('reward.details');
  },
};
