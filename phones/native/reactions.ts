// @ts-nocheck
// What native views do by themselves: they report once they are there, and follow commands.

export const isField = ({ viewName }) => /TextInput/.test(viewName);

const ADVICE =
  'Android ends the app at such a value. Correct it in config/config.json, or turn what a server sends into the right type: styles in platform/kit/engine/measures.ts, other props where they come in.';

export function createReactions(phone, { dispatch, frameOf, findCurrent }) {
  const { screen } = phone;
  const inspected = new WeakSet();
  let focused;

  /** The keyboard stays until another field takes it or the app closes it. */
  function focus(node) {
    const last = focused;
    if (last?.tag === node.tag) return;
    focused = node;
    if (last) dispatch(findCurrent(last), 'topBlur');
    dispatch(node, 'topFocus');
    if (!last) reportKeyboard('Show', 300);
  }
  function blur(node) {
    if (focused?.tag !== node.tag) return;
    focused = undefined;
    dispatch(node, 'topBlur');
    reportKeyboard('Hide', 0);
  }
  function reportKeyboard(change, height) {
    const { width, height: bottom } = screen;
    const endCoordinates = { screenX: 0, screenY: bottom - height, width, height };
    const event = { startCoordinates: endCoordinates, endCoordinates, duration: 250 };
    if (phone.os === 'ios') phone.emit(`keyboardWill${change}`, event);
    phone.emit(`keyboardDid${change}`, event);
  }

  /** iPhones' number pads have no key that closes them: a bar above does, in English unless told. */
  const isUnclosable = ({ keyboardType, inputAccessoryViewButtonLabel: label }) =>
    phone.os === 'ios' && /^(numeric|(number|phone|decimal)-pad)$/.test(keyboardType) && !label;

  /** iPhones refuse every change that leaves a text too long, a deleted letter among them. */
  const isStuck = ({ text = '', maxLength = Infinity }) =>
    phone.os === 'ios' && text.length > maxLength;

  /** Looks at the props of each view that is drawn, once and whenever they have changed. */
  function inspect(nodes) {
    let isFatal = false;
    for (const node of nodes) {
      if (inspected.has(node.props)) continue;
      inspected.add(node.props);
      const { noted, failing } = phone.binding.findWrongProps(node);
      for (const mismatch of [...noted, ...failing])
        phone.report('native', `${node.viewName}: ${mismatch}`);
      isFatal ||= phone.os === 'android' && failing.length > 0;
    }
    if (!isFatal) return;
    phone.report('fatal', ADVICE);
    phone.hasEnded = true;
  }

  /** What views report by themselves once they are there. */
  function greet(node) {
    const { viewName, props } = node;
    if (isField(node) && isUnclosable(props))
      phone.report('keyboard', `No word closes the number pad of "${props.placeholder}"`);
    if (isField(node) && isStuck(props))
      phone.report('keyboard', `Nothing can be deleted from "${props.text}"`);
    if (viewName === 'RNCSafeAreaProvider')
      dispatch(node, 'topInsetsChange', { insets: phone.insets, frame: { x: 0, y: 0, ...screen } });
    if (viewName === 'RNCViewPager')
      dispatch(node, 'topPageSelected', { position: props.initialPage ?? 0 });
    if (/ModalHostView/.test(viewName)) dispatch(node, 'topShow');
    if (/^RNMaps(Google)?MapView$/.test(viewName)) dispatch(node, 'topMapReady');
    if (viewName === 'RNCWebView') phone.webViews.load(node);
    if (viewName === 'RNPDFPdfView') {
      const isThere = phone.disk.files.has(props.path);
      if (isThere) phone.pages.push(props.path);
      const message = isThere ? 'loadComplete|3|600|800|[]' : 'error|No such file';
      dispatch(node, 'topChange', { message });
    }
    if (/Image/.test(viewName) && props.onLoad)
      dispatch(node, 'topLoad', {
        source: { uri: props.source?.[0]?.uri ?? props.src?.[0]?.uri, width: 300, height: 200 },
      });
  }

  function dispatchCommand(node, name, args) {
    if (!phone.binding.hasCommand(node.viewName, name))
      phone.report('native', `${node.viewName} has no command ${name}`);
    const current = findCurrent(node);
    if (/^(focus|blur)$/.test(name) && isField(node)) (name === 'focus' ? focus : blur)(current);
    if (/^setPage/.test(name)) {
      dispatch(current, 'topPageScrollStateChanged', { pageScrollState: 'settling' });
      dispatch(current, 'topPageScroll', { position: args[0], offset: 0 });
      dispatch(current, 'topPageSelected', { position: args[0] });
      dispatch(current, 'topPageScrollStateChanged', { pageScrollState: 'idle' });
    }
    if (name === 'animateToRegion') phone.maps.move(current, ...args);
    if (name === 'reload' || name === 'loadUrl') phone.webViews.load(current, ...args);
    if (name === 'scrollTo') scroll(current, { x: args[0], y: args[1] });
    if (name === 'scrollToEnd') scroll(current, { x: 0, y: 1e6 });
  }

  /** Moves a scroll view, as far as its content reaches. */
  function scroll(node, to) {
    const size = frameOf(node);
    const content = node.children[0] ? frameOf(node.children[0]) : size;
    const clamp = (value, length, whole) => Math.max(0, Math.min(value, whole - length));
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
    for (const type of [
      'topScrollBeginDrag',
      'topScroll',
      'topScrollEndDrag',
      'topMomentumScrollBegin',
      'topMomentumScrollEnd',
    ])
      dispatch(node, type, event);
  }

  return { inspect, greet, dispatchCommand, focus };
}
