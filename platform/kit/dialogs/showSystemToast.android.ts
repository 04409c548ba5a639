/*
 * Hands the text to Android's own toast and returns true, which makes showToast skip its store and
 * timer.
 */
import { ToastAndroid } from 'react-native';
import type { showSystemToast as Show } from './showSystemToast';

export const showSystemToast: typeof Show = (text, duration) => {
  ToastAndroid.show(text, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
  return true;
};
