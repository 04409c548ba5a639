import { inRow } from '../engine/kit';
import { themedTouchable } from './themedTouchable';

// A button without a background leaves its content the colours of whatever it stands on.
const completeNames = (names: readonly string[]): readonly string[] =>
  names.includes('clear') || names.includes('textual') ? inRow(names) : ['filled', ...inRow(names)];

/** Holds any mix of icons and texts in a centred row. */
export const Button = themedTouchable('Button', completeNames, { accessibilityRole: 'button' });
