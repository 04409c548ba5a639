/*
 * Shows the text components and the style names that change their alignment, weight and line
 * spacing. It is plain markup without state, and the sample lines name their component or style
 * where that helps to tell them apart.
 */
import { Caption, Heading, Subtitle, Text, Title, View } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * The price line nests texts in a text, so that single words get a style and still flow in one
 * line. The explicit space after "for" is needed, because JSX drops the white space at a line's
 * end. The collapsible text is left without children and sits in a paper view, so that any height
 * it took would show as a strip of paper.
 */
export const TextsPage = () => (
  <Page title="Texts" about="Five sizes of text; their fonts and colours are theme variables.">
    <Example
      name="Heading Title Subtitle Text Caption"
      says="From the name of a page to small print."
    >
      <Heading>Heading: Good morning, Anna</Heading>
      <Title>Title: Your rewards</Title>
      <Subtitle>Subtitle: A cappuccino on the house</Subtitle>
      <Text>Text: Show this code at the till, and your points are added at once.</Text>
      <Caption>Caption: Valid until 31 December</Caption>
    </Example>
    <Example name="h-start h-center h-end" says="Where the lines stand.">
      <Text styleName="h-start">At the start</Text>
      <Text styleName="h-center">In the middle</Text>
      <Text styleName="h-end">At the end</Text>
    </Example>
    <Example name="bold regular line-through" says="Weight, and a price that no longer holds.">
      <Text styleName="bold">Bold body text</Text>
      <Title styleName="regular">A title of normal weight</Title>
      <Text>
        Now 9,90 € instead of <Text styleName="line-through">12,90 €</Text>, for{' '}
        <Text styleName="bold">members only</Text>
      </Text>
    </Example>
    <Example name="multiline" says="Looser lines for longer reading.">
      <Text styleName="multiline">
        Collect a point for every euro. Points never expire as long as you visit us once a year, and
        they count in every shop of the club.
      </Text>
    </Example>
    <Example
      name="collapsible"
      says="Takes no height while it is empty: nothing stands in the box."
    >
      <View styleName="paper">
        <Text styleName="collapsible" />
      </View>
    </Example>
  </Page>
);
