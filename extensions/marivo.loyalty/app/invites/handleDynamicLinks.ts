import type { Middleware } from 'redux';
import type * as links from '~/extensions/marivo.firebase/app/state/actions';
import { SET_NAVIGATION_INITIALIZED } from '~/extensions/trellik.application/app/state/actions';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { setReceivedInviteCode } from '../state/actions';
import { getInviteCodeOfLink } from './getInviteLink';

/** Keeps the invite code of a link that opened the app. */
export const handleDynamicLinks: Middleware = ({ dispatch }) => {
  // Known once all extensions are there.
  let messaging: Partial<typeof links> | undefined;
  return (next) => (action) => {
    const { type, payload } = action as links.PushAction;
    if (!messaging && type === SET_NAVIGATION_INITIALIZED) {
      messaging = getExtension('marivo.firebase') as Partial<typeof links> | undefined;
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
