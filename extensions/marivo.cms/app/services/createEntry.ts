import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { isValid } from '~/platform/resource-store';
import { fetchCmsModelInstances } from '../state/actions';
import { getInstancesKey } from '../state/reducer';
import { getCmsModel, getCmsModelInstances } from '../state/selectors';

/**
 * How many entries with this content the list has; pictures are kept elsewhere. Not a number when
 * nobody can say, which is neither more nor less than any other count.
 */
function countAlike(state: unknown, cmsModelKey: string, data: Record<string, unknown>) {
  const { definition } = getCmsModel(state, cmsModelKey);
  const fields = (definition?.fields ?? []).filter(
    ({ key, type }) => type !== 'image' && data[key],
  );
  const entries = getCmsModelInstances(state, getInstancesKey(cmsModelKey));
  if (!isValid(entries) || fields.length === 0) return Number.NaN;
  return entries.filter((entry) =>
    fields.every(({ key }) => String(entry.data?.[key]) === String(data[key])),
  ).length;
}

/**
 * Sends a new entry; rejects when it is refused. Gives whether it is there: if nobody knows, the
 * member has been told, and `onLate` is called when it turns out later that it is.
 */
export const createEntry =
  (cmsModelKey: string, data: Record<string, unknown>, onLate: () => void) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<boolean> => {
    const count = () => countAlike(getState(), cmsModelKey, data);
    const known = count();
    const placed = await placeOrder<{ id?: string }>({
      // With other content it's another one.
      key: `entry ${cmsModelKey} ${JSON.stringify(data)}`,
      send: () =>
        sendOrder(
          '/cms/instances/{cmsModelKey}/',
          { params: { cmsModelKey }, body: { data } },
          (answer) => Boolean(answer?.id),
        ),
      async find() {
        await dispatch(fetchCmsModelInstances(cmsModelKey));
        return count() > known ? {} : undefined;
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
