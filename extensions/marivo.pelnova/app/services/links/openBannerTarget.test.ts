/*
 * Checks which action a banner's slide hands to the resolver, which is mocked so that nothing
 * navigates. Token handling and the translation of payloads run for real, against a small kept
 * app.
 */
import { keepApp } from '~/extensions/trellik.state/app/getApp';
import type { DeepLinkAction, DeepLinkPayload } from './getDeepLinkAction';
import { openBannerTarget } from './openBannerTarget';
import { resolveDeepLinkNavigation } from './resolveDeepLinkNavigation';

jest.mock('./resolveDeepLinkNavigation');

/**
 * No token name is set here; pn_token in the expected address comes from the banner code.
 */
const loyalty = { link_token_enabled: true, link_token_whitelist: 'club\\.example' };
const url = 'https://club.example/a';
const urlWithToken = `${url}?pn_token={{externalToken}}`;

beforeEach(() => {
  // The calls of the mock would otherwise add up, and the slides that open nothing would see those
  // of earlier rows.
  jest.clearAllMocks();
  keepApp({
    getExtensions: () => ({ 'marivo.web-view': {} }),
    getStore: () => ({ getState: () => ({ 'marivo.auth': { extensionsettings: { loyalty } } }) }),
  } as never);
});

// In the last row the shortcut wins: the poll is ignored, and the address moves into the props.
test.each<[DeepLinkPayload, DeepLinkAction]>([
  [{ url }, { screen: 'trellik.web-view.WebViewWithShareScreen', props: { url: urlWithToken } }],
  [
    { open_type: 'poll_details', poll_id: 4 },
    { screen: 'marivo.poll.PollDetailScreen', props: { pollId: 4 } },
  ],
  [
    { open_type: 'poll_details', poll_id: 4, shortcut_ids: ['1'], props: { id: 2 }, url },
    {
      shortcutIds: ['1'],
      props: { id: 2, url: urlWithToken },
      childName: '',
      childShortcutIds: [],
      childProps: {},
      screen: '',
    },
  ],
])('a slide with %j opens %j', (payload, action) => {
  openBannerTarget(payload);
  expect(resolveDeepLinkNavigation).toHaveBeenCalledWith(action, 'settings');
});

test.each([undefined, null, {}])('a slide with %j opens nothing', (payload) => {
  openBannerTarget(payload);
  expect(resolveDeepLinkNavigation).not.toHaveBeenCalled();
});
