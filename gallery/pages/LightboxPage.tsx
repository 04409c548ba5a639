/*
 * Wraps one medium picture in a Lightbox, where the variant on the wrapper is for the enlarged
 * picture and the one on the image for the small picture.
 */
import { Image, Lightbox } from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

export const LightboxPage = () => (
  <Page title="Lightbox" about="Shows a small picture full screen when it is pressed.">
    <Example name="preview" says="The large picture's variant. Another press closes it.">
      <Lightbox styleName="preview">
        <Image source={samplePicture} styleName="medium" />
      </Lightbox>
    </Example>
  </Page>
);
