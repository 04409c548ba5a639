/**
 * Moves a colour towards white or black. `adaptColor` checks the input, parses it into a `Color`,
 * mixes each channel with the target and leaves alpha alone. Parsers and writers come in pairs,
 * one for each notation, and alpha is a fraction, or undefined if the text had none.
 */
interface Color {
  channels: number[];
  alpha?: number;
}

/**
 * Lightens (positive) or darkens (negative) a colour by a fraction from -1 to 1. The result is
 * written as the colour was: in hexadecimal or as "rgb(...)". Anything else gives nothing.
 */
export function adaptColor(amount: number, color: string): string | undefined {
  // The negated range also refuses NaN.
  if (typeof amount !== 'number' || !(amount >= -1 && amount <= 1)) return undefined;
  if (typeof color !== 'string' || !/^[r#]/.test(color)) return undefined;
  // '#rrggbbaa' has 9 characters, while 'rgb(0,0,0)' already has 10. A word like 'red' goes to
  // `parseHex` and fails there.
  const isHex = color.length <= 9;
  const parsed = isHex ? parseHex(color) : parseFunction(color);
  if (!parsed) return undefined;

  const target = amount < 0 ? 0 : 255;
  const share = Math.abs(amount);
  // Black lightened by 0.5 gives sqrt(0.5 * 255²), about 180.3, so 180 or 'b4'.
  const channels = parsed.channels.map((channel) =>
    // Mixing squares keeps the perceived brightness even.
    Math.round(Math.sqrt((1 - share) * channel ** 2 + share * target ** 2)),
  );
  return isHex ? writeHex({ ...parsed, channels }) : writeFunction({ ...parsed, channels });
}

function parseHex(color: string): Color | undefined {
  // Short forms double each digit: '#0008' becomes '00000088'.
  const digits = color.length <= 5 ? color.slice(1).replace(/./g, '$&$&') : color.slice(1);
  if (!/^([\da-f]{6}|[\da-f]{8})$/i.test(digits)) return undefined;
  const [red, green, blue, alpha] = digits.match(/../g)!.map((byte) => Number.parseInt(byte, 16));
  // Three decimals are enough for `writeHex` to find the same byte: 128 becomes 0.502, and that
  // times 255 rounds to 128.
  return {
    channels: [red, green, blue],
    alpha: alpha === undefined ? undefined : Math.round(alpha / 0.255) / 1000,
  };
}

function parseFunction(color: string): Color | undefined {
  // The closing bracket stays on the last part; number parsing stops there, so '30)' reads as 30.
  const parts = color.slice(color.indexOf('(') + 1).split(',');
  if (parts.length < 3 || parts.length > 4) return undefined;
  return {
    channels: parts.slice(0, 3).map((part) => Number.parseInt(part, 10)),
    alpha: parts.length === 4 ? Number.parseFloat(parts[3]) : undefined,
  };
}

function writeHex({ channels, alpha }: Color) {
  const bytes = alpha === undefined ? channels : [...channels, Math.round(alpha * 255)];
  return `#${bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('')}`;
}

function writeFunction({ channels, alpha }: Color) {
  if (alpha === undefined) return `rgb(${channels.join(',')})`;
  return `rgba(${channels.join(',')},${Math.round(alpha * 1000) / 1000})`;
}
