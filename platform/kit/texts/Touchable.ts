import { inColumn } from '../engine/kit';
import { themedTouchable } from './themedTouchable';

/** An area that answers to presses by dimming, or with a ripple where its style asks for one. */
export const Touchable = themedTouchable('Touchable', inColumn);
