/*
 * Turns the record of a push into the response that the congratulations modal takes, opens the
 * modal, fills it and then reloads. Values under the keys in CONVERTED are parsed from JSON text
 * on the way; all others pass as they came.
 */
import {
  type PointsEventResponse,
  showCongratsModal,
} from '~/extensions/marivo.loyalty/app/collecting/modals';
import { performReload } from '~/extensions/marivo.loyalty/app/shared/performReload';
import type { PushRecord } from '~/extensions/marivo.messaging-center/app/state/types';
import {
  invalidateCongratsModal,
  openCongratsModal,
} from '~/extensions/marivo.pelnova/app/state/actions';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { withoutNull } from '~/platform/http';

/** Pushes deliver numbers and records as text. */
const CONVERTED = [
  'loyalty_points',
  'shop_points',
  'point_pool_points',
  'point_pool',
  'achievements',
  'actions',
  'shop',
];

function convert(key: string, value: unknown) {
  if (!CONVERTED.includes(key) || typeof value !== 'string') return value;
  try {
    // The text "250" becomes the number 250, and text that holds a list or an object becomes that
    // list or object.
    return withoutNull(JSON.parse(value));
  } catch {
    // Text that isn't valid JSON counts as a missing value, so the other values still reach the
    // modal.
    return undefined;
  }
}

const readPointsEvent = (record: PushRecord): PointsEventResponse =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, convert(key, value)]));

/** Shows what the member has just been given, as after a scan. */
export const showPushedCongratulation = (record: PushRecord) => (dispatch: AppDispatch) => {
  const response = readPointsEvent(record);
  // Opening takes the record as it came, while the next step takes the converted response.
  dispatch(openCongratsModal(record));
  dispatch(showCongratsModal(() => undefined, response, {}, response.shop));
  dispatch(invalidateCongratsModal());
  // A rejected reload is dropped here, since nothing after it waits for its result.
  dispatch(performReload()).catch(() => undefined);
};
