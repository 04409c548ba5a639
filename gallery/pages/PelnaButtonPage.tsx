/*
 * Lines up the app's buttons in their widths, heights, states and icon positions, followed by
 * icons, a check box and the blocking spinner. Nearly all of them share a handler that does
 * nothing, since the look is what counts here. Just the last button has an effect: it sets a flag
 * that shows the spinner, and a timer takes it back.
 */
import { useState } from 'react';
import { FullScreenSpinner } from '~/extensions/marivo.pelnova/app/components/FullScreenSpinner';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaCheckBox } from '~/extensions/marivo.pelnova/app/components/PelnaCheckBox';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { Text, View } from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

/**
 * Stands in wherever a component is given a handler but the page has nothing to do with the press
 * or the change.
 */
const press = () => undefined;

export const PelnaButtonPage = () => {
  const [isWaiting, setIsWaiting] = useState(false);
  // Shows the spinner at once and hides it after 3000 milliseconds. The timer is the one thing on
  // this page that lowers the flag again, so without it the spinner would stay.
  const wait = () => {
    setIsWaiting(true);
    setTimeout(() => setIsWaiting(false), 3000);
  };
  // The loading and the disabled button are given a handler like the others, so it is up to the
  // button to hold presses back. The heights are built from their short names: sm becomes "general
  // sm-pelna-button", so a new size needs a style of that form. The check box receives no checked
  // value from the page, just a handler, and has to keep its state itself.
  return (
    <Page
      title="PelnaButton"
      about="The app's buttons, icons, check boxes and the blocking spinner."
    >
      <Example name="plain, fullWidth" says="As wide as the theme says, or as there is room.">
        <PelnaButton onPress={press}>
          <Text>Redeem now</Text>
        </PelnaButton>
        <View styleName="sm-gutter-top">
          <PelnaButton fullWidth onPress={press}>
            <Text>Redeem now</Text>
          </PelnaButton>
        </View>
      </Example>
      <Example name="sm-, md-, lg-pelna-button" says="The three heights.">
        {['sm', 'md', 'lg'].map((size) => (
          <View key={size} styleName="sm-gutter-bottom">
            <PelnaButton styleName={`general ${size}-pelna-button`} onPress={press}>
              <Text>{size}</Text>
            </PelnaButton>
          </View>
        ))}
      </Example>
      <Example name="loading, disabled" says="Both take no presses; a loading one keeps its size.">
        <PelnaButton loading onPress={press}>
          <Text>Redeem now</Text>
        </PelnaButton>
        <View styleName="sm-gutter-top">
          <PelnaButton disabled onPress={press}>
            <Text>Not enough points</Text>
          </PelnaButton>
        </View>
      </Example>
      <Example name="defaultIcon, floatingIcon" says="An icon before the label or at the edge.">
        <PelnaButton defaultIcon="share" onPress={press}>
          <Text>Invite friends</Text>
        </PelnaButton>
        <View styleName="sm-gutter-top">
          <PelnaButton floatingIcon iconUri={samplePicture.uri} noTintColor onPress={press}>
            <Text>Invite friends</Text>
          </PelnaButton>
        </View>
      </Example>
      <Example name="PelnaIcon" says="A glyph, a glyph in a colour, a picture.">
        <View styleName="horizontal v-center">
          <PelnaIcon defaultIcon="cart" />
          <PelnaIcon defaultIcon="cart" color="#C62828" />
          <PelnaIcon iconPath={samplePicture.uri} height={30} />
        </View>
      </Example>
      <Example name="PelnaCheckBox" says="Flips by itself.">
        <PelnaCheckBox description="Send me the newsletter" onChange={press} />
      </Example>
      <Example name="FullScreenSpinner" says="Blocks the screen, here for three seconds.">
        <PelnaButton onPress={wait}>
          <Text>Wait three seconds</Text>
        </PelnaButton>
        <FullScreenSpinner visible={isWaiting} />
      </Example>
    </Page>
  );
};
