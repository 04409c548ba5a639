import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { delayedAlert } from '~/platform/kit';
import { ext } from '../../const';

const text = textsOf(ext('unknownOrder'));

interface Options {
  /** Where the member can see whether the order has arrived; nothing where it never shows. */
  lookAt?: 'points' | 'list';
  onPress?(): void;
}

/** What the member reads of an order that stays unknown: `wait` comes with the verdict. */
export function getUnknownText(wait: number, lookAt: Options['lookAt'] = 'points') {
  const seconds = Math.ceil(wait / 1000);
  return [
    text('message'),
    lookAt && text(`lookAt.${lookAt}`),
    seconds > 0 && text('nextTry', { count: seconds }),
  ]
    .filter(Boolean)
    .join(' ');
}

export const showUnknown = (wait: number, { lookAt = 'points', onPress }: Options = {}) =>
  delayedAlert(text('title'), getUnknownText(wait, lookAt), [{ text: 'OK', onPress }]);
