/*
 * Shows a picture upright by looking up the transforms for its EXIF orientation. Orientation 1, a
 * missing value and a number outside the table all give an empty list, so the picture stays as it
 * is.
 */
import type { ImageStyle } from 'react-native';
import { Image, type Style } from '~/platform/kit';

type Transform = NonNullable<Exclude<ImageStyle['transform'], string>>;

const mirror = { rotateY: '180deg' };
const turn = (degrees: number) => ({ rotate: `${degrees}deg` });

/** How a picture must be turned to stand upright, by the orientation that its camera noted. */
const CORRECTIONS: Record<number, Transform> = {
  2: [mirror],
  3: [turn(180)],
  4: [turn(180), mirror],
  5: [turn(270), mirror],
  6: [{ translateY: -1 }, turn(90)],
  7: [{ translateY: -1 }, { translateX: -1 }, turn(90), mirror],
  8: [{ translateX: -1 }, turn(270)],
};

interface Props {
  source: { uri: string };
  exifOrientation?: number;
  style?: Style;
}

/**
 * `style` is spread last, so a `transform` in it would replace the correction.
 */
export const ExifOrientationCorrectedImage = ({ source, exifOrientation = 1, style }: Props) => (
  <Image source={source} style={{ transform: CORRECTIONS[exifOrientation] ?? [], ...style }} />
);
