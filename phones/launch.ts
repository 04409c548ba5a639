// What has opened the app: its icon, a link or a tapped notification.
import { URL } from 'node:url';
import { completeMessage } from './native/models/push';
import type { Launch, Phone } from './types';

export function createLaunch(phone: Phone) {
  const isAndroid = phone.os === 'android';
  const takesNewIntents = () => phone.declared.has('activity takes new intents');
  let untaken: Launch['message'];

  function set(launchedBy: Launch) {
    phone.launchedBy = launchedBy;
    untaken = launchedBy.message;
  }

  /** Links reach the app by their scheme or by their host. */
  function checkLink(link: string) {
    const { protocol, hostname } = new URL(link);
    const isPage = /^https?:$/.test(protocol);
    phone.demand(`link ${isPage ? hostname : protocol.slice(0, -1)}`, `The link ${link}`);
  }

  phone.takeLaunchMessage = () => {
    const taken = untaken;
    untaken = null;
    return taken;
  };
  phone.noteIntent = ({ link = null, message = null }) => {
    if (isAndroid && takesNewIntents()) set({ link, message });
  };
  return {
    checkLink,
    /**
     * Android draws an app that stands in Recents with what had opened it first, unless its activity
     * knows better.
     */
    launch({ link = null, message = null }: Launch = {}) {
      phone.hasEnded = false; // what its link lacks is reported
      if (link) checkLink(link);
      const isOld = isAndroid && phone.launchedBy && !takesNewIntents();
      const launchedBy = { link, message: message && completeMessage(phone.os, message) };
      set(isOld ? phone.launchedBy : launchedBy);
    },
    /** Android's intent and the launch options of iPhones stay; these report a push only once. */
    relaunch() {
      const { link, message } = phone.launchedBy;
      set({ link, message: isAndroid ? message : phone.takeLaunchMessage() });
    },
  };
}
