/*
 * Checks the message handed to the alert for waits with days, without days, and for values that
 * are no number.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { showAlertWithTime } from './showAlertWithTime';

// 93784 is one day of 86400 and 7384 more: 2 hours, 3 minutes, 4 seconds. '3600' is a text, so no
// time is told.
test.each([
  [93784, '1 Tag und 02:03:04'],
  [172800, '2 Tage und 00:00:00'],
  [0, 'in 00:00:00'],
  ['3600', 'später'],
  [undefined, 'später'],
])('a wait of %p seconds is told as "%s"', (seconds, text) => {
  I18n.store({
    en: {
      title: 'Bitte warten',
      wait: {
        zero: 'in {{waitTime}}',
        one: '1 Tag und {{waitTime}}',
        other: '{{count}} Tage und {{waitTime}}',
      },
      later: 'später',
    },
  });
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  showAlertWithTime(seconds, 'title', { noTimeWait: 'later', withTimeWait: 'wait' });
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(['Bitte warten', text]);
});
