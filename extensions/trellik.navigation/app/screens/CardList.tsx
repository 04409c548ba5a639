/*
 * Draws a folder as a column of cards whose height follows from the measured width of the screen.
 * FolderBase holds the measurements and calls the overrides here for the page and for each row;
 * the screen's settings choose the style names.
 */
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { connectStyle } from '~/platform/kit';
import { FolderBase } from '../components/menu/FolderBase';
import { CardListItem } from '../components/menu/PictureItem';
import { withSubNavigationScreen } from '../components/withSubNavigationScreen';
import { CARD_LIST } from '../const';

const NO_TEXT = 'noText';

/** One card per shortcut, as wide as the screen. */
class CardListLayout extends FolderBase {
  override resolvePageProps() {
    const { itemGutter, isFullWidth } = this.getScreenSettings();
    // The theme's page style comes last, so it can replace the minimum height. A small gutter at
    // full width gives "small-gutter full-width".
    return {
      style: { minHeight: this.state.dimensions.height, ...this.props.style.page },
      styleName: `${itemGutter}-gutter${isFullWidth ? ' full-width' : ''}`,
    };
  }

  private resolveCardStyle() {
    const { heights, ...item } = this.props.style.item ?? {};
    // A height is a share of the width: 0.5 on a width of 400 gives 200. Without a share for the
    // setting the card is square.
    const share = heights?.[this.getScreenSettings().cardHeight] ?? 1;
    return { ...item, height: this.state.dimensions.width! * share };
  }

  override renderRow(shortcut: Shortcut) {
    const { itemText, itemGutter, backgroundImagesEnabled } = this.getScreenSettings();
    return (
      <CardListItem
        key={shortcut.id}
        shortcut={shortcut}
        showText={itemText !== NO_TEXT}
        showBackground={backgroundImagesEnabled}
        style={{ item: this.resolveCardStyle(), text: this.resolveTextStyle() }}
        styleName={`${itemText} ${itemGutter}-gutter`}
        onPress={this.itemPressed}
      />
    );
  }
}

export const CardList = withSubNavigationScreen(connectStyle(CARD_LIST)(CardListLayout));
