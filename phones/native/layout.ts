// A rough flexbox, after the rules of React Native's Yoga: sizes and places good enough for lists to
// draw their rows and for pages, sheets and headers to learn their heights.
import { type Box, fillFlexbox, type Measure, type Part } from './flexbox';
import { inside, limit, type Room, readEdges, toLength } from './lengths';
import { isText, measureText } from './texts';
import { type Frame, isField, isModal, type Size, type View } from './tree';

const isScroll = ({ viewName }: View) =>
  /^(RCTScrollView|AndroidHorizontalScrollView)$/.test(viewName);

/**
 * Shared by all hidden views. Since it has no parts, the views inside a hidden one get no frame at
 * all.
 */
const HIDDEN: Box = { width: 0, height: 0, parts: [] };

/** What a view measures whatever it holds. */
function readSize({ props }: View, room: Room, fixed: Room): Room {
  // A length fixed by the parent wins over the style. A percentage of an unknown room stays
  // undefined and is left to the content.
  const width = fixed.width ?? toLength(props.width, room.width);
  const height = fixed.height ?? toLength(props.height, room.height);
  const { aspectRatio: ratio } = props;
  // The ratio fills in just the one missing side: a width of 200 with a ratio of 2 gives a height
  // of 100. With both sides known it changes nothing.
  if (ratio && width !== undefined && height === undefined) return { width, height: width / ratio };
  if (ratio && height !== undefined && width === undefined)
    return { width: height * ratio, height };
  return { width, height };
}

/** Yoga's `measureNodeWithMeasureFunc`: React Native measures the letters. */
function measureLetters(node: View, room: Room, { width, height }: Room, screen: Size): Box {
  const { props } = node;
  // Lines can only be broken at some width, so an unknown one falls back to the room and then to
  // the screen.
  const text = isText(node) && measureText(node, width ?? room.width ?? screen.width);
  // A field has no measured letters: it counts as 100 wide and one line high, 19.6 at the default
  // font size of 14.
  const letters: Size = text || { width: 100, height: (props.fontSize ?? 14) * 1.4 };
  const padding = readEdges(props, 'padding', room.width);
  const size = {
    width: limit(width ?? letters.width + padding.Left + padding.Right, 'width', props, room),
    height: limit(height ?? letters.height + padding.Top + padding.Bottom, 'height', props, room),
  };
  // Views nested in a text get its whole size at its own corner, not the place of their letters.
  return {
    ...size,
    text: text ? { needed: text.needed, padding: padding.Top + padding.Bottom } : undefined,
    parts: node.children.map((view) => ({ view, x: 0, y: 0, box: { ...size, parts: [] } })),
  };
}

/** Yoga's `layoutAbsoluteChild`: in the finished view, by its edges. */
function placeAbsolute(view: View, size: Size, measure: Measure): Part {
  const { props } = view;
  // An edge's own value wins over `inset`, which stands in for each edge that is missing.
  const [left, right] = [props.left, props.right].map((edge) =>
    toLength(edge ?? props.inset, size.width),
  );
  const [top, bottom] = [props.top, props.bottom].map((edge) =>
    toLength(edge ?? props.inset, size.height),
  );
  const fixed: Room = {};
  // Two opposite edges stretch a view without a width: in 300, a left of 20 and a right of 30 fix
  // it at 250.
  if (left !== undefined && right !== undefined && toLength(props.width, size.width) === undefined)
    fixed.width = size.width - left - right;
  if (
    top !== undefined &&
    bottom !== undefined &&
    toLength(props.height, size.height) === undefined
  )
    fixed.height = size.height - top - bottom;
  const box = measure(view, size, fixed);
  // Needs the measured box, because a view held by its right edge alone is placed back from there
  // by its own width. If both edges are given, the left one decides.
  const x = left ?? (right === undefined ? 0 : size.width - right - box.width);
  const y = top ?? (bottom === undefined ? 0 : size.height - bottom - box.height);
  return { view, x, y, box };
}

/**
 * Measures in a fixed order: known sides are limited first, then the flowing views are laid out in
 * what the insets leave, then open sides follow the content, and last come the absolute views,
 * which need the finished size.
 */
