// @ts-nocheck
// Pages in web views: their addresses, links that the member presses in them, and their end when the
// system needs the memory. `phone.pages` lists what was loaded.

const isPage = ({ viewName }) => viewName === 'RNCWebView';

export function createPages(phone, dispatch) {
  /** Android's views whose process has ended: they stay white whatever they are told. */
  const ended = new Set();
  const answers = new Map();
  let lastLock = 0;
  const isAndroid = phone.os === 'android';
  const find = () => phone.views.list().findLast(([node]) => isPage(node))[0];
  const describe = (url) => ({
    url,
    title: '',
    loading: false,
    canGoBack: false,
    canGoForward: false,
    lockIdentifier: 0,
  });

  /** Where each view stands. */
  const places = new Map();

  function load(node, url = places.get(node.tag) ?? node.props.newSource?.uri ?? 'about:blank') {
    if (ended.has(node.tag)) return;
    places.set(node.tag, url);
    const page = describe(url);
    if (url.startsWith('http:')) phone.demand('http pages', `The page ${url}`);
    dispatch(node, 'topLoadingStart', { ...page, navigationType: 'other' });
    const isReached = phone.device.isOnline || !/^https?:/.test(url);
    if (isReached) phone.pages.push(url);
    setTimeout(() => {
      if (isReached || isAndroid) dispatch(node, 'topLoadingFinish', page);
      if (isReached) return;
      const description = 'net::ERR_INTERNET_DISCONNECTED';
      dispatch(node, 'topLoadingError', {
        ...page,
        code: -2,
        description,
        didFailProvisionalNavigation: true,
      });
    }, 20);
  }

  return {
    load,
    answer: (mayStart, lock) => answers.get(lock)?.(mayStart),
    /** The system ends the page's process, as it does behind the app. */
    end() {
      const node = find();
      if (isAndroid) ended.add(node.tag);
      if (isAndroid) dispatch(node, 'topRenderProcessGone', { didCrash: false });
      else dispatch(node, 'topContentProcessDidTerminate', describe(phone.pages.at(-1)));
    },
    /** The member presses a link in the page. */
    async follow(url) {
      const node = find();
      const lockIdentifier = ++lastLock;
      const answer = new Promise((resolve) => answers.set(lockIdentifier, resolve));
      const event = { ...describe(url), lockIdentifier, navigationType: 'click', isTopFrame: true };
      if (isAndroid) {
        const { messagingModuleName } = node.props;
        phone.call('RNCWebViewMessagingModule', 'onShouldStartLoadWithRequest', {
          nativeEvent: event,
          messagingModuleName,
        });
      } else dispatch(node, 'topShouldStartLoadWithRequest', event);
      if (await answer) load(node, url);
    },
  };
}
