/*
 * Translates the payload of a push, link, banner or button into a plain description of a
 * navigation, without navigating itself. The open type picks a function from a table, which builds
 * the screen and its props; shortcut ids are then added to whatever came out, so an action can
 * carry both a menu item and a screen. Fields that may arrive as JSON text go through one parser,
 * and a value of the wrong shape ends as empty props or no ids. The two loyalty screens are module
 * state that other code can replace.
 */
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import { withoutNull } from '~/platform/http';
import { addLinkToken } from './webViewUrls';

/** What pushes, links, banners, messages and buttons carry to name their target. */
export interface DeepLinkPayload {
  /**
   * A missing or unknown type gives no screen, but the shortcut ids of the payload still count.
   */
  open_type?: string;
  screen?: string;
  props?: Record<string, unknown> | string;
  child_name?: string;
  child_props?: Record<string, unknown> | string;
  shortcut_ids?: string[] | string;
  child_shortcut_ids?: string[] | string;
  reward_id?: string | number;
  poll_id?: string | number;
  shop_id?: string | number;
  url?: string;
  challenge_id?: string | number;
  event_id?: string | number;
  place_id?: string | number;
  server_message_id?: string | null;
  receipt_id?: string | null;
  activity_id?: string | null;
  [key: string]: unknown;
}

/** The navigation that a payload asks for; without any field it opens nothing. */
export interface DeepLinkAction {
  screen?: string;
  props?: Record<string, unknown>;
  /**
   * Set for modal_screen alone; the other types leave it out.
   */
  openInModal?: boolean;
  handler?: 'GLOBAL_MODAL';
  payload?: { componentName: string; componentProps: Record<string, unknown> };
  childName?: string;
  childProps?: Record<string, unknown>;
  shortcutIds?: string[];
  childShortcutIds?: string[];
}

/**
 * Read when a payload is translated, so a new name affects later actions and not those already
 * built.
 */
let bountyDetailScreen = 'marivo.loyalty.BountyDetailsScreen';
let contestDetailScreen = 'marivo.loyalty.ContestDetailScreen';

export const getBountyDetailScreen = () => bountyDetailScreen;
export const getContestDetailScreen = () => contestDetailScreen;
export function setBountyDetailScreen(name: string) {
  bountyDetailScreen = name;
}
export function setContestDetailScreen(name: string) {
  contestDetailScreen = name;
}

/** Pushes deliver records and lists as JSON text. */
function parse(payload: DeepLinkPayload, key: keyof DeepLinkPayload): unknown {
  const value = payload[key];
  if (!value || typeof value !== 'string') return value;
  try {
    // Null fields are removed from parsed text only; a value that arrives as an object is returned
    // as it is.
    return withoutNull(JSON.parse(value));
  } catch (error) {
    console.warn(`Error while trying to parse ${key} from deepLinkPayload: `, error);
    // The raw text goes back to the caller, whose check for a record or an array then discards it.
    return value;
  }
}

/**
 * Gives a record in every case: null and missing values become {}, and so does a list such as
 * '[1]'.
 */
function getParams(payload: DeepLinkPayload, key: 'props' | 'child_props') {
  const params = parse(payload, key) || {};
  const isRecord = typeof params === 'object' && !Array.isArray(params);
  return isRecord ? (params as Record<string, unknown>) : {};
}

const getLocationIdentifier = (payload: DeepLinkPayload) => ({
  server_message_id: payload.server_message_id ?? '',
  receipt_id: payload.receipt_id ?? '',
  activity_id: payload.activity_id ?? '',
});

function getAppScreenAction(payload: DeepLinkPayload): DeepLinkAction {
  // A child is looked up below the menu item that shortcut_ids names, so screen and props are left
  // out of the action here.
  if (payload.child_name) {
    const childProps = getParams(payload, 'child_props');
    // Empty child props are omitted, so their absence means that none were sent.
    const hasProps = Object.keys(childProps).length > 0;
    return { childName: payload.child_name, ...(hasProps && { childProps }) };
  }
  return payload.screen ? { screen: payload.screen, props: getParams(payload, 'props') } : {};
}

