import { type ReactNode, useEffect, useState } from 'react';
import { Dimensions, Image } from 'react-native';
import { os } from '~/platform/device/system';
import { connectStyle, ImageBackground, Spinner, type Style, View } from '~/platform/kit';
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

/** The height at which a picture spans the window; nothing when it can't be measured. */
function useSpanningHeight(uri?: string) {
  const [measured, setMeasured] = useState<{ uri: string; height?: number }>();
  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    const keep = (height?: number) => isCurrent && setMeasured({ uri, height });
    Image.getSize(
      uri,
      (width, height) => keep((Dimensions.get('window').width * height) / width),
      () => keep(),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  return { height: uri && measured?.height, isMeasuring: Boolean(uri) && measured?.uri !== uri };
}

function ContainerComponentView({
  uri,
  blurIos = 0,
  blurAndroid = 0,
  children,
  testID,
  style,
}: Props) {
  const measured = useSpanningHeight(uri);
  const height = measured.height || (style.container?.height ?? FALLBACK_HEIGHT);
  if (measured.isMeasuring) {
    return (
      <View styleName="center" style={{ height }}>
        <Spinner />
      </View>
    );
  }
  return (
    <ImageBackground
      source={uri ? { uri } : undefined}
      blurRadius={os() === 'ios' ? blurIos : blurAndroid}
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
