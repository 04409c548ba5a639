/*
 * Draws the children of a folder as a grid with two columns. `TileGridLayout` overrides the parts
 * of `FolderBase` that decide the page style, an item and the rows. `renderRows` groups the
 * shortcuts, `renderRow` puts each group into a `GridRow`, and `renderItem` makes a tile from the
 * screen settings and the theme's style. The exported component adds the theme's style first and
 * the sub-navigation wrapper around that.
 */
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { connectStyle, GridRow, groupIntoRows } from '~/platform/kit';
import { FolderBase } from '../components/menu/FolderBase';
import { TileItem } from '../components/menu/PictureItem';
import { withSubNavigationScreen } from '../components/withSubNavigationScreen';
import { TILE_GRID } from '../const';

const NO_TEXT = 'noText';
const NO_GUTTER = 'noGutter';
const COLUMNS = 2;

/** Two tiles in a row, each with a picture and a title. */
class TileGridLayout extends FolderBase {
  /**
   * The theme's `page` style is spread last, so a `minHeight` given there wins over the measured
   * height.
   */
  override resolvePageProps() {
    return {
      style: { minHeight: this.state.dimensions.height, ...this.props.style.page },
      styleName: this.resolveGutterName(),
    };
  }

  /**
   * The setting `noGutter` gives the style name `no-gutter`; a value such as `small` gives
   * `small-gutter`.
   */
  private resolveGutterName() {
    const { itemGutter } = this.getScreenSettings();
    return itemGutter === NO_GUTTER ? 'no-gutter' : `${itemGutter}-gutter`;
  }

  override renderItem(shortcut: Shortcut) {
    const { itemText, backgroundImagesEnabled } = this.getScreenSettings();
    const { item, backgroundImage } = this.props.style;
    // A tile fills its half of the row and leaves its own margin free.
    const { width, ...tile } = item ?? {};
    return (
      <TileItem
        key={shortcut.id}
        shortcut={shortcut}
        showText={itemText !== NO_TEXT}
        showBackground={backgroundImagesEnabled}
        style={{ item: { ...tile, backgroundImage }, text: this.resolveTextStyle() }}
        styleName={`${itemText} ${this.resolveGutterName()}`}
        onPress={this.itemPressed}
      />
    );
  }

  override renderRow(row: Shortcut[], index: number) {
    return (
      <GridRow
        key={`row-${index}`}
        columns={COLUMNS}
        style={this.props.style.gridRow}
        styleName="no-padding"
      >
        {this.renderItems(row)}
      </GridRow>
    );
  }

  override renderRows(children: Shortcut[]) {
    return groupIntoRows(children, COLUMNS).map(this.renderRow);
  }
}

export const TileGrid = withSubNavigationScreen(connectStyle(TILE_GRID)(TileGridLayout));
