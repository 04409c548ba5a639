/*
 * Walks through the size variants of a picture. The small ones stand together in rows or cells,
 * while the large ones come from a list and get an example each. Two further examples cover an
 * area without a picture and an image that works out one of its sides.
 */
import { Image, ScalableImage, View } from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

/**
 * Widens a picture by 16 on each side, 32 in all, to undo the inset around the examples. It meets
 * the edges just when that inset is 16 too, so the two have to change together.
 */
const cutAtTheScreen = { marginHorizontal: -16 };
/**
 * Each entry is used as React key, as heading and as styleName, so it has to be the exact name of
 * a variant.
 */
const sizes = ['large-wide', 'large-banner', 'large-portrait', 'large-square', 'featured'];

export const ImagePage = () => (
  <Page title="Image" about="A remote or packaged picture, in the size that its variant gives.">
    <Example name="small, medium, medium-portrait" says="Beside a text and in cells.">
      <View styleName="horizontal v-end">
        <Image source={samplePicture} styleName="small sm-gutter-right" />
        <Image source={samplePicture} styleName="medium rounded-corners sm-gutter-right" />
        <Image source={samplePicture} styleName="medium-portrait" />
      </View>
    </Example>
    <Example name="medium-square, medium-wide" says="Two to a row, and the full width of a cell.">
      <Image source={samplePicture} styleName="medium-square sm-gutter-bottom" />
      <Image source={samplePicture} styleName="medium-wide" />
    </Example>
    <Example name="placeholder" says="A grey area while there is no picture.">
      <View styleName="horizontal">
        <Image styleName="medium placeholder sm-gutter-right" />
        <Image source={{ uri: '' }} styleName="small placeholder" />
      </View>
    </Example>
    <Example name="ScalableImage" says="Keeps its own proportions; one side is given.">
      <ScalableImage source={samplePicture} height={80} />
    </Example>
    {sizes.map((name) => (
      <Example key={name} name={name} says="From edge to edge of the screen.">
        <Image source={samplePicture} styleName={name} style={cutAtTheScreen} />
      </Example>
    ))}
  </Page>
);