/**
 * Each function gets a copy of the payload whose screen is text or undefined, so none has to check
 * it again.
 */
const ACTIONS: Record<string, (payload: DeepLinkPayload) => DeepLinkAction> = {
  modal_screen: (payload) => ({
    screen: payload.screen,
    props: getParams(payload, 'props'),
    openInModal: true,
  }),
  appstore_rating: (payload) =>
    hasExtension('marivo.appstore-ratings')
      ? {
          handler: 'GLOBAL_MODAL',
          payload: {
            componentName: 'RatingPicker',
            componentProps: { locationIdentifier: getLocationIdentifier(payload) },
          },
        }
      : {},
  app_screen: getAppScreenAction,
  reward_details: ({ reward_id }) => ({
    screen: bountyDetailScreen,
    props: { bountyId: reward_id },
  }),
  sweepstake_details: ({ reward_id }) => ({
    screen: contestDetailScreen,
    props: { bountyId: reward_id, isContest: true },
  }),
  user_rating: (payload) => ({
    screen: 'marivo.ratings.RatingInlineScreen',
    props: {
      shop: { value: payload.shop_id },
      locationIdentifier: getLocationIdentifier(payload),
    },
  }),
  poll_details: ({ poll_id }) => ({
    screen: 'marivo.poll.PollDetailScreen',
    props: { pollId: poll_id },
  }),
  web_view: ({ url }) => ({
    screen: 'trellik.web-view.WebViewWithShareScreen',
    props: { url: addLinkToken(url) },
  }),
  // Without an id there is no message to show, and the list of messages opens instead.
  message_details: ({ server_message_id }) =>
    server_message_id
      ? {
          screen: 'marivo.messaging-center.MessageDetailScreen',
          props: { serverMessageId: server_message_id },
        }
      : { screen: 'marivo.messaging-center.MessageList' },
  location_details: ({ place_id }) => ({
    screen: 'marivo.locations.MediumPlaceDetails',
    props: { placeId: place_id },
  }),
  challenge_details: ({ challenge_id }) => ({
    screen: 'marivo.challenges.ChallengeDetailsScreen',
    props: { challengeId: challenge_id },
  }),
  // The only details type whose payload may name another screen; an empty name falls back to the
  // default.
  event_details: ({ screen, event_id }) => ({
    screen: screen || 'marivo.events.SolidNavbarMediumEventDetailsScreen',
    props: { eventId: event_id },
  }),
};

const getIds = (payload: DeepLinkPayload, key: 'shortcut_ids' | 'child_shortcut_ids') => {
  const ids = parse(payload, key);
  // An empty list counts as no list, which keeps the key out of the action.
  return Array.isArray(ids) && ids.length > 0 ? (ids as string[]) : undefined;
};

export function getDeepLinkAction(payload?: DeepLinkPayload | null): DeepLinkAction {
  if (typeof payload !== 'object' || payload === null || Array.isArray(payload)) return {};
  // Anybody can write a link, and what is no name would break whoever looks for the screen.
  const screen = typeof payload.screen === 'string' ? payload.screen : undefined;
  const openType = payload.open_type ?? '';
  // The lookup accepts own keys only. A type such as 'toString' would otherwise find the function
  // inherited from Object.prototype and call it.
  const action = Object.hasOwn(ACTIONS, openType) ? ACTIONS[openType]({ ...payload, screen }) : {};
  const shortcutIds = getIds(payload, 'shortcut_ids');
  const childShortcutIds = getIds(payload, 'child_shortcut_ids');
  // The ids come last and are added only when present, so they never overwrite anything with
  // undefined.
  return {
    ...action,
    ...(shortcutIds && { shortcutIds }),
    ...(childShortcutIds && { childShortcutIds }),
  };
}
