// What native views do by themselves: they report once they are there, and follow commands.
import type { Phone } from '../types';
import { createKeyboard } from './keyboard';
import { type Dispatch, type Frame, isField, isModal, type View } from './tree';

interface Tree {
  dispatch: Dispatch;
  frameOf(view: View): Frame;
  /** The view as it was drawn last. */
  findCurrent(view: View): View;
}

/**
 * One keyboard serves the whole tree: greet shows it the fields that appear, dispatchCommand
 * passes focus and blur on to it, and its own focus is handed out beside them.
 */
export function createReactions(phone: Phone, { dispatch, frameOf, findCurrent }: Tree) {
  const { screen } = phone;
  const keyboard = createKeyboard(phone, { dispatch, findCurrent });

  /** What views report by themselves once they are there. */
  function greet(node: View) {
    const { viewName, props } = node;
    if (isField(node)) keyboard.check(node);
    if (viewName === 'RNCSafeAreaProvider')
      dispatch(node, 'topInsetsChange', { insets: phone.insets, frame: { x: 0, y: 0, ...screen } });
    if (viewName === 'RNCViewPager')
      dispatch(node, 'topPageSelected', { position: props.initialPage ?? 0 });
    if (isModal(node)) dispatch(node, 'topShow');
    if (/^RNMaps(Google)?MapView$/.test(viewName)) dispatch(node, 'topMapReady');
    if (viewName === 'RNCWebView') phone.webViews.load(node);
    if (viewName === 'RNPDFPdfView') {
      const { path = '' } = props;
      const isThere = phone.disk.files.has(path);
      if (isThere) phone.pages.push(path);
      // The word before the first bar names the kind of message. A path that the disk lacks yields
      // the error and leaves phone.pages as it was.
      const message = isThere ? 'loadComplete|3|600|800|[]' : 'error|No such file';
      dispatch(node, 'topChange', { message });
    }
    // Without an onLoad handler nothing is sent. The address comes from the first entry of source,
    // or else of src, and stays undefined if neither has one.
    if (/Image/.test(viewName) && props.onLoad)
      dispatch(node, 'topLoad', {
        source: { uri: props.source?.[0]?.uri ?? props.src?.[0]?.uri, width: 300, height: 200 },
      });
  }

  function dispatchCommand(node: View, name: string, args: unknown[]) {
    if (!phone.binding.hasCommand(node.viewName, name))
      phone.report('native', `${node.viewName} has no command ${name}`);
    // A command may hold a view from an earlier drawing, so the branches below work on the one
    // drawn last, with its present props and children.
    const current = findCurrent(node);
    // The command's name doubles as the name of the keyboard's method, so nothing but these two
    // may pass the test.
    if (isField(node) && (name === 'focus' || name === 'blur')) keyboard[name](current);
    const [first, second] = args;
    // The prefix also takes in longer names such as setPageWithoutAnimation. The page is selected
    // before the idle state is sent, so a listener that waits for idle already knows the new
    // position.
    if (/^setPage/.test(name)) {
      dispatch(current, 'topPageScrollStateChanged', { pageScrollState: 'settling' });
      dispatch(current, 'topPageScroll', { position: first, offset: 0 });
      dispatch(current, 'topPageSelected', { position: first });
      dispatch(current, 'topPageScrollStateChanged', { pageScrollState: 'idle' });
    }
    if (name === 'animateToRegion') phone.maps.move(current, String(first), Number(second));
    if (name === 'reload') phone.webViews.load(current);
    if (name === 'loadUrl') phone.webViews.load(current, String(first));
    if (name === 'scrollTo') scroll(current, { x: Number(first), y: Number(second) });
    // The huge offset relies on the clamp in scroll: content 2000 high in a view 800 high ends at
    // 1200.
    if (name === 'scrollToEnd') scroll(current, { x: 0, y: 1e6 });
  }

  /** Moves a scroll view, as far as its content reaches. */
  function scroll(node: View, to: { x: number; y: number }) {
    const size = frameOf(node);
    // The first child is taken for the content. A view without children counts as its own content,
    // which leaves no room to scroll and gives 0.
    const content = node.children[0] ? frameOf(node.children[0]) : size;
    // The outer Math.max matters when the content is shorter than the view: 300 - 800 is -500,
    // which becomes 0.
    const clamp = (value: number, length: number, whole: number) =>
      Math.max(0, Math.min(value, whole - length));
    const contentOffset = {
      x: clamp(to.x, size.width, content.width),
      y: clamp(to.y, size.height, content.height),
    };
    const event = {
      contentOffset,
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width: size.width, height: size.height },
      contentInset: { top: 0, bottom: 0, left: 0, right: 0 },
      zoomScale: 1,
      velocity: { x: 0, y: 0 },
      responderIgnoreScroll: true,
    };
    // A full drag with its momentum is played in order, so that handlers for the start, the way or
    // the end all get their turn. The five share one event object.
    for (const type of [
      'topScrollBeginDrag',
      'topScroll',
      'topScrollEndDrag',
      'topMomentumScrollBegin',
      'topMomentumScrollEnd',
    ])
      dispatch(node, type, event);
  }

  return { greet, dispatchCommand, focus: keyboard.focus };
}
