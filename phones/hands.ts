// What a member does and sees. Texts are found by what they say, by their label or by their test id.
import { setNodeTimeout } from './native/engine';
import { isText, readText } from './native/texts';
import { type Entry, isField, isModal } from './native/tree';
import type { Found, Hands, Phone } from './types';

export const wait = (delay: number) =>
  new Promise<void>((resolve) => setNodeTimeout(resolve, delay));

/** Milliseconds. Generous, since a slow machine fails no scenario. */
const LONGEST_WAIT = Number(process.env.PHONE_WAIT ?? 60_000);

/**
 * An empty array is truthy in JavaScript, so without its own case a search that found nothing
 * would end the wait.
 */
const isFound = <Thing>(thing: Thing): thing is Found<Thing> =>
  Array.isArray(thing) ? thing.length > 0 : Boolean(thing);

/**
 * Some hands call others through `phone`, such as `phone.press` and `phone.rest`, so the phone
 * must carry them before a scenario begins.
 */
export function createHands(phone: Phone): Hands {
  // `tell` is a new function for each call, so it also serves as the wait's own mark in
  // `phone.waits`, even if two waits have the same text.
  const until: Hands['until'] = async (find, what) => {
    const tell = () => (typeof what === 'function' ? what() : what);
    phone.waits.add(tell);
    try {
      // `passTime` in phones/clock.ts moves `Date`; measured by that, a scenario that puts the
      // clock forward would use up its wait at once.
      const end = performance.now() + LONGEST_WAIT;
      for (; performance.now() < end; await wait(40)) {
        // Whoever takes the mark out of `phone.waits` stops the scenario here: the promise never
        // settles, so no further step runs and no error is thrown.
        if (!phone.waits.has(tell)) return new Promise<never>(() => {}); // the scenario is over
        // The search comes before the look at `phone.problems`, so what is already there is still
        // returned after a problem.
        const found = await find();
        if (isFound(found)) return found;
        if (phone.problems.length > 0) break; // what is awaited may never come
      }
      throw new Error(`Waited in vain for ${tell()}${tellAlert()}`);
    } finally {
      phone.waits.delete(tell);
    }
  };
  /** It keeps all presses from what lies below. */
  const tellAlert = () => {
    if (!phone.alert) return '';
    const { title, message, buttons } = phone.alert;
    const said = [title, message].filter(Boolean).join(': ');
    return `\nThe alert "${said}" is open, with ${buttons.map(({ text }) => text).join(', ')}`;
  };
  // The whole text must match: "Save" doesn't find "Save all". For a node that is no text, `said`
  // is false and equals no string.
  const has = ([node]: Entry, text: string) => {
    const { testID, accessibilityLabel, placeholder } = node.props;
    const said = isText(node) && readText(node).trim();
    return [said, testID, accessibilityLabel, placeholder].includes(text);
  };
  const findAll = (text: string) => phone.views.list().filter((entry) => has(entry, text));
  // It gives a function, so that the texts are read when the wait fails and not when it begins.
  const describe = (text: string) => () =>
    `"${text}" among: ${phone.views.texts().slice(-60).join(' | ')}`;
  const see = (text: string) => until(() => findAll(text).at(-1), describe(text));

  return {
    findAll,
    see,
    texts: () => phone.views.texts(),
    top: () => phone.views.texts(true),
    rest: () => until(() => !phone.isMoving(), 'the end of all movements'),
    miss: (text) => until(() => findAll(text).length === 0, `the end of "${text}"`),
    async press(text) {
      // `until` repeats this until a press is taken. An app in the background, or a press that
      // ends in the guard or in a scroll view, counts as no reaction.
      const touch = async () => {
        if (phone.appState !== 'active') return false;
        const hits = phone.views.listReachable().filter((entry) => has(entry, text));
        // The last match gets the press first, as `see` prefers it too.
        for (const [node] of hits.reverse()) {
          const taken = await phone.views.touch(node);
          // After a modal has closed, the next press may count as the second half of a double press.
          const isKept = taken?.props.testID === 'pressGuard';
          if (taken && !isKept && !/ScrollView/.test(taken.viewName)) return true;
        }
        return false;
      };
      await until(touch, () => `a reaction to a press on ${describe(text)()}`);
      await wait(100);
    },
    async type(field, text) {
      await see(field);
      // A label and its field may share a text, so the last match that is a field is taken.
      const entry = findAll(field).findLast(([node]) => isField(node));
      if (!entry) throw new Error(`"${field}" is no field`);
      const [node] = entry;
      phone.views.focus(node);
      // The text replaces the whole content. The count must go beyond the last one the field
      // knows, or React Native could take the change for an old one; a field without a count gets
      // 1.
      phone.views.dispatch(node, 'topChange', {
        text,
        eventCount: (node.props.mostRecentEventCount ?? 0) + 1,
      });
      await wait(60);
    },
    suggest: (field, text) => phone.type(field, `${text} `),
    async happen(viewName, event, payload) {
      const [node] = await until(
        () => phone.views.list().findLast(([view]) => view.viewName === viewName),
        `a ${viewName}`,
      );
      phone.views.dispatch(node, event, payload);
      await wait(60);
    },
    async scan(raw, shown = raw) {
      const camera = await until(() => phone.camera.findRunning(), 'a camera that runs');
      const bounds = { origin: { x: 0, y: 0 }, size: { width: 0, height: 0 } };
      // `scan('a', 'b')` gives Android "b" as data and "a" as raw; iPhones get only "a".
      const texts = phone.os === 'android' ? { data: shown, raw } : { data: raw };
      const code = { type: 'qr', ...texts, cornerPoints: [], bounds };
      phone.views.dispatch(camera, 'topBarcodeScanned', code);
      await wait(60);
    },
    async pickDate(field) {
      await phone.press(field);
      const timestamp = phone.device.date?.getTime();
      // Here Android needs no more than the press on the field, and without a date nothing is
      // chosen.
      if (phone.os === 'android' || timestamp === undefined) return;
      await phone.happen('RNDateTimePicker', 'topChange', { timestamp, utcOffset: 60 });
      await phone.press('Bestätigen');
    },
    async back() {
      await until(() => phone.isSplashHidden, 'the end of the splash screen');
      if (phone.alert) {
        phone.alert.goBack?.();
        return;
      }
      await phone.rest();
      // An open alert has gone first; then the last modal with content gets the request to close,
      // and only without one does the app hear the button.
      const modal = phone.views.list().findLast(([node]) => isModal(node) && node.children.length);
      if (modal) phone.views.dispatch(modal[0], 'topRequestClose');
      else phone.emit('hardwareBackPress', null);
      await wait(100);
    },
    async goBack() {
      if (phone.os === 'android') await phone.back();
      else {
        await phone.rest();
        await phone.press('button.header.back');
      }
    },
    async away(act = () => {}) {
      // Set before the turn to the background and cleared before the turn back, so listeners to
      // the app's state already find the right value.
      phone.isAway = true;
      phone.turn('background');
      await wait(200);
      await act();
      phone.isAway = false;
      phone.turn('active');
      await wait(200);
    },
    async answerAlert(text) {
      const alert = await until(() => phone.appState === 'active' && phone.alert, 'an alert');
      // The alert below returns before the press; afterwards, it would replace an alert that the
      // button's handler has just opened.
      phone.alert = alert.below;
      alert.press(text);
      // Sooner, the next answer would be the second half of a double press.
      await wait(450);
    },
    until,
  };
}
