/*
 * Draws a folder as a plain list, one row for a shortcut. FolderBase supplies measurements,
 * settings and the press handler; the overrides here shape the page and the row, and the alignment
 * inside a row is chosen by a style name.
 */
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { connectStyle, dimensionRelativeToIphone } from '~/platform/kit';
import { FolderBase, type FolderProps } from '../components/menu/FolderBase';
import { ListItem } from '../components/menu/ListItem';
import { withSubNavigationScreen } from '../components/withSubNavigationScreen';
import { LIST } from '../const';
import { getRouteParams } from '../services/navigation';

/** One row per shortcut with icon, title and chevron. */
class ListLayout extends FolderBase {
  override resolvePageProps() {
    const { topOffset = 0, listAlignment } = this.getScreenSettings();
    // The offset from the settings is fitted to the device's size, and is 0 when unset. The
    // theme's page style comes last and wins over both values.
    return {
      style: {
        paddingTop: dimensionRelativeToIphone(topOffset),
        minHeight: this.state.dimensions.height,
        ...this.props.style.page,
      },
      styleName: listAlignment,
    };
  }

  override renderRow(shortcut: Shortcut) {
    const { showText, showIcon } = this.getScreenSettings();
    return (
      <ListItem
        key={shortcut.id}
        shortcut={shortcut}
        showText={showText}
        showIcon={showIcon}
        style={{ ...this.props.style, text: this.resolveTextStyle() }}
        onPress={this.itemPressed}
      />
    );
  }
}

/**
 * An inItemAlignment of "left" adds "in-item-alignment-left" before FolderBase adds its own names.
 */
function mapPropsToStyleNames(names: string[], props: FolderProps) {
  const settings = getRouteParams(props).screenSettings ?? {};
  return FolderBase.mapPropsToStyleNames(
    [...names, `in-item-alignment-${settings.inItemAlignment}`],
    settings,
  );
}

export const List = withSubNavigationScreen(
  connectStyle(LIST, { mapPropsToStyleNames })(ListLayout),
);
