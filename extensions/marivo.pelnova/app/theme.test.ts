/*
 * Checks how theme variables end up in the finished styles, by way of createStyles and not the
 * single style functions. The entry helper sets the variables and then returns one component's
 * styles. The cases cover the two shapes of a length and the fallbacks of the intro slider.
 */
import { commonThemeVariables } from '~/extensions/trellik.theme/app/services/commonThemeVariables';
import { setThemeVariables } from '~/platform/kit';
import { createStyles } from './theme';

const entry = (name: string, variables: object) => {
  // Must come before createStyles, which reads the variables as it runs. The merge is shallow: a
  // font given by a test replaces the common one whole.
  setThemeVariables({ ...commonThemeVariables, ...variables });
  // The key is spelled out as text, so the test also pins the prefix that ext() puts before a
  // name.
  return createStyles()[`marivo.pelnova.${name}`];
};

test('lengths come as a number or as the size of a font, 0 included', () => {
  const width = (variables: object) => entry('PelnaButton', variables).buttonWidth;
  // A size of 0 must win over the 80; falling back with || instead of ?? would break this.
  expect(width({ primaryButtonWidth: { fontSize: 0 }, buttonBaseWidth: 80 })).toBe(0);
  expect(width({ buttonBaseWidth: 80 })).toBe(80);
  const card = entry('PelnaCardSection', {
    cardSectionHeight: 150,
    cardSectionBorderWidth: { fontSize: 2 },
  });
  // One length comes as a plain number and the other as a font's size, and both must arrive as
  // numbers.
  expect(card.cardSectionViewStyle).toMatchObject({ height: 150, borderWidth: 2 });
});

// Both halves use the same slide font and background, so only the button colour and the back
// text's family decide the outcome.
test('onboarding texts and buttons that were never styled follow the slides', () => {
  const slider = (color: string, fontFamily: string) =>
    entry('PelnaIntroSlider', {
      onboardingBackgroundColor: '#101010',
      onboardingButtonBackgroundColor: color,
      onboardingText: { fontFamily: 'Lato', fontSize: 20 },
      onboardingBackText: { fontFamily, fontSize: 12 },
    });
  // The size must change from 12 to 20 as well, which shows that the whole font is swapped.
  expect(slider('#FFFFFF', 'Rubik-Regular')).toMatchObject({
    onboardingButton: { backgroundColor: '#101010' },
    onboardingBackText: { fontFamily: 'Lato', fontSize: 20 },
  });
  // White in lower case counts as chosen, and a family other than the default keeps its own size
  // of 12.
  expect(slider('#ffffff', 'Lora')).toMatchObject({
    onboardingButton: { backgroundColor: '#ffffff' },
    onboardingBackText: { fontFamily: 'Lora', fontSize: 12 },
  });
});
