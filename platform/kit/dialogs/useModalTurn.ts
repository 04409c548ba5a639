import { createContext, useContext, useEffect, useState } from 'react';
import { noteLeavingModal } from '~/platform/device/leaving-modals';
import { os } from '~/platform/device/system';

/** So long an animated modal may take to leave; what opens before is lost. */
const LEAVING_MS = 600;
const GONE_MS = 50;

/** The modals that one view wants to show, the one that is open first. */
export class ModalPlace {
  private waiting: (() => void)[] = [];
  private goneAt = 0;

  enter(open: () => void) {
    this.waiting.push(open);
    if (this.waiting.length === 1) open();
  }

  leave(open: () => void, duration: number) {
    const wasOpen = this.waiting[0] === open;
    this.waiting = this.waiting.filter((other) => other !== open);
    if (!wasOpen) return;
    this.noteLeaving(duration);
    const [next] = this.waiting;
    if (!next) return;
    const openNext = () => {
      if (this.waiting[0] === next) next();
    };
    setTimeout(openNext, duration);
  }

  /** Also for a window of the system that has opened here. */
  noteLeaving(duration = LEAVING_MS) {
    this.goneAt = performance.now() + duration;
    noteLeavingModal(duration);
  }

  /** How long what was open still takes to leave. */
  getLeavingTime() {
    return Math.max(0, this.goneAt - performance.now());
  }
}

/** Each modal is a place of its own for those inside it. */
export const ModalPlaceContext = createContext(new ModalPlace());

/**
 * On iPhones only one modal can be open over a view: the next one waits until it has left, with
 * those that were open `inside` it.
 */
export function useModalTurn(wantsToOpen: boolean, isAnimated: boolean, inside: ModalPlace) {
  const place = useContext(ModalPlaceContext);
  const [hasTurn, setHasTurn] = useState(false);
  const waits = os() === 'ios';
  useEffect(() => {
    if (!waits || !wantsToOpen) return undefined;
    const open = () => setHasTurn(true);
    place.enter(open);
    return () => {
      place.leave(open, inside.getLeavingTime() + (isAnimated ? LEAVING_MS : GONE_MS));
      setHasTurn(false);
    };
  }, [place, inside, waits, wantsToOpen, isAnimated]);
  return wantsToOpen && (hasTurn || !waits);
}
