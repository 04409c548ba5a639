// Lengths as styles name them, and the room that they leave.
import type { Props, Size } from './tree';

/** What is known of a size. */
export type Room = Partial<Size>;

export type Edges = Record<'Left' | 'Right' | 'Top' | 'Bottom', number>;

/** In points; a share of something unknown is unknown, and so are words such as "auto". */
export function toLength(value: unknown, whole?: number) {
  if (typeof value === 'number') return value;
  if (typeof value === 'string' && value.endsWith('%') && whole !== undefined)
    return (Number.parseFloat(value) / 100) * whole;
  return undefined;
}

/** Under which endings each edge may stand; the narrower name wins. */
const ENDINGS = {
  Left: ['Left', 'Start', 'Horizontal', ''],
  Right: ['Right', 'End', 'Horizontal', ''],
  Top: ['Top', 'Vertical', ''],
  Bottom: ['Bottom', 'Vertical', ''],
};

/** Reads `paddingLeft`, `borderStartWidth` and their like. */
export function readEdges(
  props: Readonly<Record<string, unknown>>,
  name: 'margin' | 'padding' | 'border',
  whole?: number,
): Edges {
  const end = name === 'border' ? 'Width' : '';
  const read = (endings: string[]) =>
    endings
      .map((ending) => toLength(props[`${name}${ending}${end}`], whole))
      .find((length) => length !== undefined) ?? 0;
  return {
    Left: read(ENDINGS.Left),
    Right: read(ENDINGS.Right),
    Top: read(ENDINGS.Top),
    Bottom: read(ENDINGS.Bottom),
  };
}

/** What the edges leave of a size. */
export const inside = ({ width, height }: Room, { Left, Right, Top, Bottom }: Edges): Room => ({
  width: width === undefined ? undefined : width - Left - Right,
  height: height === undefined ? undefined : height - Top - Bottom,
});

const LIMITS = { width: ['minWidth', 'maxWidth'], height: ['minHeight', 'maxHeight'] } as const;

/** The length that the least and the most of the style allow. */
export function limit(value: number, side: keyof Size, props: Props, room: Room) {
  const [least, most] = LIMITS[side].map((name) => toLength(props[name], room[side]));
  return Math.max(least ?? 0, Math.min(most ?? Infinity, value));
}
