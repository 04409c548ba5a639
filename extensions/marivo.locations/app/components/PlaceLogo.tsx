/*
 * Shows a place's logo, or a substitute picture when it has none.
 */
import noImage from '~/extensions/marivo.loyalty/app/assets/shop-image-fallback.png';
import { Image } from '~/platform/kit';

interface Props {
  logo?: string | null;
  /** The address of another picture for places without logo. */
  fallbackIcon?: string;
  /**
   * Side of the square; without it the style name alone decides the size.
   */
  size?: number;
}

export const PlaceLogo = ({ logo, fallbackIcon, size }: Props) => {
  // An empty logo gives way to the fallback just as null does; with neither, the bundled picture
  // is drawn.
  const address = logo || fallbackIcon;
  return (
    <Image
      source={address ? { uri: address } : noImage}
      styleName="small rounded-corners"
      style={size ? { width: size, height: size } : undefined}
    />
  );
};
