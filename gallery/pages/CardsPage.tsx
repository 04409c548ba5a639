/*
 * Shows the boxes that present one thing of a list or grid, along with the overlays, badge, share
 * buttons and shimmers that go with them. The content is fixed, uses one sample picture throughout
 * and keeps no state. Where something lies over the picture, ImageBackground is its parent; where
 * texts stand below or beside it, Image is their sibling.
 */
import {
  Badge,
  Button,
  Caption,
  Card,
  GridRow,
  Icon,
  Image,
  ImageBackground,
  Overlay,
  ShareButton,
  Shimmer,
  Subtitle,
  Text,
  Tile,
  Title,
  View,
} from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

/**
 * A component of its own because the grid row shows it twice. The subtitle is cut after three
 * lines, so a long name can't make one cell grow without end.
 */
const WideCard = () => (
  <Card>
    <Image source={samplePicture} styleName="medium-wide" />
    <View styleName="content">
      <Subtitle numberOfLines={3}>Coffee tasting</Subtitle>
      <Caption>Tomorrow, 18:00</Caption>
    </View>
  </Card>
);

/**
 * Most examples change one thing at a time, so keep their pairs alike when editing. The
 * text-centric tile has the same texts twice, and only the ImageBackground around the second
 * accounts for a different look. The two share buttons get the same title and address and differ
 * in "clear" alone. In the lying card, "flexible" lets the texts take the width that the picture
 * leaves. The first Shimmer sets only a height and a margin, the second only a width and a radius,
 * which leaves the other measures to the component.
 */
export const CardsPage = () => (
  <Page title="Cards and tiles" about="One thing of a list or a grid, with its picture.">
    <Example name="Card" says="A framed box; in the cell of a grid, and lying.">
      <GridRow>
        <WideCard />
        <WideCard />
      </GridRow>
      <Card styleName="horizontal" style={{ marginTop: 8 }}>
        <Image source={samplePicture} styleName="medium-portrait" />
        <View styleName="content flexible">
          <Subtitle>Coffee tasting</Subtitle>
          <Caption>Tomorrow, 18:00</Caption>
        </View>
      </Card>
    </Example>
    <Example
      name="Tile over a picture"
      says="Its texts are bright; actions stand in the corner, a price in a label."
    >
      <ImageBackground source={samplePicture} styleName="medium-wide">
        <Tile>
          <View styleName="actions">
            <Button styleName="clear">
              <Icon name="add-to-favorites-on" />
            </Button>
          </View>
          <Title>COLD BREW</Title>
          <Overlay>
            <Text>4,90 €</Text>
          </Overlay>
        </Tile>
      </ImageBackground>
    </Example>
    <Example name="Tile text-centric" says="Under a picture, and over one.">
      <Tile styleName="text-centric">
        <Title>COLD BREW</Title>
        <Caption>Every day from ten</Caption>
      </Tile>
      <ImageBackground source={samplePicture} styleName="medium-wide">
        <Tile styleName="text-centric">
          <Title>COLD BREW</Title>
          <Caption>Every day from ten</Caption>
        </Tile>
      </ImageBackground>
    </Example>
    <Example name="Overlay, Overlay rounded-small" says="Darkens a picture; or marks a film.">
      <View styleName="horizontal">
        <ImageBackground source={samplePicture} styleName="medium">
          <Overlay>
            <Subtitle>Sold out</Subtitle>
          </Overlay>
        </ImageBackground>
        <View styleName="sm-gutter-left">
          <ImageBackground source={samplePicture} styleName="medium">
            <Overlay styleName="rounded-small">
              <Icon name="play" />
            </Overlay>
          </ImageBackground>
        </View>
      </View>
    </Example>
    <Example name="Badge" says="A few characters in a pill.">
      <Badge>2.3 km</Badge>
    </Example>
    <Example name="ShareButton, ShareButton clear" says="Opens the phone's share sheet.">
      <View styleName="horizontal">
        <ShareButton title="Cold brew" url="https://tesmar.example" />
        <ShareButton styleName="clear" title="Cold brew" url="https://tesmar.example" />
      </View>
    </Example>
    <Example name="Shimmer" says="Stands for content on its way.">
      <Shimmer style={{ height: 80, marginBottom: 8 }} />
      <Shimmer style={{ width: 200, borderRadius: 4 }} />
    </Example>
  </Page>
);
