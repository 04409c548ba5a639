// Places the views that flow in another one, in the steps of React Native's Yoga
// (`calculateLayoutImpl` in its CalculateLayout.cpp): first the items with the lengths that they ask
// for, then the lines that these fill, then the free space along and across each line.
import { type Edges, inside, type Room, readEdges, toLength } from './lengths';
import type { Props, Size, View } from './tree';

/** A view's size, and the places of those in it. */
export interface Box extends Size {
  parts: Part[];
  /** The height that the lines of a text need, and the padding around them. */
  text?: { needed: number; padding: number };
}

export interface Part {
  view: View;
  x: number;
  y: number;
  box: Box;
}

/** The box of a view in the given room; what `fixed` and its style leave open follows the content. */
export type Measure = (view: View, room: Room, fixed: Room) => Box;

const ROW = {
  main: 'width',
  cross: 'height',
  start: 'Left',
  end: 'Right',
  crossStart: 'Top',
  crossEnd: 'Bottom',
  gap: 'columnGap',
  least: 'minWidth',
} as const;
const COLUMN = {
  main: 'height',
  cross: 'width',
  start: 'Top',
  end: 'Bottom',
  crossStart: 'Left',
  crossEnd: 'Right',
  gap: 'rowGap',
  least: 'minHeight',
} as const;

interface Container {
  props: Props;
  axes: typeof ROW | typeof COLUMN;
  /** Around the view, and in it. */
  room: Room;
  inner: Room;
  /** Padding and border. */
  inset: Edges;
  gap: number;
  measure: Measure;
}

interface Item {
  view: View;
  margin: Edges;
  align: string;
  room: Room;
  fixed: Room;
  grow: number;
  shrink: number;
  /** Along the line, before it grows or shrinks. */
  length: number;
  box: Box;
}

const isInFlow = ({ props }: View) => props.position !== 'absolute' && props.display !== 'none';

/** How far free space moves what is aligned in it. */
const shift = (align: string | undefined, free: number) =>
  align === 'center' ? free / 2 : align === 'flex-end' ? free : 0;

/** Yoga's `computeFlexBasisForChild`. */
function createItem(view: View, { props: outer, axes, inner, measure }: Container): Item {
  const { props } = view;
  const { main, cross } = axes;
  const margin = readEdges(props, 'margin', inner.width);
  const hasOwnAlign = props.alignSelf && props.alignSelf !== 'auto';
  const align = (hasOwnAlign ? props.alignSelf : outer.alignItems) ?? 'stretch';
  const room = inside(inner, margin);
  const isStretched =
    align === 'stretch' &&
    room[cross] !== undefined &&
    toLength(props[cross], inner[cross]) === undefined &&
    !(props.aspectRatio && props[main]);
  const fixed = isStretched ? { [cross]: room[cross] } : {};
  const flex = props.flex ?? 0;
  const basis =
    toLength(props.flexBasis, inner[main]) ??
    (flex > 0 && inner[main] !== undefined ? 0 : undefined);
  const box = measure(view, room, fixed);
  return {
    view,
    margin,
    align,
    room,
    fixed,
    grow: props.flexGrow ?? Math.max(0, flex),
    shrink: props.flexShrink ?? (flex > 0 ? 1 : 0),
    length: basis ?? box[main],
    box,
  };
}

/** Yoga's `calculateFlexLine`: where the next item doesn't fit, another line begins. */
function toLines(items: Item[], { props, axes, inner, gap }: Container) {
  const whole = props.flexWrap === 'wrap' ? inner[axes.main] : undefined;
  const lines: Item[][] = [[]];
  let used = 0;
  for (const item of items) {
    const outer = item.length + item.margin[axes.start] + item.margin[axes.end];
    if (whole !== undefined && lines.at(-1)!.length > 0 && used + outer > whole + 0.5) {
      lines.push([]);
      used = 0;
    }
    lines.at(-1)!.push(item);
    used += outer + gap;
  }
  return lines;
}

/**
 * Yoga's `resolveFlexibleLength` and `justifyMainAxis`: the items take the line's free space, or else
 * it lies around them. Gives the place of each along the line.
 */
function fillLine(line: Item[], { props, axes, room, inner, inset, gap, measure }: Container) {
  const { main, start, end } = axes;
  const taken =
    line.reduce((sum, { length, margin }) => sum + length + margin[start] + margin[end], 0) +
    gap * Math.max(0, line.length - 1);
  // A least length is room to grow into, too.
  const least = (toLength(props[axes.least], room[main]) ?? 0) - inset[start] - inset[end];
  const whole = inner[main];
  const free = whole === undefined ? Math.max(0, least - taken) : whole - taken;
  const weightOf = ({ grow, shrink }: Item) => (free > 0 ? grow : shrink);
  const weights = line.reduce((sum, item) => sum + weightOf(item), 0);
  const isSpread = props.justifyContent === 'space-between' && !weights && line.length > 1;
  const between = isSpread ? Math.max(0, free) / (line.length - 1) : 0;

  let at = weights ? 0 : shift(props.justifyContent, free);
  const places = line.map((item) => {
    const change = weights ? (free * weightOf(item)) / weights : 0;
    const length = Math.max(0, item.length + change);
    if (Math.abs(length - item.box[main]) > 0.5)
      item.box = measure(item.view, item.room, { ...item.fixed, [main]: length });
    at += item.margin[start];
    const place = at;
    at += item.box[main] + item.margin[end] + gap + between;
    return place;
  });
  return { taken, places };
}

/** The places of the views that flow in this one, and the size that they need with what is around. */
export function fillFlexbox(
  { props, children }: View,
  isRow: boolean,
  given: Pick<Container, 'room' | 'inner' | 'inset' | 'measure'>,
) {
  const axes = isRow ? ROW : COLUMN;
  const { main, cross, start, end, crossStart, crossEnd } = axes;
  const { inner, inset } = given;
  const gap = toLength(props[axes.gap] ?? props.gap, inner[main]) ?? 0;
  const container = { ...given, props, axes, gap };
  const items = children.filter(isInFlow).map((view) => createItem(view, container));
  const lines = toLines(items, container);

  const parts: Part[] = [];
  let offset = 0;
  let longest = 0;
  for (const line of lines) {
    const { taken, places } = fillLine(line, container);
    const thickness = Math.max(
      0,
      ...line.map(({ box, margin }) => box[cross] + margin[crossStart] + margin[crossEnd]),
    );
    const depth = lines.length === 1 ? (inner[cross] ?? thickness) : thickness;
    for (const [index, { view, box, margin, align }] of line.entries()) {
      const free = depth - box[cross] - margin[crossStart] - margin[crossEnd];
      const along = places[index] + inset[start];
      const across = offset + shift(align, free) + margin[crossStart] + inset[crossStart];
      parts.push({ view, x: isRow ? along : across, y: isRow ? across : along, box });
    }
    offset += thickness;
    longest = Math.max(longest, taken);
  }
  const length = longest + inset[start] + inset[end];
  const depth = offset + inset[crossStart] + inset[crossEnd];
  const content = isRow ? { width: length, height: depth } : { width: depth, height: length };
  return { parts, content };
}
