import { connectStyle, ScalableImage, type ScalableImageProps, type Style } from '~/platform/kit';
import { ext } from '../const';

/** A picture for a range of points; a missing bound is the picture's place in the list. */
export interface PointPoolPicture {
  id?: number | string;
  display_from?: number;
  display_until?: number;
  image?: string;
}

interface Props extends Omit<ScalableImageProps, 'source' | 'style'> {
  points: number;
  images: PointPoolPicture[];
  style: Style;
}

export const findPicture = (images: PointPoolPicture[], points: number) =>
  images.find(
    ({ display_from, display_until }, place) =>
      (display_from ?? place) <= points && points <= (display_until ?? place),
  )?.image;

function PointPoolImageView({ points, images, ...props }: Props) {
  const picture = findPicture(images, points);
  return picture ? <ScalableImage {...props} source={{ uri: picture }} /> : null;
}

/** The picture of a point pool that fits the member's points. */
export const PointPoolImage = connectStyle(ext('PointPoolImage'))(PointPoolImageView);
