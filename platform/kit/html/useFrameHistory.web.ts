import { type RefObject, useRef } from 'react';

type Move = 'back' | 'forward' | 'reload';

/**
 * The way through a frame's pages. The browser keeps one history for the page and its frames and
 * tells nobody where in it a frame is, so the arrivals are counted.
 */
export function useFrameHistory(frame: RefObject<HTMLIFrameElement | null>) {
  const way = useRef({ position: -1, last: -1, move: undefined as Move | undefined }).current;
  const canGoBack = () => way.position > 0;
  const canGoForward = () => way.position < way.last;

  return {
    goBack() {
      if (!canGoBack()) return;
      way.move = 'back';
      window.history.back();
    },
    goForward() {
      if (!canGoForward()) return;
      way.move = 'forward';
      window.history.forward();
    },
    reload() {
      const { current } = frame;
      if (!current) return;
      way.move = 'reload';
      try {
        current.contentWindow?.location.reload();
      } catch {
        // biome-ignore lint/correctness/noSelfAssign: loads the address again
        current.src = current.src;
      }
    },
    /** Notes that a page has loaded, and says where that leads. */
    arrive(address: string) {
      if (way.move === 'back') way.position -= 1;
      else if (way.move === 'forward') way.position += 1;
      else if (way.move === undefined) {
        way.position += 1;
        way.last = way.position;
      }
      way.move = undefined;
      return {
        ...readPage(frame.current, address),
        canGoBack: canGoBack(),
        canGoForward: canGoForward(),
      };
    },
  };
}

function readPage(frame: HTMLIFrameElement | null, address: string) {
  try {
    const page = frame?.contentWindow;
    if (page) return { url: page.location.href, title: page.document.title };
  } catch {
    // A page of another address.
  }
  return { url: address, title: '' };
}
