/*
 * Runs redeemFiscalCode against a real app store with a faked `fetch`, to pin what the member sees
 * when the backend replies with nothing but a message. The redemption passes through placeOrder
 * and showFailure to a delayed alert, so the test has to run the timers before it can look at the
 * alert. The German texts are loaded because the title comes from them, while the message comes
 * from the answer itself.
 */
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { de } from '../translations/de';
import { redeemFiscalCode } from './redeemFiscalCode';

test('an answer that neither confirms nor refuses is shown with its own message', async () => {
  // The failure is shown through delayedAlert, so fake timers have to be in place before the
  // dispatch that sets its timer.
  jest.useFakeTimers();
  I18n.store({ de });
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  // The body has no `success`, so redeemFiscalCode takes the branch that turns the answer itself
  // into a failure of verdict 'failed'. It has no `code` either, which rules out the dialogs for a
  // repeat and for the scan limit.
  globalThis.fetch = async () => new Response('{"message":"Der Beleg ist zu alt."}');
  const dispatch = createAppStore({ appSettings: { client: '7' } }).dispatch as AppDispatch;
  await dispatch(redeemFiscalCode('_R1-AT1', { onDone: jest.fn() }));
  // Without this the alert would still be waiting for its timer and the list of calls would be
  // empty.
  await jest.runOnlyPendingTimersAsync();
  // The slice drops the buttons, whose handlers can't be compared by value. Comparing the whole
  // list also proves that there was exactly one alert.
  expect(alert.mock.calls.map((call) => call.slice(0, 2))).toEqual([
    ['Fehler', 'Der Beleg ist zu alt.'],
  ]);
});
