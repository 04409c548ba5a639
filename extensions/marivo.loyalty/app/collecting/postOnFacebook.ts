/*
 * Shares a shop's page through the dialog, reports the post to the backend and puts the points and
 * bounties of the answer into the state. The share step decides whether a report goes out:
 * undefined ends with 'notSent', while a text, even the empty one, goes on. The report runs
 * through `placeOrder`, which also gets a lookup that recognises a credited post by the reloaded
 * balance.
 */
import { WEB_SITE_URL } from '~/config/servers';
import type { CustomerRelationship } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { getAppSettings, getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import type { Outcome } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import {
  type Placed,
  placeOrder,
} from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { isSuccess, sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { account } from '../shared/account';
import { performReload } from '../shared/performReload';
import { increaseCrPoints, setAllBounties } from '../state/actions';
import { getPoints } from '../state/selectors';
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
  // The `try` covers `show` but not `canShow`. A rejected `show` gives the empty text and is still
  // reported; a rejected `canShow` leaves this function and becomes undefined in `postOnFacebook`,
  // so nothing is sent.
  try {
    const { isCancelled, postId = '' } = await dialog.show(content);
    return isCancelled ? undefined : postId;
  } catch {
    return '';
  }
}

/** Points that have come in meanwhile, as many as the post brings, are those of the post. */
const findReport =
  (before?: CustomerRelationship) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<Report | undefined> => {
    // Has to end before the points are read, or the comparison below would see the balance from
    // before the post.
    await dispatch(performReload());
    const offered = getAppSettings(getState())?.facebook_posting_points ?? 0;
    // The balance must match exactly: with 120 points before and 30 offered, 150 counts as
    // credited and 160 doesn't. Without the check for more than 0, an unchanged balance would pass
    // for a credit when no points are offered.
    const hasCome =
      before && offered > 0 && getPoints(getState()) === (before.points ?? 0) + offered;
    // Carries no points or bounties, so nothing is credited on top of the balance that the reload
    // has just brought.
    return hasCome ? { success: true } : undefined;
  };

/** Lets the member share the event's shop, credits the points, and gives what became of that. */
export const postOnFacebook =
  (dialog: ShareDialog, locationIdentifier: LocationIdentifier, shopId: number | string = '') =>
  async (dispatch: AppDispatch, getState: () => object): Promise<Placed<Report>['verdict']> => {
    const page = `${WEB_SITE_URL}/app/${getClientId(getState())}/fb/place/${shopId}/`;
    const postId = await sharePage(dialog, page).catch(() => undefined);
    // Compares with undefined because the empty text must go on to the report.
    if (postId === undefined) return 'notSent';
    const body = { ...locationIdentifier, fb_post_id: postId };
    const placed = await placeOrder<Report, CustomerRelationship>({
      key: 'Facebook post',
      isCountedOnce: true,
      send: () => sendOrder(REPORT_PATH, { body }, isSuccess),
      list: account,
      find: (before) => dispatch(findReport(before)),
    });
    if (placed.verdict === 'done') {
      const { loyalty_points: points, bounties } = placed.answer;
      if (points) dispatch(increaseCrPoints(points));
      if (bounties) dispatch(setAllBounties(bounties));
    }
    return placed.verdict;
  };
