import { getCustomUserFieldByKey } from '~/extensions/marivo.auth/app/services/getCustomUserFieldByKey';
import { fetchTransferToken } from '~/extensions/marivo.auth/app/services/loads';
import { getTransferToken, getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { navigateToWebviewScreen } from '~/extensions/marivo.pelnova/app/services/links/webViewUrls';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { openURL } from '~/platform/device/links';
import { withoutNull } from '~/platform/http';
import { isExpired } from '~/platform/resource-store';
import type { CmsModelInstance } from '../state/types';
import { getLoadState } from './getLoadState';

/** What a page asks of the app. */
interface BridgeRequest {
  action?: string;
  payload?: { key?: string; url?: string };
  /** Rights of the token that the page wants, or the name of a single one. */
  permission?: string | string[];
}

interface Store {
  dispatch: AppDispatch;
  getState(): unknown;
}

/** The rights that pages usually ask for; their token is used again until it expires. */
const COMMON_PERMISSIONS = ['read_user', 'read_cms_instance'];

const originOf = (address: string) => {
  try {
    const { protocol, host } = new URL(address);
    return `${protocol}//${host}`;
  } catch {
    return undefined;
  }
};

/** A page that the member has reached through a link gets no answers. */
export function isFromPage(sender: string, page = '') {
  const origin = originOf(sender);
  return origin !== undefined && origin === originOf(page);
}

function parse(text: string): BridgeRequest {
  try {
    return withoutNull(JSON.parse(text)) ?? {};
  } catch (error) {
    console.warn(`Error occured while parsing ${text} as JSON data ->`, error);
    return {};
  }
}

async function getToken({ dispatch, getState }: Store, permission: string | string[]) {
  const stored = getTransferToken(getState(), COMMON_PERMISSIONS);
  if (getLoadState(stored).ready && !isExpired(stored)) return stored?.token ?? '';
  const permissions = typeof permission === 'string' ? [permission] : permission;
  const { payload } = await dispatch(fetchTransferToken(permissions));
  return payload?.data?.attributes?.token ?? '';
}

/** The answer to a message of the page; nothing for what needs none. */
export async function answerPage(text: string, instance: CmsModelInstance, store: Store) {
  const { action, payload, permission = '' } = parse(text);
  if (!action) return undefined;
  const token = permission.length > 0 ? { token: await getToken(store, permission) } : undefined;
  const user = getUser(store.getState());
  switch (action) {
    case 'getProps':
      return { ...instance, ...token, action_type: action };
    case 'getUser':
      return user && { ...user, action_type: action };
    case 'getCustomUserfield': {
      const fields = user?.custom_fields;
      if (!fields) return undefined;
      const field = getCustomUserFieldByKey(fields, payload?.key ?? '');
      return { field, action_type: action };
    }
    case 'getLanguage':
      return { language: getSelectedLocale(store.getState()), action_type: action };
    case 'navigateToURL':
      navigateToWebviewScreen(payload?.url ?? '');
      return undefined;
    case 'openURL':
      await openURL(payload?.url ?? '');
      return undefined;
    default:
      return undefined;
  }
}
