import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getAccessToken, getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import { getJsonHeaders } from '~/extensions/marivo.pelnova/app/services/requests/getJsonHeaders';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import { request } from '~/platform/http';

/** What the backend tells of a point pool. */
export interface PointPoolDetails {
  key: string;
  images?: PointPoolImage[];
  metadata?: { status_mapping?: StatusMapping[] };
}

export interface PointPoolImage {
  id: number | string;
  image: string;
  /** Points up to which the picture shows. */
  display_until: number;
}

export interface StatusMapping {
  /** A status id, as text. */
  status_id: string;
  point_pool_image_id: number | string;
}

export async function fetchPointPool(key: string, state: object): Promise<PointPoolDetails> {
  const path = `/clients/${getClientId(state)}/point_pool/${encodeURIComponent(key)}/`;
  const response = await request(`${API_ENDPOINT}${path}`, {
    headers: {
      ...getJsonHeaders(getAccessToken(state)),
      'Accept-Language': getSelectedLocale(state) ?? '',
    },
  });
  return response.json();
}
