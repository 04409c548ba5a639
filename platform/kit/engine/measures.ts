import { os } from '~/platform/device/system';

/** What Android takes as a number alone: a text ends the app there. */
const MEASURE =
  /^(fontSize|lineHeight|letterSpacing|opacity|elevation|zIndex|(border|outline)\w*Width|\w+Radius)$/;

/** Rounds any picture. */
const ROUND = 999;

/** Whoever writes styles as for a web page writes "20", "20px" and "50%". */
export function readMeasure(name: string, value: unknown): unknown {
  if (typeof value !== 'string' || !MEASURE.test(name)) return value;
  const [, digits, unit] = /^\s*(-?\d*\.?\d+)(px|%)?\s*$/.exec(value) ?? [];
  const number = Number(digits);
  // A factor, there.
  if (name === 'lineHeight' && !unit && number < 5) return undefined;
  if (digits && unit !== '%') return number;
  if (os() !== 'android') return value;
  return unit && name.endsWith('Radius') && number >= 50 ? ROUND : undefined;
}
