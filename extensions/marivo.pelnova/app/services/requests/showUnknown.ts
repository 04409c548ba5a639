import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { delayedAlert } from '~/platform/kit';
import { ext } from '../../const';

const text = textsOf(ext('unknownOrder'));

interface Options {
  /** Where the member can see whether the order has arrived. */
  lookAt?: 'points' | 'list' | 'pass' | 'answer' | 'login' | 'nothing';
  onPress?(): void;
}

/** What the member reads of an order that stays unknown: `wait` comes with the verdict. */
export function getUnknownTexts(wait: number, lookAt: Options['lookAt'] = 'points') {
  const seconds = Math.ceil(wait / 1000);
  const isShown = lookAt !== 'nothing';
  const parts = [
    text('message'),
    isShown && text(`lookAt.${lookAt}`),
    (seconds > 0 || !isShown) && text('nextTry', { count: seconds }),
  ];
  return { title: text('title'), message: parts.filter(Boolean).join(' ') };
}

export function showUnknown(wait: number, { lookAt, onPress }: Options = {}) {
  const { title, message } = getUnknownTexts(wait, lookAt);
  delayedAlert(title, message, [{ text: 'OK', onPress }]);
}

/** Of an order that the backend refuses because an earlier try, which nobody answered, has arrived. */
export const getArrivedTexts = () => ({
  title: text('arrivedTitle'),
  message: text('arrivedMessage'),
});

export function showArrived(onPress?: () => void) {
  const { title, message } = getArrivedTexts();
  delayedAlert(title, message, [{ text: 'OK', onPress }]);
}
