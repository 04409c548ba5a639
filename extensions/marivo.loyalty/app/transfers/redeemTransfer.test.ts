/*
 * Runs redeemTransfer against a faked backend and compares the German texts, with refusals coming
 * both under status 200 and under 400.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { answer } from '~/platform/http/testing/answer';
import { createAppStore } from '../testing/createAppStore';
import { de } from '../translations/de';
import { redeemTransfer } from './redeemTransfer';

test.each([
  [{ status: 'REDEEMED', points: 25, code: 'K-7' }, 200, /25 Punkte erhalten/],
  [{ status: 'EXPIRED', code: 'EXPIRED' }, 200, /abgelaufen/],
  [{ status: 'ERROR', errorCode: 'EXPIRED' }, 200, /abgelaufen/],
  [{ code: 'EXPIRED' }, 400, /abgelaufen/],
])("the answer %j to a friend's link", async (body, status, text) => {
  globalThis.fetch = jest.fn(async () => answer(body, status)) as never;
  const { dispatch } = createAppStore();
  // The patterns are German, so these texts have to be in place before the redemption builds its
  // result.
  I18n.store({ de });
  const { title, message } = await dispatch(redeemTransfer('t-1') as never);
  expect(`${title} ${message}`).toMatch(text);
});