function measureContainer(node: View, room: Room, given: Room, measure: Measure): Box {
  const { props } = node;
  const { width, height } = given;
  const own: Room = {
    width: width === undefined ? undefined : limit(width, 'width', props, room),
    height: height === undefined ? undefined : limit(height, 'height', props, room),
  };
  const padding = readEdges(props, 'padding', room.width);
  const border = readEdges(props, 'border', room.width);
  const inset = {
    Left: padding.Left + border.Left,
    Right: padding.Right + border.Right,
    Top: padding.Top + border.Top,
    Bottom: padding.Bottom + border.Bottom,
  };
  // An open width takes the room's, but an open height stays unknown. Percentage heights of the
  // views inside then count as unset, and no leftover height exists for them to grow into.
  const inner = inside({ width: own.width ?? room.width, height: own.height }, inset);
  const isRow =
    /^row/.test(props.flexDirection ?? '') || Boolean(isScroll(node) && props.horizontal);
  // Its content may be as long as it likes.
  if (isScroll(node)) inner[isRow ? 'width' : 'height'] = undefined;

  const { parts, content } = fillFlexbox(node, isRow, { room, inner, inset, measure });
  // A scroll view is no larger than its room, though its parts keep their full places: 2000 of
  // content in a room of 800 gives a height of 800. Other views may outgrow their room.
  const most: Room = isScroll(node) ? room : {};
  const follow = (side: keyof Size) =>
    limit(Math.min(content[side], most[side] ?? Infinity), side, props, room);
  const size = { width: own.width ?? follow('width'), height: own.height ?? follow('height') };
  for (const view of node.children) {
    if (view.props.display === 'none') parts.push({ view, x: 0, y: 0, box: HIDDEN });
    else if (view.props.position === 'absolute') parts.push(placeAbsolute(view, size, measure));
  }
  return { ...size, parts };
}

export function createLayout(screen: Size) {
  // Boxes are kept by view object, so this relies on views not being changed in place: a change
  // has to arrive as a new object, up to the root.
  const known = new WeakMap<View, Map<string, Box>>();
  const frames = new Map<View, Frame>();
  const texts = new Map<View, NonNullable<Box['text']>>();

  function calculate(node: View, room: Room, fixed: Room): Box {
    // A modal takes the size of the screen, whatever room its parent has.
    const size = isModal(node) ? screen : readSize(node, room, fixed);
    return isText(node) || isField(node)
      ? measureLetters(node, room, size, screen)
      : measureContainer(node, room, size, measure);
  }

  /** Views that are drawn again as they were keep their boxes. */
  function measure(node: View, room: Room, fixed: Room): Box {
    // Fixed lengths belong in the key, as a flex line may measure a view a second time with its
    // grown length. Unknown lengths become empty places, "390,,,", and so differ from 0.
    const key = [room.width, room.height, fixed.width, fixed.height].join();
    const boxes = known.get(node) ?? new Map<string, Box>();
    const box = boxes.get(key) ?? calculate(node, room, fixed);
    known.set(node, boxes.set(key, box));
    return box;
  }

  // Boxes hold places relative to the parent only, which is why a kept box can be used again after
  // its parent has moved. Page places are summed up here: x 10 in a parent at 20 gives pageX 30.
  function place({ view, x, y, box }: Part, left: number, top: number) {
    const [pageX, pageY] = [left + x, top + y];
    frames.set(view, { x, y, width: box.width, height: box.height, pageX, pageY });
    if (box.text) texts.set(view, box.text);
    for (const part of box.parts) place(part, pageX, pageY);
  }

  // Both maps are the same objects for every run, so their contents change under whoever holds
  // them.
  return {
    /** The frame of every view: place in its parent and on the screen, and size. */
    frames,
    /** The height that the lines of each text need, and the padding around them. */
    texts,
    // Clearing first drops the views that are gone; `findCurrent` in the frames takes a missing
    // entry as a sign that a view is outdated. The root is fixed to the screen's size.
    run(root: View) {
      frames.clear();
      texts.clear();
      place({ view: root, x: 0, y: 0, box: measure(root, screen, screen) }, 0, 0);
    },
  };
}
