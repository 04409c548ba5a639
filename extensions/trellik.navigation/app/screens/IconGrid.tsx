/*
 * Draws a folder as a grid of icons, either on one scrolling sheet or cut into pages. FolderBase
 * measures the space and asks for the pages; the overrides here turn children into rows of cols
 * items and, when paging is on, rows into pages. A pager with indicators takes over from the base
 * drawing once there is more than one page. Sizes from the theme go through scale before they are
 * drawn.
 */
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { connectStyle, groupIntoRows, HorizontalPager, PageIndicators } from '~/platform/kit';
import {
  FolderBase,
  type FolderProps,
  type FolderState,
  type Page,
} from '../components/menu/FolderBase';
import { IconGridItemCell } from '../components/menu/IconGridItemCell';
import { withSubNavigationScreen } from '../components/withSubNavigationScreen';
import { ICON_GRID } from '../const';
import { getRouteParams } from '../services/navigation';

interface IconGridState extends FolderState {
  selectedIndex: number;
}

/** Icons with titles in rows and columns, on one sheet or on pages. */
class IconGridLayout extends FolderBase<FolderProps, IconGridState> {
  constructor(props: FolderProps) {
    super(props);
    // The state of FolderBase is spread first, because its dimensions are needed by the page
    // props.
    this.state = { ...this.state, selectedIndex: 0 };
  }

  isPagingEnabled(props: FolderProps = this.props) {
    return this.getScreenSettings(props).scrolling === 'paged';
  }

  /**
   * Paging with a single page needs no pager and no indicators, so both the style and the drawing
   * ask here.
   */
  hasPager() {
    return this.isPagingEnabled() && this.getPageCount() > 1;
  }

  getPageCount() {
    const { cols, rows } = this.getScreenSettings();
    // Ten children on pages of 3 columns and 3 rows give ceil(10 / 9) = 2; a folder without
    // children gives 0.
    return Math.ceil((this.props.shortcut.children?.length ?? 0) / (cols * rows));
  }

  calculateRowWidth({ style }: FolderProps = this.props): number {
    const { width = 0, marginLeft = 0 } = style.item ?? {};
    const { paddingRight = 0 } = style.row ?? {};
    // In theme units, before scaling: items 80 wide with a left margin of 10, in 3 columns with a
    // right padding of 5, give 90 * 3 + 5 = 275.
    return (width + marginLeft) * this.getScreenSettings().cols + paddingRight;
  }

  /** "bottomCenter" puts the icons of a row to the "center". */
  resolveRowStyleName(props: FolderProps = this.props) {
    const { gridAlignment = '' } = this.getScreenSettings(props);
    return `${gridAlignment.replace(/top|middle|bottom/, '').toLowerCase()}-alignment`;
  }

  override resolveRowProps() {
    // Width and row style are scaled together, once. A width in the row style itself would replace
    // the calculated one.
    return {
      style: this.scale({ width: this.calculateRowWidth(), ...this.props.style.row }),
      styleName: this.resolveRowStyleName(),
    };
  }

  override resolvePageProps() {
    const { width, height } = this.state.dimensions;
    // A page fills the measured height exactly, while a single sheet may grow with its rows.
    const pageHeight = this.isPagingEnabled() ? { height: height! } : {};
    const { gridAlignment = '' } = this.getScreenSettings();
    return {
      style: { width, ...pageHeight, ...this.scale(this.props.style.page ?? {}) },
      styleName: this.hasPager() ? `${gridAlignment} lg-gutter-vertical` : gridAlignment,
    };
  }

  override resolveScrollViewProps() {
    return {
      ...super.resolveScrollViewProps(),
      horizontal: this.getScreenSettings().scrollingDirection === 'horizontal',
      pagingEnabled: this.isPagingEnabled(),
    };
  }

  onPageSelected(selectedIndex: number) {
    this.setState({ selectedIndex });
  }

  groupItemsIntoRows(children: Shortcut[]): Shortcut[][] {
    return groupIntoRows(children, this.getScreenSettings().cols);
  }

  groupRowsIntoPages(rows: Shortcut[][]): Shortcut[][][] {
    // The same grouping one level up: here the items are rows. Seven rows at 3 to a page need
    // three pages, the last with one row.
    return groupIntoRows(rows, this.getScreenSettings().rows);
  }

  override groupChildrenIntoPages(children: Shortcut[]): Page[] {
    const rows = this.groupItemsIntoRows(children);
    // The single sheet is wrapped in an array, so that callers get a list of pages either way.
    return this.isPagingEnabled() ? this.groupRowsIntoPages(rows) : [rows];
  }

  override renderItem(shortcut: Shortcut) {
    const { style } = this.props;
    return (
      <IconGridItemCell
        key={shortcut.id}
        shortcut={shortcut}
        showText={this.getScreenSettings().showText}
        style={{
          text: this.scale(this.resolveTextStyle()),
          icon: this.scale(style.icon ?? {}),
          iconContainer: this.scale(style.iconContainer ?? {}),
          item: this.scale(style.item ?? {}),
        }}
        onPress={this.itemPressed}
      />
    );
  }

  override renderPages(pages: Page[]) {
    // Must come before the pager, as it covers both the single sheet and a lone page.
    if (!this.hasPager()) return super.renderPages(pages);
    // One index drives the pager and the indicators, so the two cannot show different pages.
    const { selectedIndex } = this.state;
    return (
      <HorizontalPager
        data={pages}
        renderPage={this.renderPage}
        selectedIndex={selectedIndex}
        onIndexSelected={this.onPageSelected}
        bounces
        renderOverlay={() => (
          <PageIndicators
            styleName="overlay-bottom"
            count={pages.length}
            activeIndex={selectedIndex}
          />
        )}
      />
    );
  }
}

/**
 * Has the props but no instance, so it reads the settings from the route. With 3 rows and 4
 * columns it adds "3-rows" and "4-columns"; a missing marginSize is filtered out.
 */
function mapPropsToStyleNames(names: string[], props: FolderProps) {
  const settings = getRouteParams(props).screenSettings ?? {};
  const { marginSize, rows, cols } = settings;
  const ownNames = [...names, marginSize, `${rows}-rows`, `${cols}-columns`].filter(Boolean);
  return FolderBase.mapPropsToStyleNames(ownNames, settings);
}

export const IconGrid = withSubNavigationScreen(
  connectStyle(ICON_GRID, { mapPropsToStyleNames })(IconGridLayout),
);
