/*
 * Shows one sample picture as the ground for titles and texts: plain, under a gradient, blurred,
 * and with the picture left out. The examples share the medium-wide variant, so they differ in
 * what lies on the picture or is done to it.
 */
import { ImageBackground, LinearGradient, Text, Title } from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

/**
 * Runs from no colour at all to black at 70%, so the picture stays clear at one end and is
 * darkened at the other.
 */
const shade = ['transparent', 'rgba(0, 0, 0, 0.7)'];

/**
 * In the gradient example the order of the children matters: later ones are painted over earlier
 * ones, so the gradient comes before the two texts it is meant to lie under.
 */
export const ImageBackgroundPage = () => (
  <Page title="ImageBackground" about="A picture with other components over it.">
    <Example name="medium-wide center" says="Children are laid out as in any container.">
      <ImageBackground source={samplePicture} styleName="medium-wide center">
        <Title styleName="bright">Summer menu</Title>
      </ImageBackground>
    </Example>
    <Example name="with a LinearGradient" says="Keeps light texts legible on any photo.">
      <ImageBackground source={samplePicture} styleName="medium-wide v-end md-gutter">
        <LinearGradient colors={shade} styleName="fill-parent" />
        <Title styleName="bright">Summer menu</Title>
        <Text styleName="bright">Until 31 August</Text>
      </ImageBackground>
    </Example>
    <Example name="placeholder" says="Without a picture the area and its children stay.">
      <ImageBackground styleName="medium-wide center placeholder">
        <Title>Summer menu</Title>
      </ImageBackground>
    </Example>
    <Example name="blurRadius" says="A quiet ground for a text.">
      <ImageBackground source={samplePicture} blurRadius={8} styleName="medium-wide center">
        <Title styleName="bright">Summer menu</Title>
      </ImageBackground>
    </Example>
  </Page>
);
