import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { delayedAlert } from '~/platform/kit';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** Days as a count, the rest as "HH:mm:ss". */
function splitTime(seconds: number) {
  const rest = seconds % DAY;
  const parts = [rest / HOUR, (rest % HOUR) / MINUTE, rest % MINUTE];
  return { count: Math.floor(seconds / DAY), waitTime: parts.map(twoDigits).join(':') };
}

/** Tells how long a member must wait before the next try. All texts are translation keys. */
export function showAlertWithTime(
  waitSeconds: unknown,
  title: string,
  messages: { noTimeWait: string; withTimeWait: string },
  onPress?: () => void,
) {
  const message =
    typeof waitSeconds === 'number'
      ? I18n.t(messages.withTimeWait, splitTime(waitSeconds))
      : I18n.t(messages.noTimeWait);
  delayedAlert(I18n.t(title), message, [{ text: 'OK', onPress }]);
}
