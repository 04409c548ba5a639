// @ts-nocheck
// The windows of iPhones: a share sheet, a picker or a sign-in opens over the app's screen or over its
// open modal. While a modal leaves, the system drops what wants to open; and a modal that leaves takes
// along what has opened over it.

const LEAVING_MS = { none: 50, fade: 600, slide: 600 };
/** The app counts from its own decision, and a busy machine draws that late. */
const LATENESS_MS = 100;
/** A member needs longer than that for any of these windows. */
const SHORTEST_LOOK = 1000;

export function createWindows(phone) {
  const open = new Map();
  /** Until when another modal still lies over that one. */
  const coveredUntil = new Map();
  let leavingUntil = 0;
  let last;

  const refuse = (name) =>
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
        leavingUntil = Date.now() + LEAVING_MS[animation];
        if (last?.over.has(tag) && Date.now() - last.time < SHORTEST_LOOK) refuse(last.name);
      }
      for (const { tag, props } of modals) open.set(tag, props.animationType ?? 'none');
    },
    /** The app takes a modal away, which may lie over another one. */
    close(modal, outer) {
      if (Date.now() < coveredUntil.get(modal.tag))
        phone.report('window', 'Two modals close at once, and iPhones leave the lower one open.');
      if (!outer) return;
      const end = Date.now() + LEAVING_MS[modal.props.animationType ?? 'none'] - LATENESS_MS;
      // Who waits at all never closes both in one go, however slow the machine is.
      coveredUntil.set(outer.tag, Number.POSITIVE_INFINITY);
      Promise.resolve().then(() => coveredUntil.set(outer.tag, end));
    },
    /** A window of the system opens. */
    present(name) {
      if (phone.os !== 'ios') return;
      if (Date.now() < leavingUntil) refuse(name);
      last = { name, time: Date.now(), over: new Set(open.keys()) };
    },
  };
}
