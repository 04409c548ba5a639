import { WEB_SITE_URL } from '~/config/servers';
import { getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import {
  askBackend,
  type Outcome,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { increaseCrPoints, setAllBounties } from '../state/actions';
import type { BountyList } from '../state/types';

const REPORT_PATH = '/customer-relationships/facebook-posting/v2/';

interface Report extends Outcome {
  loyalty_points?: number;
  bounties?: BountyList;
}

/** The part of the Facebook extension that shares a link. */
export interface ShareDialog {
  canShow(content: object): Promise<boolean>;
  show(content: object): Promise<{ isCancelled?: boolean; postId?: string }>;
}

/** The post's id; the empty text when the dialog fails, nothing when the member doesn't post. */
async function sharePage(dialog: ShareDialog, contentUrl: string): Promise<string | undefined> {
  const content = { contentType: 'link', contentUrl };
  if (!(await dialog.canShow(content))) return undefined;
  try {
    const { isCancelled, postId = '' } = await dialog.show(content);
    return isCancelled ? undefined : postId;
  } catch {
    return '';
  }
}

/** Lets the member share the event's shop and credits the points; tells whether that worked. */
export const postOnFacebook =
  (dialog: ShareDialog, locationIdentifier: LocationIdentifier, shopId: number | string = '') =>
  async (dispatch: AppDispatch, getState: () => object): Promise<boolean> => {
    const page = `${WEB_SITE_URL}/app/${getClientId(getState())}/fb/place/${shopId}/`;
    try {
      const postId = await sharePage(dialog, page);
      if (postId === undefined) return false;
      const body = { ...locationIdentifier, fb_post_id: postId };
      const report = await askBackend<Report>(REPORT_PATH, { method: 'POST', body });
      if (!report.success) return false;
      dispatch(increaseCrPoints(report.loyalty_points ?? 0));
      if (report.bounties) dispatch(setAllBounties(report.bounties));
      return true;
    } catch {
      console.debug('The Facebook post could not be reported');
      return false;
    }
  };
