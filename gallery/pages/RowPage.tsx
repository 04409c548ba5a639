/*
 * Shows list rows built from an optional picture or icon, a vertical view with the texts, and an
 * item at the end. The row takes no press handler here: a touchable around it does, and it holds
 * the divider as well, so that both belong to one pressable area. Dividers are elements of their
 * own, placed between or after rows.
 */
import { Caption, Divider, Icon, Image, Row, Subtitle, Touchable, View } from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

/**
 * The first title is long on purpose, to show how two lines are shared with the picture and the
 * arrow. The two checkbox icons are fixed, so the language rows show a look and not a working
 * choice.
 */
export const RowPage = () => (
  <Page
    title="Row"
    about="One line of a list: a picture, texts that take the free width, an end item."
  >
    <Example name="plain" says="A press on it goes through a Touchable around it.">
      <Touchable onPress={() => undefined}>
        <Row>
          <Image source={samplePicture} styleName="small rounded-corners" />
          <View styleName="vertical space-between">
            <Subtitle numberOfLines={2}>
              Apple strudel with vanilla sauce and a cup of coffee
            </Subtitle>
            <Caption>240 points</Caption>
          </View>
          <Icon name="right-arrow" styleName="disclosure" />
        </Row>
        <Divider styleName="line" />
      </Touchable>
      <Row>
        <Icon name="pin" />
        <View styleName="vertical">
          <Subtitle>Kärntner Straße 12</Subtitle>
          <Caption>Open until 19:00</Caption>
        </View>
      </Row>
    </Example>
    <Example name="small" says="Less high, for choices and settings.">
      <Row styleName="small">
        <View styleName="vertical">
          <Subtitle>English</Subtitle>
        </View>
        <Icon name="checkbox-on" />
      </Row>
      <Divider styleName="line indented" />
      <Row styleName="small">
        <View styleName="vertical">
          <Subtitle>Deutsch</Subtitle>
        </View>
        <Icon name="checkbox-off" />
      </Row>
    </Example>
  </Page>
);
