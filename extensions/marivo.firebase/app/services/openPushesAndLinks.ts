import type { Middleware } from 'redux';
import { LOGOUT, MEMBER_ADMITTED } from '~/extensions/marivo.auth/app/state/actionTypes';
import {
  getUser,
  isAdmitted,
  isSessionRefused,
} from '~/extensions/marivo.auth/app/state/selectors';
import {
  getTarget,
  openTarget,
} from '~/extensions/marivo.messaging-center/app/services/openTarget';
import { OPEN_AFTER_LOGIN } from '~/extensions/marivo.messaging-center/app/state/actions';
import type { PushRecord } from '~/extensions/marivo.messaging-center/app/state/types';
import { getDeepLinkAction } from '~/extensions/marivo.pelnova/app/services/links/getDeepLinkAction';
import { resolveDeepLinkNavigation } from '~/extensions/marivo.pelnova/app/services/links/resolveDeepLinkNavigation';
import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import { SCREEN_VIEW } from '~/extensions/trellik.analytics/app/state/actions';
import { RESTART_APP } from '~/extensions/trellik.application/app/state/actions';
import { getCurrentRoute } from '~/extensions/trellik.navigation/app/services/navigation';
import { getNavInitialized } from '~/extensions/trellik.navigation/app/state/selectors';
import { flushStore } from '~/platform/persistence';
import { ext } from '../const';
import {
  DYNAMIC_LINK_RECEIVED,
  keepPush,
  PUSH_NOTIFICATION_CLICKED,
  type PushAction,
  resetDynamicLink,
  setMember,
} from '../state/actions';
import { getMemberId, getReceivedDynamicLink } from '../state/selectors';
import { noteRestart } from './ownRestart';
import { parseDynamicLinkPayload } from './parseDynamicLinkPayload';
import { keepOverLogout } from './pushOverLogout';

const isEmpty = (value: object) => Object.keys(value).length === 0;

const getLinkTarget = (link: string) => getDeepLinkAction(parseDynamicLinkPayload(link));

/** What a push or a link is about to open: a newer one takes its place. */
let opening: PushRecord | undefined;

/** What a push or a link has opened last. */
let opened: PushRecord | undefined;

/** Whether the member still looks at it. */
const isInFront = (record: PushRecord, state: unknown) =>
  getTarget(record, state)?.screen === getCurrentRoute()?.name;

/**
 * Whether the target of a push or a link can open: there is a navigator, and what stands between
 * the login and the app is done. The end of a login would close what had opened before.
 */
const canOpen = (state: unknown) => getNavInitialized(state) && isAdmitted(state);

/**
 * Opens what the state has forgotten, once the phone's storage has done so, too: should it end the app,
 * the next start would open it again.
 */
async function openForgotten(record: PushRecord, getState: () => unknown, open: () => void) {
  opening = record;
  await flushStore(ext()).catch(() => console.warn('What opens now may open once more'));
  if (opening !== record) return;
  opening = undefined;
  if (!canOpen(getState())) return;
  opened = record;
  open();
}

/**
 * A tapped push opens its target as soon as the member is in the app and online. Of pushes and
 * links that wait for that, the last one counts. It is not for another member than the last.
 */
export const openTappedPush: Middleware = ({ dispatch, getState }) => {
  let pending: PushRecord | undefined;
  const openPending = () => {
    const state = getState();
    if (!pending || !canOpen(state) || !getIsInternetAvailable(state)) return;
    const push = pending;
    pending = undefined;
    openForgotten(push, getState, () => openTarget(push, getState()));
  };
  /** The next run takes no notice of what had started this one. */
  const getUnfinished = () =>
    pending ?? opening ?? (opened && isInFront(opened, getState()) ? opened : undefined);
  return (next) => (action) => {
    const { type, payload } = action as PushAction;
    if (type === PUSH_NOTIFICATION_CLICKED || type === OPEN_AFTER_LOGIN) {
      pending = payload?.notificationData;
      if (!isEmpty(getLinkTarget(getReceivedDynamicLink(getState())))) dispatch(resetDynamicLink());
    } else if (type === DYNAMIC_LINK_RECEIVED) {
      if (!isEmpty(getLinkTarget(payload?.receivedLink ?? ''))) pending = undefined;
    } else if (type === RESTART_APP) {
      dispatch(keepPush(getUnfinished()));
      noteRestart({ dispatch });
    } else if (type === LOGOUT) {
      const push = getUnfinished();
      const memberId = getMemberId(getState());
      // Whoever logs out by choice has done with it.
      if (push && memberId && isSessionRefused(getState())) keepOverLogout({ push, memberId });
    } else if (type === MEMBER_ADMITTED) {
      const memberId = String(getUser(getState())?.id ?? '');
      const before = getMemberId(getState());
      if (before && before !== memberId) pending = undefined;
      dispatch(setMember(memberId));
    }
    const result = next(action);
    openPending();
    return result;
  };
};

/** Opens a link's target for a member who is in the app; until then the link waits in the state. */
export const openReceivedLink: Middleware = ({ dispatch, getState }) => {
  function open(link: string) {
    const target = getLinkTarget(link);
    if (isEmpty(target)) return false;
    dispatch(resetDynamicLink());
    const record = { ...parseDynamicLinkPayload(link), isLink: true } as PushRecord;
    openForgotten(record, getState, () => resolveDeepLinkNavigation(target, 'link'));
    return true;
  }
  return (next) => async (action) => {
    const { type, payload } = action as PushAction;
    if (type === MEMBER_ADMITTED) {
      const result = next(action);
      if (canOpen(getState())) open(getReceivedDynamicLink(getState()));
      return result;
    }
    if (type !== SCREEN_VIEW && type !== DYNAMIC_LINK_RECEIVED) return next(action);
    const state = getState();
    const link =
      type === DYNAMIC_LINK_RECEIVED
        ? (payload?.receivedLink ?? '')
        : getReceivedDynamicLink(state);
    return next(canOpen(state) && open(link) ? resetDynamicLink() : action);
  };
};
