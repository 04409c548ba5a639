// @ts-nocheck
// A rough flexbox: sizes and places good enough for lists to draw their rows and for pages,
// sheets and headers to learn their heights.
import { isText, measureText } from './texts';

const toLength = (value, whole) => {
  if (typeof value === 'number') return value;
  if (typeof value === 'string' && value.endsWith('%'))
    return whole === undefined ? undefined : (Number.parseFloat(value) / 100) * whole;
  return undefined;
};

const sides = {
  Left: ['Left', 'Start', 'Horizontal', ''],
  Right: ['Right', 'End', 'Horizontal', ''],
  Top: ['Top', 'Vertical', ''],
  Bottom: ['Bottom', 'Vertical', ''],
};
const readEdges = (props, name, whole, end = '') => {
  const edges = {};
  for (const [side, endings] of Object.entries(sides)) {
    const key = endings
      .map((ending) => `${name}${ending}${end}`)
      .find((candidate) => toLength(props[candidate], whole) !== undefined);
    edges[side] = key ? toLength(props[key], whole) : 0;
  }
  return edges;
};

const isScroll = ({ viewName }) => /^(RCTScrollView|AndroidHorizontalScrollView)$/.test(viewName);

export function createLayout(screen) {
  const known = new WeakMap();
  const frames = new Map();
  const texts = new Map();

  /** The box of a view in the given room; what `fixed` and its style leave open follows the content. */
  function measure(node, room, fixed) {
    const key = [room.width, room.height, fixed.width, fixed.height].join();
    const boxes = known.get(node) ?? new Map();
    known.set(node, boxes);
    if (!boxes.has(key)) boxes.set(key, calculate(node, room, fixed));
    return boxes.get(key);
  }

  function calculate(node, room, fixed) {
    const { props } = node;
    const limit = (value, axis) => {
      const least = toLength(props[`min${axis}`], room[axis.toLowerCase()]) ?? 0;
      const most = toLength(props[`max${axis}`], room[axis.toLowerCase()]) ?? Infinity;
      return Math.max(least, Math.min(most, value));
    };
    let width = fixed.width ?? toLength(props.width, room.width);
    let height = fixed.height ?? toLength(props.height, room.height);
    if (/ModalHostView/.test(node.viewName)) ({ width, height } = screen);
    if (props.aspectRatio && width !== undefined && height === undefined)
      height = width / props.aspectRatio;
    if (props.aspectRatio && height !== undefined && width === undefined)
      width = height * props.aspectRatio;
    if (isText(node) || /TextInput/.test(node.viewName)) {
      const text = isText(node)
        ? measureText(node, width ?? room.width ?? screen.width)
        : { width: 100, height: (props.fontSize ?? 14) * 1.4 };
      const padding = readEdges(props, 'padding', room.width);
      width ??= text.width + padding.Left + padding.Right;
      height ??= text.height + padding.Top + padding.Bottom;
      const box = { width: limit(width, 'Width'), height: limit(height, 'Height') };
      return {
        ...box,
        text: isText(node) && { needed: text.needed, padding: padding.Top + padding.Bottom },
        parts: node.children.map((child) => [child, 0, 0, { ...box, parts: [] }]),
      };
    }
    const padding = readEdges(props, 'padding', room.width);
    const border = readEdges(props, 'border', room.width, 'Width');
    const inset = Object.fromEntries(
      Object.keys(sides).map((side) => [side, padding[side] + border[side]]),
    );
    const isRow = /^row/.test(props.flexDirection ?? '') || (isScroll(node) && props.horizontal);
    const [main, cross] = isRow ? ['width', 'height'] : ['height', 'width'];
    const [start, end, crossStart, crossEnd] = isRow
      ? ['Left', 'Right', 'Top', 'Bottom']
      : ['Top', 'Bottom', 'Left', 'Right'];
    const own = {
      width: width === undefined ? undefined : limit(width, 'Width'),
      height: height === undefined ? undefined : limit(height, 'Height'),
    };
    const inner = {
      width:
        own.width === undefined
          ? room.width === undefined
            ? undefined
            : room.width - inset.Left - inset.Right
          : own.width - inset.Left - inset.Right,
      height: own.height === undefined ? undefined : own.height - inset.Top - inset.Bottom,
    };
    if (isScroll(node)) inner[main] = undefined;
    const gap = toLength(props[isRow ? 'columnGap' : 'rowGap'] ?? props.gap, inner[main]) ?? 0;
    const flow = node.children.filter(
      (child) => child.props.position !== 'absolute' && child.props.display !== 'none',
    );

    const items = flow.map((child) => {
      const margin = readEdges(child.props, 'margin', inner.width);
      const align =
        child.props.alignSelf && child.props.alignSelf !== 'auto'
          ? child.props.alignSelf
          : (props.alignItems ?? 'stretch');
      const room = {
        width: inner.width === undefined ? undefined : inner.width - margin.Left - margin.Right,
        height: inner.height === undefined ? undefined : inner.height - margin.Top - margin.Bottom,
      };
      const fixed = {};
      if (
        align === 'stretch' &&
        room[cross] !== undefined &&
        toLength(child.props[cross], inner[cross]) === undefined &&
        !(child.props.aspectRatio && child.props[main])
      ) {
        fixed[cross] = room[cross];
      }
      const flex = child.props.flex;
      const grow = child.props.flexGrow ?? Math.max(0, flex ?? 0);
      const basis =
        toLength(child.props.flexBasis, inner[main]) ??
        (flex > 0 && inner[main] !== undefined ? 0 : undefined);
      const size = measure(child, room, fixed);
      const length = basis ?? size[main];
      return {
        child,
        margin,
        align,
        room,
        fixed,
        grow,
        shrink: child.props.flexShrink ?? (flex > 0 ? 1 : 0),
        length,
        size,
      };
    });

    const isWrapping = props.flexWrap === 'wrap' && inner[main] !== undefined;
    const lines = [[]];
    let used = 0;
    for (const item of items) {
      const outer = item.length + item.margin[start] + item.margin[end];
      if (isWrapping && lines.at(-1).length && used + outer > inner[main] + 0.5) {
        lines.push([]);
        used = 0;
      }
      lines.at(-1).push(item);
      used += outer + gap;
    }

    const parts = [];
    let offset = 0;
    let longest = 0;
    for (const line of lines) {
      const taken =
        line.reduce((sum, { length, margin }) => sum + length + margin[start] + margin[end], 0) +
        gap * Math.max(0, line.length - 1);
      // A least length is room to grow into, too.
      const least =
        (toLength(props[isRow ? 'minWidth' : 'minHeight'], room[main]) ?? 0) -
        inset[start] -
        inset[end];
      const left = inner[main] === undefined ? Math.max(0, least - taken) : inner[main] - taken;
      const weights = line.reduce((sum, { grow, shrink }) => sum + (left > 0 ? grow : shrink), 0);
      let thickness = 0;
      let at = { center: left / 2, 'flex-end': left }[weights ? '' : props.justifyContent] ?? 0;
      const between =
        props.justifyContent === 'space-between' && !weights && line.length > 1
          ? Math.max(0, left) / (line.length - 1)
          : 0;
      for (const item of line) {
        const weight = left > 0 ? item.grow : item.shrink;
        const length = Math.max(0, item.length + (weights ? (left * weight) / weights : 0));
        if (Math.abs(length - item.size[main]) > 0.5)
          item.size = measure(item.child, item.room, { ...item.fixed, [main]: length });
        at += item.margin[start];
        item.at = at;
        at += item.size[main] + item.margin[end] + gap + between;
        thickness = Math.max(
          thickness,
          item.size[cross] + item.margin[crossStart] + item.margin[crossEnd],
        );
      }
      const depth = lines.length === 1 ? (inner[cross] ?? thickness) : thickness;
      for (const item of line) {
        const free = depth - item.size[cross] - item.margin[crossStart] - item.margin[crossEnd];
        const shift = { center: free / 2, 'flex-end': free }[item.align] ?? 0;
        const place = {
          [main]: item.at + inset[start],
          [cross]: offset + shift + item.margin[crossStart] + inset[crossStart],
        };
        parts.push([item.child, place.width, place.height, item.size]);
      }
      offset += thickness;
      longest = Math.max(longest, taken);
    }

    const content = {
      [main]: longest + inset[start] + inset[end],
      [cross]: offset + inset[crossStart] + inset[crossEnd],
    };
    const size = {
      width:
        own.width ??
        limit(
          Math.min(content.width, isScroll(node) ? (room.width ?? content.width) : Infinity),
          'Width',
        ),
      height:
        own.height ??
        limit(
          Math.min(content.height, isScroll(node) ? (room.height ?? content.height) : Infinity),
          'Height',
        ),
    };
    for (const child of node.children) {
      if (child.props.display === 'none')
        parts.push([child, 0, 0, { width: 0, height: 0, parts: [] }]);
      else if (child.props.position === 'absolute') {
        const edge = (name) =>
          toLength(
            child.props[name] ?? child.props.inset,
            /left|right/.test(name) ? size.width : size.height,
          );
        const [left, right, top, bottom] = ['left', 'right', 'top', 'bottom'].map(edge);
        const fixed = {};
        if (
          left !== undefined &&
          right !== undefined &&
          toLength(child.props.width, size.width) === undefined
        )
          fixed.width = size.width - left - right;
        if (
          top !== undefined &&
          bottom !== undefined &&
          toLength(child.props.height, size.height) === undefined
        )
          fixed.height = size.height - top - bottom;
        const box = measure(child, size, fixed);
        const x = left ?? (right === undefined ? 0 : size.width - right - box.width);
        const y = top ?? (bottom === undefined ? 0 : size.height - bottom - box.height);
        parts.push([child, x, y, box]);
      }
    }
    return { ...size, parts };
  }

  const place = (node, x, y, pageX, pageY, { width, height, parts, text }) => {
    frames.set(node, { x, y, width, height, pageX, pageY });
    if (text) texts.set(node, text);
    for (const [child, left, top, box] of parts)
      place(child, left, top, pageX + left, pageY + top, box);
  };

  return {
    /** The frame of every view: place in its parent and on the screen, and size. */
    frames,
    /** The height that the lines of each text need, and the padding around them. */
    texts,
    run(root) {
      frames.clear();
      texts.clear();
      place(root, 0, 0, 0, 0, measure(root, screen, screen));
    },
  };
}
