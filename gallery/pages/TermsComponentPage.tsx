/*
 * Shows the terms dialog, which a button opens through a flag held by the page. The dialog is a
 * sibling of the page inside a view that fills the screen, so that it isn't confined to the
 * example's box.
 */
import { useState } from 'react';
import { TermsComponent } from '~/extensions/marivo.pelnova/app/components/TermsComponent';
import { Alert, Button, Text, View } from '~/platform/kit';
import { Example, Page } from '../Page';

const terms = `<p>Everybody aged 16 or older may take part. The draw is on 31 July; the winners get a
  message in the app.</p><p>There is no cash alternative.</p>`;

export const TermsComponentPage = () => {
  // Only onModalClosed lowers the flag; accepting shows an alert and leaves the flag alone.
  const [isShown, setIsShown] = useState(false);
  return (
    <View style={{ flex: 1 }}>
      <Page title="TermsComponent" about="Terms that the member accepts with a tick.">
        <Example name="isTosModalShown" says="Lies over the whole screen.">
          <Button onPress={() => setIsShown(true)}>
            <Text>Take part</Text>
          </Button>
        </Example>
      </Page>
      <TermsComponent
        tosDescription={terms}
        isTosModalShown={isShown}
        onModalClosed={() => setIsShown(false)}
        onTermsAccepted={() => Alert.alert('Accepted')}
      />
    </View>
  );
};
