/*
 * Draws a folder's item as a pressable cell, the icon in a container of its own and then the
 * title, both taken from the base item.
 */
import { View } from '~/platform/kit';
import { FolderItemContainer } from './FolderItemContainer';
import { NavigationBaseItem } from './NavigationBaseItem';

export class IconGridItemCell extends NavigationBaseItem {
  override render() {
    const { style } = this.props;
    return (
      <FolderItemContainer
        style={style.item}
        hiddenTitle={this.getHiddenTitle()}
        onPress={this.onPress}
      >
        <View style={style.iconContainer}>{this.renderIcon()}</View>
        {this.renderText()}
      </FolderItemContainer>
    );
  }
}
