/*
 * Shows ProgressBar and NavigationBar with fixed props, without any state. The two icon buttons
 * are made once and shared by several of the navigation bars.
 */
import { Button, Icon, NavigationBar, ProgressBar, Text, View } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * An icon has no text to read out, so the label names the button for screen readers. The same
 * element can stand in two bars because React elements are never changed after they are made.
 */
const close = (
  <Button styleName="clear" accessibilityLabel="Close">
    <Icon name="close" />
  </Button>
);
const share = (
  <Button styleName="clear" accessibilityLabel="Share">
    <Icon name="share" />
  </Button>
);

/**
 * The progress values cover the edges: none at all, 0.4 within the range and 1.2 beyond it. The
 * overlong title shows what a bar does with text that doesn't fit. The clear bar lies on a View
 * with "paper", so that something shows through where its background is missing.
 */
export const BarsPage = () => (
  <Page title="Bars" about="ProgressBar shows how far something is, NavigationBar heads a page.">
    <Example name="ProgressBar" says="From 0 to 1; nothing counts as 0, more than 1 as full.">
      <ProgressBar />
      <ProgressBar progress={0.4} styleName="sm-gutter-top" />
      <ProgressBar progress={1.2} styleName="sm-gutter-top" />
    </Example>
    <Example
      name="width, height, borderRadius, borderWidth, colours"
      says="As the theme sets them."
    >
      <ProgressBar
        progress={0.65}
        width={200}
        height={14}
        borderRadius={7}
        borderWidth={1}
        borderColor="#2E7D32"
        color="#66BB6A"
        unfilledColor="transparent"
      />
    </Example>
    <Example name="NavigationBar inline" says="Stands in the flow; without it, over the page.">
      <NavigationBar
        styleName="inline"
        title="Your rewards"
        leftComponent={close}
        rightComponent={share}
      />
    </Example>
    <Example name="inline no-border, inline clear" says="Without the line; without background.">
      <NavigationBar
        styleName="inline no-border"
        title="A title that is much too long for a bar"
        leftComponent={close}
      />
      <View styleName="paper md-gutter-top">
        <NavigationBar
          styleName="inline clear"
          centerComponent={<Text>Own middle</Text>}
          rightComponent={share}
        />
      </View>
    </Example>
  </Page>
);
