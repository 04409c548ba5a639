/*
 * Draws its children over a picture, in a block as high as the picture is when it fills the width
 * of the window. Until the size of the picture is known, a spinner holds the place.
 */
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { os } from '~/platform/device/system';
import {
  connectStyle,
  ImageBackground,
  Spinner,
  type Style,
  usePictureSize,
  View,
} from '~/platform/kit';
import { ext } from '../const';

interface Props {
  /** Address of the picture behind the children. */
  uri?: string;
  blurIos?: number;
  blurAndroid?: number;
  children?: ReactNode;
  testID?: string;
  style: Style;
}

const FALLBACK_HEIGHT = 300;

function ContainerComponentView({
  uri,
  blurIos = 0,
  blurAndroid = 0,
  children,
  testID,
  style,
}: Props) {
  const { size, hasFailed } = usePictureSize(uri);
  // A picture of 800 by 400 in a window 400 wide gives 400 * 400 / 800 = 200. Without a size, the
  // height of the style counts, then the fallback.
  const height = size
    ? (Dimensions.get('window').width * size.height) / size.width
    : (style.container?.height ?? FALLBACK_HEIGHT);
  // A failed picture must not wait here, or its children would never show.
  if (uri && !size && !hasFailed) {
    return (
      <View styleName="center" style={{ height }}>
        <Spinner />
      </View>
    );
  }
  return (
    <ImageBackground
      source={uri ? { uri } : undefined}
      blurRadius={Number(os() === 'ios' ? blurIos : blurAndroid)}
      imageStyle={style.image}
      style={{ ...style.container, height }}
      testID={testID}
    >
      {children}
    </ImageBackground>
  );
}

/** A block with a picture behind its components. */
export const ContainerComponent = connectStyle(ext('ContainerComponent'))(ContainerComponentView);
