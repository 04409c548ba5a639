// @ts-nocheck
import { wait } from '../hands';
import { startAsMember } from '../member';

export default {
  async 'a reward is paid for once, though the connection breaks before the answer'(phone) {
    await startAsMember(phone);
    await phone.restart({
      message: { messageId: '1', data: { open_type: 'reward_details', reward_id: '1001' } },
    });
    await phone.see('reward.action');
    await wait(1500); // what lies over a push's target closes first, and no member is faster
    await phone.press('reward.action');
    await phone.control('faults', [{ path: '/clients/*/bounties/redeem/', lost: true, times: 1 }]);
    await phone.press('reward.redeem');
    await phone.answerAlert('Einlösen');
    await phone.press('voucher.later');
    await phone.restart();
    await phone.press('tabBarItem.Tesmar Club');
    await phone.see('1140 Punkte');
  },
};
