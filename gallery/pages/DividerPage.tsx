/*
 * Shows Divider as empty space, as a line in three lengths and as the header of a section. The
 * content is fixed, without state or handlers.
 */
import { Caption, Divider, Text, View } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * In the example with lines the gutter belongs to the texts, not to the View around them; there it
 * would also push in the line that should reach the full width. The second section header keeps
 * its Caption but gives it no text, to show the header without words.
 */
export const DividerPage = () => (
  <Page title="Divider" about="Space, a line or a caption between two blocks.">
    <Example name="plain" says="Empty space of a medium gutter.">
      <View styleName="paper">
        <Text>Above</Text>
        <Divider />
        <Text>Below</Text>
      </View>
    </Example>
    <Example
      name="line, line indented, line short"
      says="Full width, from where a row's text begins, or a sign."
    >
      <View styleName="paper">
        <Text styleName="sm-gutter">Above</Text>
        <Divider styleName="line" />
        <Text styleName="sm-gutter">Between</Text>
        <Divider styleName="line indented" />
        <Text styleName="sm-gutter">Between</Text>
        <Divider styleName="line short" />
        <Text styleName="sm-gutter">Below</Text>
      </View>
    </Example>
    <Example name="section-header" says="Opens a group of rows; the caption may be empty.">
      <View styleName="paper">
        <Divider styleName="section-header">
          <Caption>YOUR ACCOUNT</Caption>
        </Divider>
        <Text styleName="md-gutter">Profile</Text>
        <Divider styleName="section-header">
          <Caption />
        </Divider>
        <Text styleName="md-gutter">Log out</Text>
      </View>
    </Example>
  </Page>
);
