import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { modalQueueAdd } from '~/extensions/marivo.pelnova/app/state/actions';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';

/** The backend's answer to a points event. */
export interface PointsEventResponse {
  success?: boolean;
  code?: string;
  /** Seconds until the next try. */
  wait?: number;
  loyalty_points?: number;
  shop_points?: number;
  point_pool_points?: number;
  point_pool?: { type: string; name: string };
  achievements?: unknown[];
  actions?: Record<string, Record<string, { message?: string }>>;
  shop?: { title: string; value: number };
  coupon_id?: string | number;
  rksv_bon_id?: string;
  checkin_id?: string;
  [field: string]: unknown;
}

/** The action that queues a modal as high as its content, at most 90 % of the screen. */
export const openFlexibleModal = (
  componentName: string,
  componentProps: Record<string, unknown> = {},
) =>
  modalQueueAdd({
    componentName,
    componentProps,
    modalProps: {
      shouldShowNavBar: false,
      avoidKeyboard: true,
      style: {
        container: { maxHeight: '90%', flex: 0, borderRadius: 12 },
        modal: { marginHorizontal: 12 },
      },
    },
  });

/** The messages of all entries in one text, the last one first. */
export const getActionMessage = (actions?: PointsEventResponse['actions'] | null) =>
  Object.values(actions ?? {})
    .flatMap((group) => Object.values(group ?? {}))
    .map((entry) => entry?.message)
    .filter(Boolean)
    .reverse()
    .join('\n\n');

export function showCongratsModal(
  onCongratsDone: () => void,
  responseJson: PointsEventResponse,
  locationIdentifier: LocationIdentifier,
  shop: PointsEventResponse['shop'] | null,
  delay = 0,
) {
  const entry = openFlexibleModal('CongratsModal', {
    responseJson,
    locationIdentifier,
    onCongratsDone,
    shop,
  });
  return (dispatch: AppDispatch) => {
    if (delay === 0) dispatch(entry);
    else setTimeout(() => dispatch(entry), delay);
  };
}
