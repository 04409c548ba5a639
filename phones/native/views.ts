// The tree of native views: React draws into it, and what happens to a view comes back as an event.
import type { Phone, Views } from '../types';
import { createCamera } from './camera';
import { createFrames } from './frames';
import { createImages } from './images';
import { createInspection } from './inspection';
import { createMaps } from './maps';
import { createPages } from './pages';
import { createReactions } from './reactions';
import { createSight } from './sight';
import { readText } from './texts';
import { createTouch } from './touch';
import {
  type Dispatch,
  type Entry,
  type Handle,
  type Props,
  sortByHeight,
  type View,
} from './tree';
import { createWindows } from './windows';

/** The view and all inside it, each with the views around it; what lies further up comes last. */
function walk(node: View, parents: View[] = [], entries: Entry[] = []) {
  // Each view is pushed before its children, so the entries stand in drawing order. All calls fill
  // the one `entries` array. For A in the root and B in A it holds [root, []], [A, [root]], [B,
  // [A, root]].
  entries.push([node, parents]);
  if (node.children.length === 0) return entries;
  const around = [node, ...parents];
  for (const child of sortByHeight(node.children)) walk(child, around, entries);
  return entries;
}

/** React takes a prop away by setting it to null. */
function mergeProps(before: Props, after?: Props) {
  // A new object, because clones of a node may still share the old props. Only null removes a
  // prop: { opacity: 1 } with { opacity: null } gives {}, while an undefined value stays as a key
  // and hides the earlier one.
  const props: Props = { ...before, ...after };
  for (const [name, value] of Object.entries(props))
    if (value === null) Reflect.deleteProperty(props, name);
  return props;
}

const createRoot = (children: View[]): View => ({
  viewName: 'Root',
  tag: 0,
  props: { flex: 1 },
  children,
  handle: {},
});

