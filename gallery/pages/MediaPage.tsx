/*
 * Collects components for links, codes, swiped rows, films, picture galleries and documents on one
 * page. Their content is built in: a text with addresses, a shared sample picture and a small PDF
 * written out as a string. The one piece of state holds what was last pressed in the text.
 */
import { useState } from 'react';
import {
  Icon,
  ImageGallery,
  ImageGalleryOverlay,
  LinkText,
  PdfView,
  QrCode,
  Row,
  Subtitle,
  SwipeableRow,
  Text,
  VideoPlayer,
  View,
} from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

/**
 * The three entries share picture and description, so just the title tells which one is on show.
 */
const pictures = ['The terrace', 'The bakery', 'The garden'].map((title) => ({
  source: samplePicture,
  title,
  description: 'Opened in May, right beside the river.',
}));
/**
 * Holds an e-mail address, a phone number and a web address. The last has 40 characters, over the
 * limit of 35 set below, so it is the one that gets cut.
 */
const text =
  'Write to anna@tesmar.at, call +43 1 5130 222 or look at https://www.tesmar.example/offers/summer';
/**
 * The objects refer to each other by number: catalog 1 leads to page list 2, that to page 3, and
 * this to its content 4 and font 5. The stream's Length of 44 includes the two spaces after ET, so
 * a change to the text, or an editor that trims line ends, makes the number wrong.
 */
const onePage = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 200]/Contents 4 0 R/Resources<</Font<</F 5 0 R>>>>>>endobj
4 0 obj<</Length 44>>stream
BT /F 24 Tf 40 100 Td (Your receipt) Tj ET  
endstream endobj
5 0 obj<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>endobj
trailer<</Root 1 0 R>>`;
const deleteArea = { flex: 1, backgroundColor: '#e94f37' };

/**
 * The gallery's overlay gets title and description picked out, without the picture source. The PDF
 * is encoded before it goes into the data address, because it begins with a percent sign, which
 * would otherwise be read as the start of an escape.
 */
export const MediaPage = () => {
  const [pressed, setPressed] = useState('');
  return (
    <Page title="Media" about="Links, codes, films, documents and pictures over the whole screen.">
      <Example name="LinkText" says="Addresses in a plain text can be pressed; long ones are cut.">
        <LinkText maxLinkLength={35} onPress={setPressed}>
          {text}
        </LinkText>
        <Text styleName="collapsible bold">{pressed}</Text>
      </Example>
      <Example name="QrCode" says="For the scanner at the till.">
        <QrCode value="TESMAR-4711" size={140} />
      </Example>
      <Example name="SwipeableRow" says="Draw the row to the left.">
        <SwipeableRow
          rightActions={
            <View styleName="center" style={deleteArea}>
              <Icon name="close" color="white" />
            </View>
          }
        >
          <Row>
            <View styleName="vertical">
              <Subtitle>Your points have arrived</Subtitle>
            </View>
          </Row>
        </SwipeableRow>
      </Example>
      <Example name="VideoPlayer" says="Waits behind its poster until it is started.">
        <VideoPlayer source="data:video/mp4," poster={samplePicture} />
      </Example>
      <Example name="ImageGallery, ImageGalleryOverlay" says="A press hides all but the picture.">
        <View style={{ height: 260 }}>
          <ImageGallery
            data={pictures}
            renderImageOverlay={({ title, description }) => (
              <ImageGalleryOverlay {...{ title, description }} styleName="full-screen" />
            )}
            testID="pictures"
          />
        </View>
      </Example>
      <Example name="PdfView" says="A document of any number of pages.">
        <View style={{ height: 240 }}>
          <PdfView source={{ uri: `data:application/pdf,${encodeURIComponent(onePage)}` }} />
        </View>
      </Example>
    </Page>
  );
};
