const HEX = /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i;
const RGB = /^rgba?\(\s*(\d+)[\s,]+(\d+)[\s,]+(\d+)/i;

function toChannels(colour: string): number[] | undefined {
  const hex = HEX.exec(colour)?.[1];
  if (!hex) return RGB.exec(colour)?.slice(1, 4).map(Number);
  const full = hex.length < 6 ? [...hex].map((digit) => digit + digit).join('') : hex;
  return [0, 2, 4].map((start) => Number.parseInt(full.slice(start, start + 2), 16));
}

/** The colour with that alpha; texts that are no hex, rgb or rgba colour come back as they are. */
export function changeColorAlpha(colour: string, alpha: number): string;
export function changeColorAlpha(
  colour: string | null | undefined,
  alpha: number,
): string | undefined;
export function changeColorAlpha(colour: string | null | undefined, alpha: number) {
  if (!colour) return undefined;
  const channels = toChannels(colour);
  return channels ? `rgba(${channels.join(', ')}, ${alpha})` : colour;
}

/** Whether dark things show on the colour; undefined where it can't be read. */
export function isLight(colour: string | undefined): boolean | undefined {
  const channels = colour && toChannels(colour);
  if (!channels) return undefined;
  const [red, green, blue] = channels;
  return 0.299 * red + 0.587 * green + 0.114 * blue > 140;
}
