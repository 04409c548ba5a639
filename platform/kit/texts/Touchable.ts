import { inColumn } from '../engine/kit';
import { themedTouchable } from './themedTouchable';

/**
 * An area that answers to presses by dimming, or with a ripple where its style asks for one. Most
 * lead to another screen; one that does something else names its own role.
 */
export const Touchable = themedTouchable('Touchable', inColumn, { accessibilityRole: 'link' });
