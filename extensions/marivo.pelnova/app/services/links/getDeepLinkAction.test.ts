/*
 * Feeds payloads to getDeepLinkAction and compares the whole action that comes back. The app is
 * kept once for all rows, because two kinds of payload look beyond themselves: the rating asks for
 * an extension, and the web page reads the loyalty settings. The rows cover records given as
 * objects and as JSON text, null fields, unknown types and payloads that are missing altogether.
 */
import { keepApp } from '~/extensions/trellik.state/app/getApp';
import { type DeepLinkAction, type DeepLinkPayload, getDeepLinkAction } from './getDeepLinkAction';

/**
 * The pattern matches club.example, so the web_view row expects the token to be appended, under
 * the name given here: "?a=1" becomes "?a=1&pn_token=...".
 */
const loyalty = {
  link_token_enabled: true,
  link_token_whitelist: 'club\\.example',
  link_token_name: 'pn_token',
};

beforeAll(() =>
  keepApp({
    // Without marivo.appstore-ratings the appstore_rating row would get an empty action.
    getExtensions: () => ({ 'marivo.web-view': {}, 'marivo.appstore-ratings': {} }),
    getStore: () => ({ getState: () => ({ 'marivo.auth': { extensionsettings: { loyalty } } }) }),
  } as never),
);

/**
 * A missing or null id is passed on as empty text. The rating row replaces only receipt_id, and
 * user_rating shows that a null activity_id ends up the same way.
 */
const nobody = { server_message_id: '', receipt_id: '', activity_id: '' };

// The type 'toString' stands for names that every object inherits: it must not be taken for an
// entry of the action table, yet its shortcuts still count. An empty list such as '[]' leaves no
// key behind.
test.each<[DeepLinkPayload | undefined | null, DeepLinkAction]>([
  [
    { open_type: 'modal_screen', screen: 'a.b.C', props: '{"id":1}' },
    { screen: 'a.b.C', props: { id: 1 }, openInModal: true },
  ],
  [
    { open_type: 'appstore_rating', receipt_id: '7' },
    {
      handler: 'GLOBAL_MODAL',
      payload: {
        componentName: 'RatingPicker',
        componentProps: { locationIdentifier: { ...nobody, receipt_id: '7' } },
      },
    },
  ],
  [
    { open_type: 'app_screen', screen: 'a.b.C', props: { id: 1 } },
    { screen: 'a.b.C', props: { id: 1 } },
  ],
  [
    { open_type: 'app_screen', screen: 'a.b.C', props: '[1]' },
    { screen: 'a.b.C', props: {} },
  ],
  [
    { open_type: 'modal_screen', screen: 'a.b.C', props: null as never },
    { screen: 'a.b.C', props: {}, openInModal: true },
  ],
  [
    {
      open_type: 'app_screen',
      screen: 'a.b.C',
      child_name: 'a.b.D',
      child_props: '{"id":2}',
      shortcut_ids: '["1"]',
    },
    { childName: 'a.b.D', childProps: { id: 2 }, shortcutIds: ['1'] },
  ],
  [
    { open_type: 'reward_details', reward_id: 17 },
    { screen: 'marivo.loyalty.BountyDetailsScreen', props: { bountyId: 17 } },
  ],
  [
    { open_type: 'sweepstake_details', reward_id: 17 },
    { screen: 'marivo.loyalty.ContestDetailScreen', props: { bountyId: 17, isContest: true } },
  ],
  [
    { open_type: 'user_rating', shop_id: 3, activity_id: null },
    {
      screen: 'marivo.ratings.RatingInlineScreen',
      props: { shop: { value: 3 }, locationIdentifier: nobody },
    },
  ],
  [
    { open_type: 'poll_details', poll_id: 4 },
    { screen: 'marivo.poll.PollDetailScreen', props: { pollId: 4 } },
  ],
  [
    { open_type: 'web_view', url: 'https://club.example/shop?a=1' },
    {
      screen: 'trellik.web-view.WebViewWithShareScreen',
      props: { url: 'https://club.example/shop?a=1&pn_token={{externalToken}}' },
    },
  ],
  [
    { open_type: 'message_details', server_message_id: '5' },
    { screen: 'marivo.messaging-center.MessageDetailScreen', props: { serverMessageId: '5' } },
  ],
  [
    { open_type: 'message_details', server_message_id: null },
    { screen: 'marivo.messaging-center.MessageList' },
  ],
  [
    { open_type: 'location_details', place_id: 6 },
    { screen: 'marivo.locations.MediumPlaceDetails', props: { placeId: 6 } },
  ],
  [
    { open_type: 'event_details', event_id: 8 },
    { screen: 'marivo.events.SolidNavbarMediumEventDetailsScreen', props: { eventId: 8 } },
  ],
  [
    { open_type: 'toString', shortcut_ids: ['1', '2'], child_shortcut_ids: '["3"]' },
    { shortcutIds: ['1', '2'], childShortcutIds: ['3'] },
  ],
  [{ open_type: 'app_screen', shortcut_ids: '[]' }, {}],
  [{ open_type: 'app_screen', screen: 7 as unknown as string }, {}],
  [undefined, {}],
  [null, {}],
])('%j asks for %j', (payload, action) => {
  // toEqual treats a key that holds undefined like a missing one.
  expect(getDeepLinkAction(payload)).toEqual(action);
});

test('a text that is no JSON names no shortcuts, and says so in the console', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  // "1, 2" fails to parse and comes back as text, which is no array and is therefore dropped. The
  // one warning belongs to shortcut_ids, as poll_id is not parsed at all.
  const payload = { open_type: 'poll_details', poll_id: 4, shortcut_ids: '1, 2' };
  expect(getDeepLinkAction(payload)).not.toHaveProperty('shortcutIds');
  expect(warn).toHaveBeenCalledTimes(1);
});
