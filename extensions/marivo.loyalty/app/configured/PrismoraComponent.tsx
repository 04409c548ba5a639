import { useState } from 'react';
import { Dimensions } from 'react-native';
import { useSelector } from 'react-redux';
import type { UserStatusItem } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { complete } from '~/platform/http';
import { connectStyle, type Style } from '~/platform/kit';
import { ext } from '../const';
import { fetchPointPool, type StatusMapping } from '../stamps/fetchPointPool';
import type { PointPoolPicture } from '../stamps/PointPoolImage';
import { getUserStatus } from '../state/selectors';
import { ClickableImageSections, type ClickableImageSectionsProps } from './ClickableImageSections';
import { type TreeComponentProps, useTreeLoads } from './treeComponents';

interface Props
  extends TreeComponentProps,
    Pick<ClickableImageSectionsProps, 'splitDirection' | 'disablePressHandler'> {
  /** The point pool whose pictures show the statuses. */
  statusKey?: string;
  style: Style;
}

interface Series {
  /** In the order of the points that they stand for. */
  images: (PointPoolPicture & { image: string })[];
  statusMapping: StatusMapping[];
}

const NO_LIMIT = Number.MAX_VALUE;

/** The picture of the member's status; the first one when there is none. */
export function getInitialImageIndex({ images, statusMapping }: Series, status: UserStatusItem[]) {
  const ids = status.map(({ id }) => String(id));
  const chosen = statusMapping.find(({ status_id }) => ids.some((id) => id === status_id));
  const imageId = String(chosen?.point_pool_image_id);
  const index = images.findIndex(({ id }) => String(id) === imageId);
  return Math.max(index, 0);
}

function PrismoraComponentView({
  statusKey,
  splitDirection = 'vertical',
  disablePressHandler = false,
  testID = 'prismoraComponent',
  componentMounted,
  style,
}: Props) {
  const status = useSelector(getUserStatus);
  const [series, setSeries] = useState<Series>({ images: [], statusMapping: [] });

  const fetchPrismoraStatusData = async () => {
    if (!statusKey) {
      console.warn('The alliance status needs the key of its point pool.');
      return;
    }
    try {
      const { key, images, metadata } = await fetchPointPool(statusKey);
      if (key !== statusKey) throw new Error(`The answer is about "${key}".`);
      setSeries({
        images: complete(images, 'image').sort(
          (a, b) => (a.display_until ?? NO_LIMIT) - (b.display_until ?? NO_LIMIT),
        ),
        statusMapping: metadata?.status_mapping ?? [],
      });
    } catch (error) {
      console.warn('The alliance status could not be loaded', error);
    }
  };
  useTreeLoads(componentMounted, [
    { name: 'fetchPrismoraStatusData', func: fetchPrismoraStatusData },
  ]);

  return (
    <ClickableImageSections
      images={series.images.map(({ image }) => image)}
      initialImageIndex={getInitialImageIndex(series, status)}
      splitDirection={splitDirection}
      disablePressHandler={disablePressHandler}
      testID={testID}
      style={{ ...style, imageWidth: Dimensions.get('window').width }}
    />
  );
}

/** The member's status in the retail alliance, as one picture out of a series. */
export const PrismoraComponent = connectStyle(ext('PrismoraComponent'))(PrismoraComponentView);
