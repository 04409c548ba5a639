/*
 * Shows three ways of turning pages over one list of colours: a carousel that moves by itself, a
 * pager whose position is held in state, and an introduction with buttons. The first two share one
 * render function, while the introduction draws its slides itself because it is handed their
 * dimensions.
 */
import { useState } from 'react';
import {
  Alert,
  Carousel,
  HorizontalPager,
  IntroPager,
  PageIndicators,
  Text,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { Example, Page } from '../Page';

const COLOURS = ['#8D6E63', '#558B2F', '#0277BD', '#C62828'];

/**
 * The index counts from 0 and the reader's numbers from 1, so index 0 is shown and reported as
 * page 1. The height of 140 equals the one given to the carousel and has to follow it.
 */
const renderColour = (backgroundColor: string, index: number) => (
  <Touchable
    styleName="center"
    style={{ backgroundColor, height: 140 }}
    onPress={() => Alert.alert(`Page ${index + 1} pressed`)}
  >
    <Title styleName="bright">{`${index + 1}`}</Title>
  </Touchable>
);

/**
 * The introduction takes the first three of the four colours. Its slide index is renamed to at,
 * which keeps it apart from the pager's index in the outer scope.
 */
export function PagersPage() {
  // Starting at 1 opens the pager on the second colour, with "Page 2" below it. The pager reports
  // a new page through setIndex, and the value returns as selectedIndex and also moves the dots
  // and the text. Without that handler the dots and the text would stay behind.
  const [index, setIndex] = useState(1);
  return (
    <Page title="Pagers" about="Pages turned sideways: by touch, with the mouse, or by their dots.">
      <Example name="Carousel" says="Turns by itself, and endlessly.">
        <Carousel
          data={COLOURS}
          renderItem={renderColour}
          width={358}
          height={140}
          autoplayTimeout={4}
        />
      </Example>
      <Example name="HorizontalPager, PageIndicators" says="Reports the page that comes to rest.">
        <HorizontalPager
          data={COLOURS}
          renderPage={renderColour}
          selectedIndex={index}
          onIndexSelected={setIndex}
          renderOverlay={() => (
            <PageIndicators styleName="overlay-bottom" count={COLOURS.length} activeIndex={index} />
          )}
        />
        <Text>{`Page ${index + 1}`}</Text>
      </Example>
      <Example name="IntroPager" says="A way on and a way back below the slides.">
        <View style={{ height: 260 }}>
          <IntroPager
            slides={COLOURS.slice(0, 3)}
            renderSlide={({ item, index: at, dimensions }) => (
              <View styleName="center" style={{ backgroundColor: item, height: dimensions.height }}>
                <Title styleName="bright">{`Slide ${at + 1}`}</Title>
              </View>
            )}
            renderSkipButton={() => <Text>Skip</Text>}
            renderPreviousButton={() => <Text>Back</Text>}
            renderNextButton={() => <Text>Next</Text>}
            renderDoneButton={() => <Text>Done</Text>}
            onSkip={() => Alert.alert('Skipped')}
            onDone={() => Alert.alert('Done')}
          />
        </View>
      </Example>
    </Page>
  );
}
