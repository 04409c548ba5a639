// Pages in web views: their addresses, links that the member presses in them, and their end when the
// system needs the memory. `phone.pages` lists what was loaded.
import type { Phone, WebViews } from '../types';
import type { Dispatch, View } from './tree';

const isPage = ({ viewName }: View) => viewName === 'RNCWebView';

const describe = (url: string) => ({
  url,
  title: '',
  loading: false,
  canGoBack: false,
  canGoForward: false,
  lockIdentifier: 0,
});

export function createPages(phone: Phone, dispatch: Dispatch): WebViews {
  /** Android's views whose process has ended (`onRenderProcessGone`): they stay white for good. */
  const ended = new Set<number>();
  /** By the number of the question whether a page may load. */
  const answers = new Map<number, (mayStart: boolean) => void>();
  let lastLock = 0;
  const isAndroid = phone.os === 'android';
  const find = () => {
    const [node] = phone.views.list().findLast(([view]) => isPage(view)) ?? [];
    if (!node) throw new Error('No page is open');
    return node;
  };

  /** Where each view stands. */
  const places = new Map<number, string>();

  function load(
    node: View,
    url = places.get(node.tag) ?? node.props.newSource?.uri ?? 'about:blank',
  ) {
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
    end() {
      const node = find();
      if (isAndroid) ended.add(node.tag);
      if (isAndroid) dispatch(node, 'topRenderProcessGone', { didCrash: false });
      else dispatch(node, 'topContentProcessDidTerminate', describe(places.get(node.tag) ?? ''));
    },
    async follow(url) {
      const node = find();
      const lockIdentifier = ++lastLock;
      const answer = new Promise<boolean>((resolve) => answers.set(lockIdentifier, resolve));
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
