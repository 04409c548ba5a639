/*
 * Drives the transition listeners and the waiting tasks by hand under fake timers, which move
 * `performance.now()` too, so that timeouts and the age of transitions advance together.
 */
import { afterInteractions, transitionListeners } from './interactions';

const { transitionStart, transitionEnd } = transitionListeners;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('tasks wait for the end of all transitions and run in the order of the calls', () => {
  const ran: number[] = [];
  transitionStart({ target: 'a' });
  transitionStart({ target: 'b' });
  afterInteractions(() => ran.push(1));
  afterInteractions(() => ran.push(2)).cancel();
  afterInteractions(() => ran.push(3));
  transitionEnd({ target: 'a' });
  // Half of the longest wait: the end of 'a' has tried the queue by now, and only 'b' still holds
  // it.
  jest.advanceTimersByTime(500);
  expect(ran).toEqual([]);
  transitionEnd({ target: 'b' });
  jest.advanceTimersByTime(1);
  expect(ran).toEqual([1, 3]);
  // Not even when the longest wait is over.
  jest.advanceTimersByTime(2000);
  expect(ran).toEqual([1, 3]);
});

test('a transition whose end is never reported holds tasks for a second and no later ones', () => {
  const ran: number[] = [];
  transitionStart({ target: 'left too soon' });
  afterInteractions(() => ran.push(1));
  jest.advanceTimersByTime(999);
  expect(ran).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(ran).toEqual([1]);
  // The start is over 1000 ms old when the queue is next tried, so it is dropped and this task
  // needn't wait a second.
  afterInteractions(() => ran.push(2));
  jest.advanceTimersByTime(1);
  expect(ran).toEqual([1, 2]);
});
