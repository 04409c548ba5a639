import { useWindowDimensions } from 'react-native';
import { ScalableImage } from '~/platform/kit';

/** A picture as wide as the window, in its own proportions. */
export const WidePicture = ({ uri }: { uri: string }) => (
  <ScalableImage source={{ uri }} width={useWindowDimensions().width} />
);
