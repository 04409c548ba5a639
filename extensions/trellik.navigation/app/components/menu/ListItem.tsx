/*
 * Draws a folder's item as a row with icon, title and a closing arrow. The connected component
 * adds the item's config from the store, from which the base item takes a replacement title and
 * the badge.
 */
import { connect } from 'react-redux';
import { Icon, View } from '~/platform/kit';
import { additions } from '../../services/navigationAdditions';
import { FolderItemContainer } from './FolderItemContainer';
import { NavigationBaseItem, type NavigationItemProps } from './NavigationBaseItem';

class ListItemView extends NavigationBaseItem {
  override resolveTextProps() {
    // Drops `center` from the base item's style names, as the title follows the icon in the row.
    return { ...super.resolveTextProps(), styleName: 'regular' };
  }

  override render() {
    const { style } = this.props;
    return (
      <FolderItemContainer
        style={style.item}
        hiddenTitle={this.getHiddenTitle()}
        onPress={this.onPress}
      >
        <View style={style.iconAndTextContainer}>
          {this.renderIcon()}
          {this.renderText()}
        </View>
        <View style={style.chevronContainer}>
          <Icon name="right-arrow" style={style.chevron} />
        </View>
      </FolderItemContainer>
    );
  }
}

export const ListItem = connect((state: unknown, { shortcut }: NavigationItemProps) => ({
  navigationItemConfig: additions.getMenuItem(state, shortcut).navigationItemConfig,
}))(ListItemView);
