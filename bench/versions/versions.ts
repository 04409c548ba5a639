import { type Comparison, compare } from '../compare';
import { open, TALL } from '../start/open';

export interface Version {
  name: 'now' | 'before';
  /** Address of its stand-in server. */
  server: string;
}

declare global {
  /** Set by the script that opens the page. */
  var versions: Version[];
}

/** Lets both versions do the same. */
export function compareVersions(
  title: string,
  run: (version: Version) => void | Promise<void>,
  options?: Pick<Comparison, 'isWaiting' | 'after'>,
) {
  const [before, now] = globalThis.versions;
  const sides = { ours: () => run(now), theirs: () => run(before) };
  compare({ title, against: 'before', atMost: 1, ...sides, ...options });
}

export function openVersion({ name, server }: Version, selector: string) {
  sessionStorage.setItem('backend', server);
  return open(name, selector, TALL);
}

/** Prepares each version in its first turn, which isn't measured. */
export function once<T>(prepare: (version: Version) => Promise<T>) {
  const results = new Map<Version, Promise<T>>();
  return (version: Version) => {
    if (!results.has(version)) results.set(version, prepare(version));
    return results.get(version)!;
  };
}

/**
 * Waits until nothing has changed on the page for so many milliseconds. Only its work is measured,
 * not this wait; but a longer one also takes in banners that turn.
 */
export const untilItStands = (page: Document, quiet = 300) =>
  new Promise<void>((resolve) => {
    const finish = () => {
      observer.disconnect();
      resolve();
    };
    let end = setTimeout(finish, quiet);
    const observer = new MutationObserver(() => {
      clearTimeout(end);
      end = setTimeout(finish, quiet);
    });
    observer.observe(page, { childList: true, subtree: true });
  });
