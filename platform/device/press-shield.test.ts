/*
 * Drives the guard with made-up touches and a fake clock to show which press is swallowed after a
 * layer has closed. Place and time must both fit, so the three rounds try a near and quick press,
 * a distant one and a late one.
 */
import type { GestureResponderEvent } from 'react-native';
import { pressGuard, shieldFromSecondPress } from './press-shield';

const isKept = (pageX: number, pageY: number) =>
  pressGuard.onStartShouldSetResponderCapture?.({
    nativeEvent: { pageX, pageY },
  } as GestureResponderEvent);

test('of the presses after a layer has closed, only the second half of a double press is kept', () => {
  jest.useFakeTimers();
  const closeLayer = () => {
    // Lets the shield of the round before run out, so that this first press goes through and sets
    // the place and time to compare with.
    jest.advanceTimersByTime(1000);
    expect(isKept(110, 200)).toBe(false);
    shieldFromSecondPress();
  };
  closeLayer();
  jest.advanceTimersByTime(100);
  // The finger moved by 2 and 5, a distance of about 5.4.
  expect(isKept(112, 205)).toBe(true);

  closeLayer();
  jest.advanceTimersByTime(100);
  expect(isKept(110, 500)).toBe(false);

  closeLayer();
  jest.advanceTimersByTime(450);
  expect(isKept(112, 205)).toBe(false);
});
