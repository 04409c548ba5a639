import { connect } from 'react-redux';
import { connectStyle, DEFAULT_SMALL_GUTTER, GridRow, groupIntoRows } from '~/platform/kit';
import { FolderBase } from '../components/FolderBase';
import { TileItem } from '../components/PictureItem';
import { withSubNavigationScreen } from '../components/withSubNavigationScreen';
import { TILE_GRID } from '../const';
import { isTabBarNavigation } from '../state/selectors';
import type { Shortcut } from '../types';

const NO_TEXT = 'noText';
const NO_GUTTER = 'noGutter';
const COLUMNS = 2;

/** Two tiles in a row, each with a picture and a title. */
class TileGridLayout extends FolderBase {
  override resolvePageProps() {
    return {
      style: { minHeight: this.state.dimensions.height, ...this.props.style.page },
      styleName: this.resolveGutterName(),
    };
  }

  private resolveGutterName() {
    const { itemGutter } = this.getScreenSettings();
    return itemGutter === NO_GUTTER ? 'no-gutter' : `${itemGutter}-gutter`;
  }

  override renderItem(shortcut: Shortcut) {
    const { itemText, itemGutter, backgroundImagesEnabled } = this.getScreenSettings();
    const { item, backgroundImage } = this.props.style;
    return (
      <TileItem
        key={shortcut.id}
        shortcut={shortcut}
        showText={itemText !== NO_TEXT}
        showBackground={backgroundImagesEnabled}
        style={{
          item: { ...item, backgroundImage },
          text: {
            ...this.resolveTextStyle(),
            marginLeft: itemGutter === NO_GUTTER ? 0 : DEFAULT_SMALL_GUTTER,
          },
        }}
        styleName={`${itemText} ${this.resolveGutterName()}`}
        onPress={this.itemPressed}
      />
    );
  }

  override renderRow(row: Shortcut[], index: number) {
    return (
      <GridRow key={`row-${index}`} columns={COLUMNS} style={this.props.style.gridRow}>
        {this.renderItems(row)}
      </GridRow>
    );
  }

  override renderRows(children: Shortcut[]) {
    return groupIntoRows(children, COLUMNS).map(this.renderRow);
  }
}

export const TileGrid = withSubNavigationScreen(
  connect((state) => ({ isTabBar: isTabBarNavigation(state) }))(
    connectStyle(TILE_GRID)(TileGridLayout),
  ),
);
