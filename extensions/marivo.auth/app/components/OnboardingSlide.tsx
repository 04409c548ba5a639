import {
  connectStyle,
  hasLargeText,
  Image,
  ImageBackground,
  ScrollView,
  type Style,
  Subtitle,
  Text,
  Title,
  View,
} from '~/platform/kit';
import { ext } from '../const';

export interface OnboardingSlideRecord {
  key?: string | number;
  /** An address, a picture in the text of an address, or one packaged with the app. */
  image?: string | number;
  title?: string;
  subtitle?: string;
  text?: string;
  background_image?: string;
}

interface Props {
  item: OnboardingSlideRecord;
  dimensions: { width: number };
  /** Lies beneath the theme's own. */
  imageStyle?: Style;
  /** Draws the picture in the colour of the text. */
  setTintColor?: boolean;
}

/** Large texts may need more than the screen: then the page rolls. */
const GROWS = { flex: undefined, flexGrow: 1, flexShrink: 0 };
const FILLS = { flexGrow: 1 };

const getSource = (image?: string | number) => (typeof image === 'string' ? { uri: image } : image);

function OnboardingSlideView({
  item: { image, title, subtitle, text, background_image: background },
  dimensions: { width },
  imageStyle,
  setTintColor = false,
  style,
}: Props & { style: Style }) {
  const tint = setTintColor && { tintColor: style.onboardingText?.color };
  const isLong = hasLargeText();
  const page = (
    <View
      style={{
        ...style.mainContent,
        ...(isLong && GROWS),
        width,
        paddingTop: 29,
        backgroundColor: background ? 'transparent' : style.backgroundColor,
      }}
    >
      {image ? <Image source={getSource(image)} style={[imageStyle, style.image, tint]} /> : null}
      <View style={style.titleSpacing}>
        <Title style={style.onboardingTitle}>{title}</Title>
        {subtitle ? <Subtitle style={style.onboardingSubTitle}>{subtitle}</Subtitle> : null}
      </View>
      <View style={style.textSpacing}>
        <Text style={style.onboardingText}>{text}</Text>
      </View>
    </View>
  );
  const content = isLong ? <ScrollView contentContainerStyle={FILLS}>{page}</ScrollView> : page;
  return background ? (
    <ImageBackground source={{ uri: background }} resizeMode="cover" style={{ flex: 1, width }}>
      {content}
    </ImageBackground>
  ) : (
    content
  );
}

/** One page that introduces the app. */
export const OnboardingSlide = connectStyle(ext('OnboardingSlide'))(OnboardingSlideView);
