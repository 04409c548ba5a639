import { StyleSheet } from 'react-native';
import { hasNotch } from '~/platform/device/info';
import { os } from '~/platform/device/system';
import { ImageBackground, LinearGradient, type Style, View } from '~/platform/kit';
import { useLogoPlace } from './HeaderRoom';

/** How the configuration decorates the navigation bar. */
export interface NavBarSettings {
  backgroundImage?: string;
  /** In its place on iPhones with a notch. */
  withNotchBackgroundImage?: string;
  showTitle?: boolean;
  /** The image belongs to the first screen only. */
  backgroundImageEnabledFirstScreen?: boolean;
  /** The image covers the bar instead of fitting into it. */
  fitContainer?: boolean;
}

export interface HeaderBackgroundProps {
  style?: Style;
  settings?: NavBarSettings;
  /** For first screens, which draw their header themselves. */
  alwaysShow?: boolean;
}

const layers = StyleSheet.create({
  base: { ...StyleSheet.absoluteFill, zIndex: 5 },
  gradient: { ...StyleSheet.absoluteFill, zIndex: 10 },
});

function getImage({ backgroundImage, withNotchBackgroundImage }: NavBarSettings) {
  const isNotchedIphone = os() === 'ios' && hasNotch();
  return (isNotchedIphone && withNotchBackgroundImage) || backgroundImage;
}

export function HeaderBackground({ style, settings = {}, alwaysShow }: HeaderBackgroundProps) {
  const image = getImage(settings);
  const logoPlace = useLogoPlace();
  if (!style && !image) return null;

  const { gradient, ...baseStyle } = style ?? {};
  const isImageShown = image && (alwaysShow || !settings.backgroundImageEnabledFirstScreen);
  const { colors, locations, ...gradientStyle } = gradient ?? {};
  return (
    <>
      {isImageShown ? (
        <ImageBackground
          style={[layers.base, baseStyle]}
          source={{ uri: image }}
          {...(settings.fitContainer
            ? { resizeMode: 'cover' }
            : { resizeMode: 'contain', imageStyle: logoPlace })}
        />
      ) : (
        <View style={[layers.base, baseStyle]} />
      )}
      {gradient && (
        <View style={[layers.gradient, gradientStyle]} pointerEvents="none">
          <LinearGradient colors={colors} locations={locations} style={StyleSheet.absoluteFill} />
        </View>
      )}
    </>
  );
}
