// The system's own windows: questions, pickers, sign-ins and share sheets.
//
// iPhones open them over the app's screen or over its open modal, as React Native presents it
// (`RCTModalHostViewComponentView.mm`); behind the app there is nothing to open them on, and nobody ever
// answers. While a modal leaves, the system drops what wants to open; and a modal that leaves takes along
// what has opened over it.
//
// Android's are activities of their own: the app is behind meanwhile.
import type { Phone, Windows } from '../types';
import { setNativeTimeout } from './engine';
import type { Props, View } from './tree';

const LEAVING_MS = { none: 50, fade: 600, slide: 600 };
type Animation = NonNullable<Props['animationType']>;
const getAnimation = ({ props }: View): Animation => props.animationType ?? 'none';
/** The app counts from its own decision, and a busy machine draws that late. */
const LATENESS_MS = 100;
/** A member needs longer than that for any of these windows. */
const SHORTEST_LOOK = 1000;
/** How long the model's member looks at one. */
const LOOK_MS = 150;
const look = () => new Promise<void>((resolve) => setNativeTimeout(resolve, LOOK_MS));

export function createWindows(phone: Phone): Windows {
  /** The modals, by their tags. */
  const open = new Map<number, Animation>();
  /** Until when another modal still lies over that one. */
  const coveredUntil = new Map<number, number>();
  let leavingUntil = 0;
  let last: { name: string; time: number; over: Set<number> } | undefined;
  /** How many of the system's windows lie over the app. */
  let above = 0;

  /** The app is no longer in front while the member looks at it; iPhones only call it inactive. */
  async function cover() {
    above += 1;
    if (above === 1 && phone.appState === 'active')
      phone.turn(phone.os === 'android' ? 'background' : 'inactive');
    await look();
  }
  function uncover() {
    above -= 1;
    if (above === 0 && !phone.isAway) phone.turn('active');
  }

  const refuse = (name: string) =>
    phone.report(
      'window',
      `${name} opens while a modal closes, and iPhones drop it: wait with "afterModals" in platform/device.`,
    );

  return {
    /** Hears of each drawing, with the modals in it. */
    draw(modals) {
      const drawn = new Set(modals.map(({ tag }) => tag));
      for (const [tag, animation] of open) {
        if (drawn.has(tag)) continue;
        open.delete(tag);
        leavingUntil = performance.now() + LEAVING_MS[animation];
        if (last?.over.has(tag) && performance.now() - last.time < SHORTEST_LOOK) refuse(last.name);
      }
      for (const modal of modals) open.set(modal.tag, getAnimation(modal));
    },
    /** The app takes a modal away, which may lie over another one. */
    close(modal, outer) {
      if (performance.now() < (coveredUntil.get(modal.tag) ?? 0))
        phone.report('window', 'Two modals close at once, and iPhones leave the lower one open.');
      if (!outer) return;
      const end = performance.now() + LEAVING_MS[getAnimation(modal)] - LATENESS_MS;
      // Who waits at all never closes both in one go, however slow the machine is.
      coveredUntil.set(outer.tag, Number.POSITIVE_INFINITY);
      Promise.resolve().then(() => coveredUntil.set(outer.tag, end));
    },
    async present(name, act) {
      if (phone.os === 'ios') {
        if (phone.appState === 'background') return new Promise(() => {});
        if (performance.now() < leavingUntil) refuse(name);
        last = { name, time: performance.now(), over: new Set(open.keys()) };
        return act();
      }
      await cover();
      // The activity's result arrives just before the return.
      setNativeTimeout(uncover, 20);
      return act();
    },
    async ask() {
      await cover();
      uncover();
    },
  };
}
