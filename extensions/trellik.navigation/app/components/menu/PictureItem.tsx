/*
 * Draws folder items whose title stands on an optional picture. The shared class reads the picture
 * from the shortcut's settings for one layout, and each exported class only names that layout. No
 * icon is drawn, and the title may break at soft hyphens over two lines.
 */
import { SoftHyphens } from '~/platform/kit';
import { FolderItemContainer } from './FolderItemContainer';
import { NavigationBaseItem, type NavigationItemProps } from './NavigationBaseItem';

interface PictureItemProps extends NavigationItemProps {
  /** Whether the shortcut's own picture stands behind the title. */
  showBackground?: boolean;
}

/** A title on a picture that the shortcut names for this layout. */
class PictureItem extends NavigationBaseItem<PictureItemProps> {
  /**
   * Subclasses set it after the base constructor has run, so it may be read while rendering but
   * not in a constructor.
   */
  protected readonly layout: string = '';

  override resolveTextProps() {
    return { ...super.resolveTextProps(), numberOfLines: 2 };
  }

  override renderTitle() {
    return <SoftHyphens>{this.getTitle()}</SoftHyphens>;
  }

  override render() {
    const { style, styleName, showBackground } = this.props;
    const { normalIconUrl } = this.getShortcutLayoutSettings(this.layout);
    return (
      <FolderItemContainer
        style={style.item}
        styleName={styleName}
        backgroundImageUrl={showBackground ? normalIconUrl : undefined}
        hiddenTitle={this.getHiddenTitle()}
        onPress={this.onPress}
      >
        {this.renderText()}
      </FolderItemContainer>
    );
  }
}

export class CardListItem extends PictureItem {
  protected override readonly layout = 'cardList';
}

export class TileItem extends PictureItem {
  protected override readonly layout = 'tileGrid';
}
