import { useEffect, useState } from 'react';
import { AppState } from '~/platform/device/system';
import type { Bounty } from '../../state/types';
import { type ActiveVoucher, getActiveVoucher } from './voucher';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const splitCountdown = (seconds: number) => ({
  days: Math.floor(seconds / DAY),
  hours: Math.floor((seconds % DAY) / HOUR),
  /** "MM:SS" */
  clock: [(seconds % HOUR) / MINUTE, seconds % MINUTE]
    .map((part) => twoDigits(Math.floor(part)))
    .join(':'),
});

interface Countdown {
  voucher?: ActiveVoucher;
  /** Nothing before the voucher has been read; below zero when it has run out. */
  remaining?: number;
}

const EXPIRED = -1;

/** The time that a voucher has left, also after the app was away. */
export function useVoucherCountdown(reward: Bounty, length: number) {
  const [{ voucher, remaining }, setCountdown] = useState<Countdown>({});

  useEffect(() => {
    let isCurrent = true;
    const show = (countdown: Countdown) => {
      if (isCurrent) setCountdown(countdown);
      if (countdown.remaining === EXPIRED) clearInterval(timer);
    };
    /** The last second shows, unless the voucher is opened at it. */
    const read = async (least = 1) => {
      try {
        const found = await getActiveVoucher(reward, length);
        const { remainingSeconds: left } = found;
        show({ voucher: found, remaining: left >= least ? left : EXPIRED });
      } catch {
        console.warn('The voucher could not be read');
        show({ remaining: EXPIRED });
      }
    };
    const timer = setInterval(read, 1000, 0);
    read();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') read();
    });
    return () => {
      isCurrent = false;
      clearInterval(timer);
      subscription.remove();
    };
  }, [reward, length]);

  const isRunning = remaining !== undefined && remaining >= 0;
  return { voucher, remaining, isRunning, isRead: remaining !== undefined };
}
