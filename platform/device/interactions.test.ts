import { afterInteractions, transitionListeners } from './interactions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('tasks wait for the end of all transitions and run in the order of the calls', () => {
  const ran: number[] = [];
  transitionListeners.transitionStart();
  transitionListeners.transitionStart();
  afterInteractions(() => ran.push(1));
  afterInteractions(() => ran.push(2)).cancel();
  afterInteractions(() => ran.push(3));
  transitionListeners.transitionEnd();
  jest.advanceTimersByTime(500);
  expect(ran).toEqual([]);
  transitionListeners.transitionEnd();
  jest.advanceTimersByTime(1);
  expect(ran).toEqual([1, 3]);
});

test('a transition whose end is never reported holds a task for a second at most', () => {
  const ran: number[] = [];
  transitionListeners.transitionStart();
  afterInteractions(() => ran.push(1));
  jest.advanceTimersByTime(999);
  expect(ran).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(ran).toEqual([1]);
  transitionListeners.transitionEnd();
});
