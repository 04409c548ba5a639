import { useEffect, useState } from 'react';
import { AppState } from '~/platform/device/system';
import type { Bounty } from '../../state/types';
import { type ActiveVoucher, getActiveVoucher, getSecondsNow } from './voucher';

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
    const read = async () => {
      try {
        const found = await getActiveVoucher(reward, length);
        const left = found.remainingSeconds > 0 ? found.remainingSeconds : EXPIRED;
        if (isCurrent) setCountdown({ voucher: found, remaining: left });
      } catch {
        console.warn('The voucher could not be read');
        if (isCurrent) setCountdown({ remaining: EXPIRED });
      }
    };
    read();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') read();
    });
    return () => {
      isCurrent = false;
      subscription.remove();
    };
  }, [reward, length]);

  const start = voucher?.ts;
  const isRunning = remaining !== undefined && remaining >= 0;
  useEffect(() => {
    if (!isRunning || start === undefined) return;
    const timer = setInterval(() => {
      const left = length - (getSecondsNow() - start);
      setCountdown((countdown) => ({ ...countdown, remaining: left }));
    }, 1000);
    return () => clearInterval(timer);
  }, [isRunning, start, length]);

  return { voucher, remaining, isRunning, isRead: remaining !== undefined };
}
