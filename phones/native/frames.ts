// @ts-nocheck
// Where views stand: the app hears of places that have changed, and may ask for them.
import { createLayout } from './layout';
import { findTextFault } from './texts';

const NOWHERE = { x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0 };
/** Answers come after the question. */
const later =
  (answer) =>
  (...args) =>
    void setTimeout(answer, 0, ...args);

export function createFrames(phone, { listAll, dispatch, greet }) {
  const layout = createLayout(phone.screen);
  /** Frames that the app was told, by React's own handle of the view. */
  const told = new WeakMap();
  let isWaiting = false;

  /** The view as it was drawn last. */
  const findCurrent = (node) =>
    layout.frames.has(node)
      ? node
      : (listAll().find(([other]) => other.tag === node.tag)?.[0] ?? node);
  const frameOf = (node) => layout.frames.get(findCurrent(node)) ?? NOWHERE;

  function settle() {
    isWaiting = false;
    const views = listAll();
    if (views.length === 0 || phone.hasEnded) return;
    layout.run(views[0][0]);
    for (const [node, text] of layout.texts) {
      const fault = findTextFault(phone.os, node, frameOf(node), text);
      if (fault) phone.report('text', fault);
    }
    for (const [node] of views) {
      const { pageX, pageY, ...frame } = layout.frames.get(node) ?? {};
      const before = told.get(node.handle ?? node);
      const isFirst = !before;
      if (
        isFirst ||
        ['x', 'y', 'width', 'height'].some((side) => Math.abs(before[side] - frame[side]) > 0.5)
      ) {
        told.set(node.handle ?? node, frame);
        if (node.props.onLayout) dispatch(node, 'topLayout', { layout: frame });
      }
      if (isFirst) greet(node);
    }
  }

  const getBoundingClientRect = (node) => {
    const { pageX, pageY, width, height } = frameOf(node);
    return [pageX, pageY, width, height];
  };

  return {
    findCurrent,
    frameOf,
    /** Tells views their places, as the system does after each drawing. */
    settleSoon() {
      if (isWaiting) return;
      isWaiting = true;
      setTimeout(settle, 0);
    },
    /** What React Native asks, by its own names. */
    questions: {
      getBoundingClientRect,
      measure: later((node, done) => {
        const { x, y, width, height, pageX, pageY } = frameOf(node);
        done(x, y, width, height, pageX, pageY);
      }),
      measureInWindow: later((node, done) => done(...getBoundingClientRect(node))),
      measureLayout: later((node, other, _fail, done) => {
        const [from, to] = [frameOf(other), frameOf(node)];
        done(to.pageX - from.pageX, to.pageY - from.pageY, to.width, to.height);
      }),
    },
  };
}
