// Where views stand: the app hears of places that have changed, and may ask for them.
import type { Phone } from '../types';
import { createLayout } from './layout';
import { findTextFault } from './textFaults';
import type { Dispatch, Entry, Frame, Handle, View } from './tree';

const NOWHERE: Frame = { x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0 };
const SIDES = ['x', 'y', 'width', 'height'] as const;
/** What the app hears of a frame. */
type Told = Pick<Frame, (typeof SIDES)[number]>;

/** Answers come after the question. */
const later =
  <Question extends unknown[]>(answer: (...question: Question) => void) =>
  (...question: Question) =>
    void setTimeout(answer, 0, ...question);

interface Tree {
  listAll(): Entry[];
  dispatch: Dispatch;
  /** A view is there for the first time. */
  greet(view: View): void;
}

export function createFrames(phone: Phone, { listAll, dispatch, greet }: Tree) {
  const layout = createLayout(phone.screen);
  const told = new WeakMap<Handle, Told>();
  let isWaiting = false;

  /** The view as it was drawn last. */
  const findCurrent = (node: View) =>
    layout.frames.has(node)
      ? node
      : (listAll().find(([other]) => other.tag === node.tag)?.[0] ?? node);
  const frameOf = (node: View) => layout.frames.get(findCurrent(node)) ?? NOWHERE;

  function settle() {
    isWaiting = false;
    const views = listAll();
    if (views.length === 0 || phone.hasEnded) return;
    layout.run(views[0][0]);
    for (const [node, text] of layout.texts) {
      const fault = findTextFault(phone, node, frameOf(node), text);
      if (fault) phone.report('text', fault);
    }
    for (const [node] of views) {
      const { pageX, pageY, ...frame } = layout.frames.get(node) ?? NOWHERE;
      const before = told.get(node.handle);
      if (!before || SIDES.some((side) => Math.abs(before[side] - frame[side]) > 0.5)) {
        told.set(node.handle, frame);
        if (node.props.onLayout) dispatch(node, 'topLayout', { layout: frame });
      }
      if (!before) greet(node);
    }
  }

  const getBoundingClientRect = (node: View): [number, number, number, number] => {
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
      measure: later((node: View, done: (...frame: number[]) => void) => {
        const { x, y, width, height, pageX, pageY } = frameOf(node);
        done(x, y, width, height, pageX, pageY);
      }),
      measureInWindow: later((node: View, done: (...frame: number[]) => void) =>
        done(...getBoundingClientRect(node)),
      ),
      measureLayout: later(
        (node: View, other: View, _fail: () => void, done: (...frame: number[]) => void) => {
          const [from, to] = [frameOf(other), frameOf(node)];
          done(to.pageX - from.pageX, to.pageY - from.pageY, to.width, to.height);
        },
      ),
    },
  };
}
