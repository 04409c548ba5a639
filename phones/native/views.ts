// @ts-nocheck
// The tree of native views: React draws into it, and what happens to a view comes back as an event.
import { createCamera } from './camera';
import { createFrames } from './frames';
import { createImages } from './images';
import { createMaps } from './maps';
import { createPages } from './pages';
import { createReactions } from './reactions';
import { createSight } from './sight';
import { readText } from './texts';
import { createTouch } from './touch';
import { createWindows } from './windows';

/** The view and all inside it, each with the views around it. */
function walk(node, parents = [], entries = []) {
  entries.push([node, parents]);
  if (node.children.length === 0) return entries;
  const around = [node, ...parents];
  for (const child of node.children) walk(child, around, entries);
  return entries;
}

function mergeProps(before, after) {
  const props = { ...before, ...after };
  for (const name of Object.keys(props)) if (props[name] === null) delete props[name];
  return props;
}

export function createViews(phone) {
  /** What was drawn last, as `walk` gives it. */
  let drawn = [];
  /** Props that were set past React, by its own handle of the view. */
  const changes = new WeakMap();
  let handler;
  let lastId = 0;

  const create = (base, parts) => ({ ...base, ...parts, id: ++lastId });
  const dispatch = (node, type, payload = {}) =>
    handler?.(node.handle, type, { target: node.tag, ...payload });

  const tree = { listAll: () => drawn, dispatch, greet: (node) => reactions.greet(node) };
  const { findCurrent, frameOf, questions, settleSoon } = createFrames(phone, tree);
  const reactions = createReactions(phone, { dispatch, frameOf, findCurrent });
  const sight = createSight(phone, tree);
  const { setIsJSResponder, touch } = createTouch({ dispatch, frameOf });
  Object.assign(phone, {
    windows: createWindows(phone),
    camera: createCamera(phone),
    images: createImages(phone),
    maps: createMaps(phone, dispatch),
    webViews: createPages(phone, dispatch),
  });

  function setNativeProps(node, { style, ...rest }) {
    const props = { ...rest, ...style };
    const current = findCurrent(node);
    current.props = mergeProps(current.props, props);
    changes.set(current.handle, { ...changes.get(current.handle), ...props });
    sight.updateModals();
  }

  const fabric = {
    createNode: (tag, viewName, _root, props, handle) =>
      create({ tag, viewName, handle, children: [] }, { props: mergeProps({}, props) }),
    cloneNode: (node) => create(node, { children: [...node.children] }),
    cloneNodeWithNewChildren: (node, children) =>
      create(node, { children: children ? [...children] : [] }),
    cloneNodeWithNewProps: (node, props) =>
      create(node, { props: mergeProps(node.props, props), children: [...node.children] }),
    cloneNodeWithNewChildrenAndProps: (node, first, second) =>
      create(node, {
        props: mergeProps(node.props, second ?? first),
        children: second ? [...first] : [],
      }),
    createChildSet: () => [],
    appendChild(parent, child) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot(tag, children) {
      if (tag !== phone.roots.at(-1)) return; // of an activity behind
      drawn = walk(create({ viewName: 'Root', tag: 0, props: { flex: 1 } }, { children }));
      const nodes = drawn.map(([node]) => node);
      for (const node of nodes)
        if (changes.has(node.handle)) node.props = mergeProps(node.props, changes.get(node.handle));
      phone.camera.draw(nodes);
      phone.images.draw(nodes);
      sight.updateModals();
      phone.maps.draw(drawn, sight.isSeen);
      settleSoon();
    },
    registerEventHandler(given) {
      handler = given;
    },
    ...questions,
    getRelativeLayoutMetrics: (node) => questions.getBoundingClientRect(node),
    setNativeProps,
    dispatchCommand: (node, name, args) =>
      void setTimeout(reactions.dispatchCommand, 0, node, name, args),
    /** The screen reader goes there. */
    sendAccessibilityEvent(node, type) {
      if (type === 'focus') phone.readerAt = node;
    },
    setIsJSResponder,
    configureNextLayoutAnimation: (_config, done) => done?.(),
    findShadowNodeByTag_DEPRECATED: (tag) => drawn.find(([node]) => node.tag === tag)?.[0] ?? null,
    findNodeAtPoint: (_node, _x, _y, done) => done(null),
    compareDocumentPosition: () => 0,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  const getSize = (node) => [frameOf(node).width, frameOf(node).height];
  const dom = {
    linkRootNode: () => ({ viewName: 'Root', tag: 0, props: {}, children: [] }),
    getParentNode: () => null,
    getChildNodes: () => [],
    getElementById: () => null,
    isConnected: () => true,
    compareDocumentPosition: () => 0,
    getTextContent: (node) => readText(node),
    getOffset: (node) => [null, frameOf(node).x, frameOf(node).y],
    getScrollPosition: () => [0, 0],
    getScrollSize: getSize,
    getInnerSize: getSize,
    getBorderWidth: () => [0, 0, 0, 0],
    getTagName: (node) => `RN:${node.viewName}`,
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
    readText,
    touch,
    focus: reactions.focus,
    clear() {
      drawn = [];
      sight.forgetModals();
    },
  };
}
