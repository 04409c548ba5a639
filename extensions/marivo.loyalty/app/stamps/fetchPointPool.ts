import { askBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import type { Sent } from '~/platform/http';
import type { PointPoolPicture } from './PointPoolImage';

/** What points of one kind stand for: the stamps of a pass, or the statuses of an alliance. */
export type PointPool = Sent<{
  key: string;
  name: string;
  points: number;
  images: PointPoolPicture[];
  metadata: {
    description: string;
    hide_scan_button: boolean;
    status_mapping: StatusMapping[];
  };
}>;

/** The picture that shows a status. */
export interface StatusMapping {
  /** A status id, as text. */
  status_id?: string;
  point_pool_image_id?: number | string;
}

export const fetchPointPool = (key: string) =>
  askBackend<PointPool>('/clients/{clientId}/point_pool/{key}/', { params: { key } });
