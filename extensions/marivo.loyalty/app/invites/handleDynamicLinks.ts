import { getExtension } from '~/extensions/marivo.pelnova/app/services/getExtension';
import { SET_NAVIGATION_INITIALIZED } from '~/extensions/trellik.navigation/app/state/actions';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { setReceivedInviteCode } from '../state/actions';
import { getInviteCodeOfLink } from './getInviteLink';

interface Store {
  dispatch: AppDispatch;
}

/** Keeps the invite code of a link that opened the app. */
export function handleDynamicLinks({ dispatch }: Store) {
  // Known once all extensions are there.
  let messaging: any;
  return (next: (action: unknown) => unknown) => (action: any) => {
    if (!messaging && action?.type === SET_NAVIGATION_INITIALIZED) {
      messaging = getExtension('marivo.firebase');
    }
    const linkType = messaging?.DYNAMIC_LINK_RECEIVED;
    const isLink = linkType && action?.type === linkType;
    const code = isLink ? getInviteCodeOfLink(action.payload?.receivedLink) : '';
    if (!code) return next(action);

    dispatch(setReceivedInviteCode(code));
    const result = next(action);
    dispatch(messaging.resetDynamicLink());
    return result;
  };
}
