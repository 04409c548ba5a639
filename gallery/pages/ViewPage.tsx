/*
 * Shows how the style names of a view place, pad and clip its children. The placing examples are
 * made from a list of style names, and the others are written out because each needs its own
 * children. Small labelled blocks stand in for content, on paper so that the edges of the parent
 * can be seen.
 */
import { GridRow, Image, Spinner, Text, Title, View } from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

/**
 * Without a fixed height the view would shrink to its blocks, and v-start, v-center and v-end
 * would look the same.
 */
const area = { height: 90 };
/**
 * The label falls back to A, so a pair of blocks needs a text only for B, which shows the order of
 * the children.
 */
const Block = ({ text = 'A' }) => (
  <View styleName="solid sm-gutter">
    <Text>{text}</Text>
  </View>
);
/**
 * Each string is at once the key, the title and the style of an example, so a new placing needs
 * only a new, distinct line here.
 */
const places = [
  'horizontal h-start v-start',
  'horizontal h-center v-center',
  'horizontal h-end v-end',
  'vertical h-center v-end',
  'horizontal space-between v-center',
  'horizontal space-evenly v-center',
  'center',
];

/**
 * The first grid row has three columns but two pictures, which leaves a third of its width empty;
 * the second names no columns.
 */
export const ViewPage = () => (
  <Page title="View" about="Holds other components; its variants lay them out and space them.">
    {places.map((styleName) => (
      <Example
        key={styleName}
        name={styleName}
        says="“h” is across the screen, “v” down the screen."
      >
        <View styleName={`paper ${styleName}`} style={area}>
          <Block />
          <Block text="B" />
        </View>
      </Example>
    ))}
    <Example name="content, lg-gutter-horizontal" says="Padding in the steps of the theme.">
      <View styleName="paper content sm-gutter-bottom">
        <Block text="content" />
      </View>
      <View styleName="paper lg-gutter-horizontal">
        <Block text="lg-gutter-horizontal" />
      </View>
    </Example>
    <Example name="featured, actions" says="A clipped area, with room for actions in its corner.">
      <View styleName="featured paper" style={area}>
        <View styleName="actions">
          <Block text="actions" />
        </View>
      </View>
    </Example>
    <Example name="badge" says="Something new is waiting.">
      <View styleName="horizontal">
        <View>
          <Title>Messages </Title>
          <View styleName="badge" />
        </View>
      </View>
    </Example>
    <Example name="GridRow" says="Cells of one width; a missing one leaves its place empty.">
      <GridRow columns={3} styleName="paper">
        <Image source={samplePicture} styleName="medium-wide" />
        <Image source={samplePicture} styleName="medium-wide" />
      </GridRow>
      <GridRow styleName="no-padding sm-gutter-top">
        <Image source={samplePicture} styleName="medium-wide" />
        <Image source={samplePicture} styleName="medium-wide" />
      </GridRow>
    </Example>
    <Example name="Spinner" says="Something is on its way; small or large.">
      <Spinner />
      <Spinner size="large" styleName="sm-gutter-top" />
    </Example>
  </Page>
);
