import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { delayedAlert } from '~/platform/kit';
import { ext } from '../../const';

const text = textsOf(ext('unknownOrder'));

interface Options {
  /** Where the member can see whether the order has arrived. */
  lookAt?: 'points' | 'list' | 'pass';
  onPress?(): void;
}

/** What the member reads of an order that stays unknown: `wait` comes with the verdict. */
export function getUnknownTexts(wait: number, lookAt: Options['lookAt'] = 'points') {
  const seconds = Math.ceil(wait / 1000);
  const parts = [
    text('message'),
    text(`lookAt.${lookAt}`),
    seconds > 0 && text('nextTry', { count: seconds }),
  ];
  return { title: text('title'), message: parts.filter(Boolean).join(' ') };
}

export function showUnknown(wait: number, { lookAt, onPress }: Options = {}) {
  const { title, message } = getUnknownTexts(wait, lookAt);
  delayedAlert(title, message, [{ text: 'OK', onPress }]);
}
