import { useState } from 'react';
import { OnboardingOneScreen } from '~/extensions/marivo.auth/app/components/OnboardingOneScreen';
import {
  OnboardingSlide,
  type OnboardingSlideRecord,
} from '~/extensions/marivo.auth/app/components/OnboardingSlide';
import { AppStartAnimation } from '~/extensions/marivo.auth/app/start/AppStartAnimation';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { goBack } from '~/extensions/trellik.navigation/app/services/navigation';
import { connectStyle, IntroPager, type Style, Text, View } from '~/platform/kit';
import { ext } from '../const';

export interface PelnaIntroSliderProps {
  slides?: OnboardingSlideRecord[];
  /** When the member has finished, or skips the slides; as a screen, it goes back. */
  closeOnboarding?: () => void;
  /** All slides on one screen, without pages. */
  hasOneScreenInfo?: boolean;
  showStartAnimation?: boolean;
}

const text = textsOf(ext('pelnaIntroSlider'));

function PelnaIntroSliderView({
  slides = [],
  closeOnboarding = goBack,
  hasOneScreenInfo = false,
  showStartAnimation = false,
  style,
}: PelnaIntroSliderProps & { style: Style }) {
  const [isAnimationShown, setIsAnimationShown] = useState(showStartAnimation);
  if (isAnimationShown) {
    return <AppStartAnimation onAnimationDone={() => setIsAnimationShown(false)} />;
  }
  if (hasOneScreenInfo) {
    return <OnboardingOneScreen slides={slides} closeOnboarding={closeOnboarding} />;
  }
  const drawButton = (key: string) => () => (
    <View style={style.onboardingButton}>
      <Text style={style.onboardingButtonText}>{text(key)}</Text>
    </View>
  );
  const drawText = (key: string, testProps?: object) => () => (
    <Text style={style.onboardingBackText} {...testProps}>
      {text(key)}
    </Text>
  );
  return (
    <IntroPager
      slides={slides}
      keyExtractor={({ key }, index) => String(key ?? index)}
      renderSlide={(page) => <OnboardingSlide {...page} />}
      renderSkipButton={drawText('onboardingSkipLabel', {
        testID: 'skipOnboarding',
        accessibilityLabel: 'skipOnboarding',
      })}
      renderPreviousButton={drawText('onboardingPreviousLabel')}
      renderNextButton={drawButton('onboardingNextLabel')}
      renderDoneButton={drawButton('onboardingDoneLabel')}
      onSkip={closeOnboarding}
      onDone={closeOnboarding}
      dotStyle={style.dotStyle}
      activeDotStyle={style.activeDotStyle}
    />
  );
}

/** Leads a new member through what the app can do. */
export const PelnaIntroSlider = connectStyle(ext('PelnaIntroSlider'))(PelnaIntroSliderView);
