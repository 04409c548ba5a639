import type { OrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { fetchCmsModelInstances } from '../state/actions';
import { getInstancesKey } from '../state/reducer';
import { getCmsModel, getCmsModelInstances } from '../state/selectors';
import type { CmsModelField, CmsModelInstance } from '../state/types';

export const entriesOf = (cmsModelKey: string): OrderList<CmsModelInstance[]> => ({
  name: `entries of ${cmsModelKey}`,
  async load(dispatch, getState) {
    await dispatch(fetchCmsModelInstances(cmsModelKey));
    return getCmsModelInstances(getState(), getInstancesKey(cmsModelKey));
  },
});

/** How many of the entries have this content; pictures are kept elsewhere. */
function countAlike(
  entries: CmsModelInstance[],
  fields: CmsModelField[],
  data: Record<string, unknown>,
) {
  const typed = fields.filter(({ key, type }) => type !== 'image' && data[key]);
  const isAlike = (entry: CmsModelInstance) =>
    typed.every(({ key }) => String(entry.data?.[key]) === String(data[key]));
  return typed.length > 0 ? entries.filter(isAlike).length : 0;
}

/**
 * Sends a new entry; rejects when it is refused. Gives whether it is there: if nobody knows, the
 * member has been told, and `onLate` is called when it turns out later that it is.
 */
export const createEntry =
  (cmsModelKey: string, data: Record<string, unknown>, onLate: () => void) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<boolean> => {
    const entries = entriesOf(cmsModelKey);
    const placed = await placeOrder<{ id?: string }, CmsModelInstance[]>({
      // With other content it's another one.
      key: `entry ${cmsModelKey} ${JSON.stringify(data)}`,
      send: () =>
        sendOrder(
          '/cms/instances/{cmsModelKey}/',
          { params: { cmsModelKey }, body: { data } },
          (answer) => Boolean(answer?.id),
        ),
      list: entries,
      async find(before) {
        const now = await dispatch(entries.load);
        const fields = getCmsModel(getState(), cmsModelKey).definition?.fields ?? [];
        const isNew = before && countAlike(now, fields, data) > countAlike(before, fields, data);
        return isNew ? {} : undefined;
      },
      onLate: (answer) => answer && onLate(),
    });
    if (placed.verdict === 'unknown') {
      showUnknown(placed.wait, { lookAt: 'list' });
      return false;
    }
    // An answer that names the entry says that it is there, whatever its status.
    if (placed.verdict !== 'done' && !('id' in placed.failure)) throw placed.failure;
    return true;
  };
