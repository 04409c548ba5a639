/*
 * Shows the onboarding slides as rows of one scrolling page, with a single button that ends the
 * onboarding. Few rows spread over the free height, because the content grows to fill the scroll
 * view. The button stands outside the scroll view, so it stays in place while the rows move.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Image, Screen, ScrollView, Text, View } from '~/platform/kit';
import { ext } from '../const';
import type { OnboardingSlideRecord } from './OnboardingSlide';

interface Props {
  /**
   * Shown in the given order. Only image, title and text are used, and a slide without a key is
   * told apart by its index.
   */
  slides: OnboardingSlideRecord[];
  closeOnboarding: () => void;
}

/**
 * Picture and text share the width at about one to two, and the picture's area is square whatever
 * its own proportions.
 */
const Row = ({ slide: { image, title, text } }: { slide: OnboardingSlideRecord }) => (
  <View styleName="horizontal v-center md-gutter">
    <Image
      source={typeof image === 'string' ? { uri: image } : image}
      resizeMode="contain"
      style={{ flex: 1, aspectRatio: 1 }}
    />
    <View styleName="md-gutter-left" style={{ flex: 2 }}>
      <Text styleName="bold">{title}</Text>
      <Text>{text}</Text>
    </View>
  </View>
);

/** Everything that introduces the app, on one screen. */
export const OnboardingOneScreen = ({ slides, closeOnboarding }: Props) => (
  <Screen>
    <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-around' }}>
      {slides.map((slide, index) => (
        <Row key={slide.key ?? index} slide={slide} />
      ))}
    </ScrollView>
    <View styleName="md-gutter" style={{ alignSelf: 'flex-end', width: '50%' }}>
      <PelnaButton fullWidth onPress={closeOnboarding}>
        <Text>{I18n.t(ext('onboardingOneScreenDoneButtonText'))}</Text>
      </PelnaButton>
    </View>
  </Screen>
);
