/*
 * Shows the intro slider in a full-screen modal that a button opens, once page by page and once on
 * a single screen. Each opener holds its own open state, so opening one leaves the other closed.
 * The modal and the slider get the same close function, so either can end the showing.
 */
import { type ComponentProps, useState } from 'react';
import { FullScreenModalWrapper } from '~/extensions/marivo.pelnova/app/components/FullScreenModalWrapper';
import { PelnaIntroSlider } from '~/extensions/marivo.pelnova/app/components/PelnaIntroSlider';
import { Button, Text } from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

/**
 * The index becomes the key, 0 to 2 here, and the slides share one picture.
 */
const slides = [
  { title: 'Collect points', text: 'Show your code at the till with every purchase.' },
  { title: 'Redeem rewards', subtitle: 'From 50 points on', text: 'Bread, coffee and more.' },
  { title: 'Find your shop', text: 'With the way there and its opening hours.' },
].map((slide, index) => ({ ...slide, key: index, image: samplePicture.uri }));

/**
 * The props are spread before slides and closeOnboarding, so a caller can add hasOneScreenInfo but
 * can't replace those two.
 */
function Opener(props: Partial<ComponentProps<typeof PelnaIntroSlider>>) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button styleName="secondary" onPress={() => setIsOpen(true)}>
        <Text>Open</Text>
      </Button>
      <FullScreenModalWrapper isModalVisible={isOpen} closeModal={close} shouldShowNavBar={false}>
        <PelnaIntroSlider {...props} slides={slides} closeOnboarding={close} />
      </FullScreenModalWrapper>
    </>
  );
}

export const PelnaIntroSliderPage = () => (
  <Page title="PelnaIntroSlider" about="Leads a new member through what the app can do.">
    <Example name="slides" says="A page for each, with a way on and a way back.">
      <Opener />
    </Example>
    <Example name="hasOneScreenInfo" says="All of them on one screen.">
      <Opener hasOneScreenInfo />
    </Example>
  </Page>
);
