import { os } from '~/platform/device/system';
import type { Style } from './types';

const format = (x: number, y: number, blur: number, colour: string) =>
  `${x}px ${y}px ${blur}px ${colour}`;

/** Browsers know neither property: the shadow that the simulated phone would draw. */
export function drawShadow(style: Style): Style {
  if (style.elevation === undefined && style.shadowColor === undefined) return style;
  const { elevation, shadowColor, shadowOffset, shadowOpacity, shadowRadius, ...rest } = style;
  if (os() === 'android') {
    if (!elevation) return rest;
    return { boxShadow: format(0, elevation / 2, elevation * 1.5, 'rgba(0, 0, 0, 0.24)'), ...rest };
  }
  if (!shadowColor || !shadowOpacity) return rest;
  const { width = 0, height = 0 } = shadowOffset ?? {};
  const colour = `color-mix(in srgb, ${shadowColor} ${shadowOpacity * 100}%, transparent)`;
  // Without a ground of its own, a view throws the shadow of what lies in it.
  if (!rest.backgroundColor || rest.backgroundColor === 'transparent') {
    return { filter: `drop-shadow(${format(width, height, shadowRadius ?? 0, colour)})`, ...rest };
  }
  // A shadow of radius 3 fades out over 6 points.
  const blur = (shadowRadius ?? 0) * 2;
  const boxShadow = format(width, height, blur, colour);
  return { boxShadow, ...rest };
}
