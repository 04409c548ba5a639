/*
 * Draws one entry of the drawer, with icon and title from the base item inside a pressable row.
 * The `selected` flag reaches screen readers as a state and the theme as a style name.
 */
import { connectStyle, Touchable } from '~/platform/kit';
import { ext } from '../../const';
import { NavigationBaseItem, type NavigationItemProps } from './NavigationBaseItem';

interface DrawerItemProps extends NavigationItemProps {
  selected?: boolean;
}

class DrawerItemView extends NavigationBaseItem<DrawerItemProps> {
  override render() {
    return (
      <Touchable
        accessibilityLabel={this.getHiddenTitle()}
        accessibilityState={{ selected: this.props.selected }}
        style={this.props.style.item}
        onPress={this.onPress}
      >
        {this.renderIcon()}
        {this.renderText()}
      </Touchable>
    );
  }
}

export const DrawerItem = connectStyle(ext('DrawerItem'), {
  // Returns a new array, so the given names stay as they were.
  mapPropsToStyleNames: (names: string[], { selected }: DrawerItemProps) =>
    selected ? [...names, 'selected'] : names,
})(DrawerItemView);
