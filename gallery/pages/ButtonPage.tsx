/*
 * Shows the style names of Button, its disabled state and, at the end, Touchable for content that
 * is no button. Nothing here keeps state, and every press ends in the same empty handler.
 */
import { Button, Icon, Text, Touchable, View } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * The disabled button gets this handler too, so there it is the flag, not a missing handler, that
 * stops the press.
 */
const press = () => undefined;

/**
 * The order of the children decides where an icon stands: before the text in "Invite friends",
 * after it in "Show all". The size names build the style, so "sm" becomes "general sm-pelna-button
 * sm-gutter-bottom", and the gutter at the end is the same for all three sizes. The small buttons
 * stand in a horizontal View because a row, unlike a column, doesn't stretch its children to the
 * full width; otherwise "tight" would be hard to see.
 */
export const ButtonPage = () => (
  <Page title="Button" about="Starts something. Holds any mix of icons and texts.">
    <Example name="plain" says="The one thing to do on a screen.">
      <Button onPress={press}>
        <Text>Redeem now</Text>
      </Button>
    </Example>
    <Example name="secondary" says="Anything beside the main thing.">
      <Button styleName="secondary" onPress={press}>
        <Icon name="share" />
        <Text>Invite friends</Text>
      </Button>
    </Example>
    <Example
      name="general, sm- md- lg-pelna-button"
      says="The heights and corners of the app's sheet."
    >
      <View>
        {['sm', 'md', 'lg'].map((size) => (
          <Button
            key={size}
            styleName={`general ${size}-pelna-button sm-gutter-bottom`}
            onPress={press}
          >
            <Text>{size}</Text>
          </Button>
        ))}
      </View>
    </Example>
    <Example name="clear, textual" says="Without a background, for headers and the ends of rows.">
      <View styleName="horizontal">
        <Button styleName="clear" onPress={press}>
          <Icon name="add-to-favorites-off" />
        </Button>
        <Button styleName="textual" onPress={press}>
          <Text>Show all</Text>
          <Icon name="right-arrow" />
        </Button>
      </View>
    </Example>
    <Example name="clear tight" says="No larger than its content.">
      <View styleName="horizontal">
        <Button styleName="clear tight" onPress={press}>
          <Text>Forgot your password?</Text>
        </Button>
      </View>
    </Example>
    <Example name="stacked clear" says="The icon above the text.">
      <View styleName="horizontal">
        <Button styleName="stacked clear tight" onPress={press}>
          <Icon name="call" />
          <Text>Call</Text>
        </Button>
      </View>
    </Example>
    <Example name="disabled" says="Takes no presses; the caller dims it where that helps.">
      <Button disabled onPress={press}>
        <Text>Not enough points</Text>
      </Button>
    </Example>
    <Example name="Touchable" says="Makes anything answer to presses, by dimming or with a ripple.">
      <Touchable onPress={press} styleName="horizontal v-center sm-gutter-vertical">
        <Icon name="pin" />
        <Text styleName="sm-gutter-left">Show the way</Text>
      </Touchable>
    </Example>
  </Page>
);
