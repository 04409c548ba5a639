// Looks at the props of each view that is drawn, once and whenever they have changed.
import type { Phone } from '../types';
import type { Props, View } from './tree';

const ADVICE =
  'Android ends the app at such a value. Correct it in config/config.json, or turn what a server sends into the right type: styles in platform/kit/engine/measures.ts, other props where they come in.';

export function createInspection(phone: Phone) {
  // Remembers props objects, not views: a view drawn again with the same object is skipped, one
  // with a new object is looked at again.
  const inspected = new WeakSet<Props>();

  return (nodes: View[]) => {
    let isFatal = false;
    for (const node of nodes) {
      if (inspected.has(node.props)) continue;
      inspected.add(node.props);
      const { noted, failing } = phone.binding.findWrongProps(node);
      for (const mismatch of [...noted, ...failing])
        phone.report('native', `${node.viewName}: ${mismatch}`);
      // On iPhones failing props are reported too, but don't end the app.
      isFatal ||= phone.os === 'android' && failing.length > 0;
    }
    // Waits for the whole loop, so every mismatch of this drawing is reported before the end.
    // Frames are no longer settled once `hasEnded` is set.
    if (!isFatal) return;
    phone.report('fatal', ADVICE);
    phone.hasEnded = true;
  };
}
