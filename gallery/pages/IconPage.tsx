/*
 * Shows the icon set as a grid of labelled cells, then single icons in other sizes, colours and
 * states. The grid is driven by one list of names, so a name added there appears with its caption
 * and no further change.
 */
import { Caption, Icon, View } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * The text is split at single spaces, so exactly one must stand between two names; a second one
 * would add an empty entry. Each name is also the React key of its cell and must not occur twice.
 */
const names =
  'about add-event add-friend add-to-cart add-to-favorites-off add-to-favorites-on address back books call cart checkbox-off checkbox-on clear-text close copy directions down-arrow edit email equalizer error events facebook instagram laptop left-arrow like linkedin lock loyalty-card minus-button more-horizontal my-location notifications page pin play plus-button products receipt refresh replay right-arrow search share share-android sidebar take-a-photo tweet up-arrow user-profile web'.split(
    ' ',
  );
/**
 * Without wrapping, all cells would stay in a single row.
 */
const grid = { flexWrap: 'wrap' };
/**
 * Four cells of 25% fill a row, and the fifth starts the next one.
 */
const cell = { width: '25%', minHeight: 64 };

export const IconPage = () => (
  <Page title="Icon" about="Signs of one family. Extensions register drawings of their own.">
    <Example name="name" says="The whole set; an unknown name draws nothing.">
      <View styleName="horizontal" style={grid}>
        {names.map((name) => (
          <View key={name} styleName="h-center sm-gutter-vertical" style={cell}>
            <Icon name={name} />
            <Caption styleName="h-center">{name}</Caption>
          </View>
        ))}
      </View>
    </Example>
    <Example name="fontSize, color" says="Size and colour come from props or from the style.">
      <View styleName="horizontal v-center">
        <Icon name="like" fontSize={16} />
        <Icon name="like" styleName="md-gutter-horizontal" />
        <Icon name="like" style={{ fontSize: 40, color: 'seagreen' }} />
      </View>
    </Example>
    <Example name="disabled, disclosure" says="Out of use; and the small sign at the end of a row.">
      <View styleName="horizontal v-center">
        <Icon name="edit" styleName="disabled" />
        <Icon name="right-arrow" styleName="disclosure md-gutter-left" />
      </View>
    </Example>
  </Page>
);
