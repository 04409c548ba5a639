import type { Action, Middleware } from 'redux';
import { SET_NAVIGATION_INITIALIZED } from '~/extensions/trellik.application/app/state/actions';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { setReceivedInviteCode } from '../state/actions';
import { getInviteCodeOfLink } from './getInviteLink';

interface LinkAction {
  type?: string;
  payload?: { receivedLink?: string };
}

/** What the extension offers that hears of links. */
interface DynamicLinks {
  DYNAMIC_LINK_RECEIVED?: string;
  resetDynamicLink?(): Action;
}

/** Keeps the invite code of a link that opened the app. */
export const handleDynamicLinks: Middleware = ({ dispatch }) => {
  // Known once all extensions are there.
  let messaging: DynamicLinks | undefined;
  return (next) => (action) => {
    const { type, payload } = action as LinkAction;
    if (!messaging && type === SET_NAVIGATION_INITIALIZED) {
      messaging = getExtension('marivo.firebase') as DynamicLinks | undefined;
    }
    const isLink = type !== undefined && type === messaging?.DYNAMIC_LINK_RECEIVED;
    const code = isLink ? getInviteCodeOfLink(payload?.receivedLink) : '';
    if (!code) return next(action);

    dispatch(setReceivedInviteCode(code));
    const result = next(action);
    if (messaging?.resetDynamicLink) dispatch(messaging.resetDynamicLink());
    return result;
  };
};
