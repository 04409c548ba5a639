import { Image } from '~/platform/kit';
import { useBrightHeader } from '../services/useBrightHeader';

interface Props {
  navigation: Parameters<typeof useBrightHeader>[0];
  /** Whether the header lies clear over the picture. */
  isUnderHeader: boolean;
  url?: string;
  /** A variant of the picture. */
  size?: string;
}

/** The picture that a page begins with, without texts on it. */
export function LeadImage({ navigation, isUnderHeader, url, size = 'large' }: Props) {
  const measurePicture = useBrightHeader(navigation, isUnderHeader);
  return (
    <Image
      source={{ uri: url }}
      styleName={`${size} placeholder`}
      animationName="hero"
      onLayout={measurePicture}
    />
  );
}