export function createViews(phone: Phone): Views {
  /** What was drawn last, as `walk` gives it. */
  let drawn: Entry[] = [];
  // It only grows, so `hasDrawn` is also true for views that have left the screen.
  const drawnIds = new Set<string>();
  /** Props that were set past React, by its own handle of the view. */
  const changes = new WeakMap<Handle, Props>();
  // Until React registers its handler, `dispatch` drops events without a word.
  let handler: ((handle: Handle, event: string, payload: object) => void) | undefined;

  // The payload is spread last, so a `target` of its own wins over the node's tag.
  const dispatch: Dispatch = (node, type, payload) =>
    handler?.(node.handle, type, { target: node.tag, ...payload });

  // `drawn` is replaced with each drawing, hence a function to read it. `reactions` comes into
  // being two lines further down, so `greet` must not be called before then: it would throw.
  const tree = { listAll: () => drawn, dispatch, greet: (node: View) => reactions.greet(node) };
  const { findCurrent, frameOf, questions, settleSoon } = createFrames(phone, tree);
  const reactions = createReactions(phone, { dispatch, frameOf, findCurrent });
  const inspect = createInspection(phone);
  const sight = createSight(phone, tree);
  const { setIsJSResponder, touch } = createTouch({ dispatch, frameOf });
  // `completeRoot` reads the camera, images and maps from the phone, so they have to be there
  // before the first drawing.
  Object.assign(phone, {
    windows: createWindows(phone),
    camera: createCamera(phone),
    images: createImages(phone),
    maps: createMaps(phone, dispatch),
    webViews: createPages(phone, dispatch),
  });

  function setNativeProps(node: View, { style, ...rest }: Props & { style?: Props }) {
    const props = { ...rest, ...style };
    const current = findCurrent(node);
    current.props = mergeProps(current.props, props);
    // Nulls are kept here, unlike in the view's own props, so that a prop taken away this way is
    // taken away again in the next drawing.
    changes.set(current.handle, { ...changes.get(current.handle), ...props });
    inspect([current]);
    sight.updateModals();
  }

  const fabric = {
    createNode: (
      tag: number,
      viewName: string,
      _root: number,
      props: Props,
      handle: Handle,
    ): View => ({ tag, viewName, props: mergeProps({}, props), children: [], handle }),
    // The children are copied because `appendChild` pushes into the array: a shared one would
    // change the earlier drawing too. The handle stays the same object, which lets `changes` find
    // the view again.
    cloneNode: (node: View): View => ({ ...node, children: [...node.children] }),
    cloneNodeWithNewChildren: (node: View, children: View[] = []): View => ({
      ...node,
      children: [...children],
    }),
    cloneNodeWithNewProps: (node: View, props: Props): View => ({
      ...node,
      props: mergeProps(node.props, props),
      children: [...node.children],
    }),
    // Starts without children, unlike `cloneNodeWithNewProps`; they come through `appendChild`.
    cloneNodeWithNewChildrenAndProps: (node: View, props: Props): View => ({
      ...node,
      props: mergeProps(node.props, props),
      children: [],
    }),
    createChildSet: (): View[] => [],
    appendChild(parent: View, child: View) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot(tag: number, children: View[]) {
      if (tag !== phone.roots.at(-1)) return; // of an activity behind
      drawn = walk(createRoot(children));
      const nodes = drawn.map(([node]) => node);
      for (const { props } of nodes) if (props.testID) drawnIds.add(props.testID);
      // React's new nodes don't know what `setNativeProps` changed, so it is laid over them each
      // time: a view set to opacity 0.5 keeps it though React draws it with 1. This has to precede
      // the steps below, which get these nodes.
      for (const node of nodes)
        if (changes.has(node.handle)) node.props = mergeProps(node.props, changes.get(node.handle));
      inspect(nodes);
      phone.camera.draw(nodes);
      phone.images.draw(nodes);
      sight.updateModals();
      phone.maps.draw(drawn, sight.isSeen);
      settleSoon();
    },
    registerEventHandler(given: typeof handler) {
      handler = given;
    },
    ...questions,
    getRelativeLayoutMetrics: (node: View) => questions.getBoundingClientRect(node),
    setNativeProps,
    // The command runs in a later task, after the code that sent it has finished.
    dispatchCommand: (node: View, name: string, args: unknown[]) =>
      void setTimeout(reactions.dispatchCommand, 0, node, name, args),
    /** The screen reader goes there. */
    sendAccessibilityEvent(node: View, type: string) {
      if (type === 'focus') phone.readerAt = node;
    },
    setIsJSResponder,
    // Nothing is animated, so the callback runs at once, within this call.
    configureNextLayoutAnimation: (_config: object, done?: () => void) => done?.(),
    findShadowNodeByTag_DEPRECATED: (tag: number) =>
      drawn.find(([node]) => node.tag === tag)?.[0] ?? null,
    findNodeAtPoint: (_node: View, _x: number, _y: number, done: (found: null) => void) =>
      done(null),
    compareDocumentPosition: () => 0,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  const getSize = (node: View) => [frameOf(node).width, frameOf(node).height];
  // Questions about borders, scrolling and parents get fixed answers. `questions` is spread after
  // them and wins where both have a name.
  const dom = {
    linkRootNode: () => createRoot([]),
    getParentNode: () => null,
    getChildNodes: () => [],
    getElementById: () => null,
    isConnected: () => true,
    compareDocumentPosition: () => 0,
    getTextContent: readText,
    getOffset: (node: View) => [null, frameOf(node).x, frameOf(node).y],
    getScrollPosition: () => [0, 0],
    getScrollSize: getSize,
    getInnerSize: getSize,
    getBorderWidth: () => [0, 0, 0, 0],
    getTagName: (node: View) => `RN:${node.viewName}`,
    hasPointerCapture: () => false,
    setPointerCapture() {},
    releasePointerCapture() {},
    ...questions,
    setNativeProps,
  };

  return {
    fabric,
    dom,
    dispatch,
    list: sight.list,
    listReachable: sight.listReachable,
    texts: sight.texts,
    hasDrawn: (testID) => drawnIds.has(testID),
    touch,
    focus: reactions.focus,
    // The ids in `drawnIds` and the props in `changes` outlast this; the list of views stays empty
    // until the next `completeRoot`.
    clear() {
      drawn = [];
      sight.forgetModals();
    },
  };
}
