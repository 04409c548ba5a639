/*
 * Draws a tab, and lets a highlighted one differ in style and picture. The highlight is looked up
 * from the tab's props whenever it is needed; its styles are merged over the tab's own before
 * item, icon and content are drawn. The outer touchable takes the press, while the view inside it
 * speaks the title and the selected state. The exported component adds the store's data first and
 * then picks the style variants from it.
 */
import type { ReactNode } from 'react';
import { connect } from 'react-redux';
import {
  connectStyle,
  getTestProps,
  mergeStyles,
  ScalableImage,
  type Style,
  speakInside,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../../const';
import {
  additions,
  type HighlightedTab,
  type MenuItemAdditions,
} from '../../services/navigationAdditions';
import { NavigationBaseItem, type NavigationItemProps } from './NavigationBaseItem';

interface TabBarItemProps extends NavigationItemProps, MenuItemAdditions {
  selected?: boolean;
  /** The tab's route name. */
  accessibilityLabel?: string;
}

const IMAGE_HEIGHT = 24;

const WRAPPER = { flex: 1, maxWidth: '100%', alignItems: 'center' };
const FILLING = { ...WRAPPER, width: '100%' };

/**
 * A tab counts as selected through its own prop or through the additions from the store.
 */
const isSelected = ({ selected, isActive }: TabBarItemProps) => Boolean(selected || isActive);

/**
 * Flags that are unset count as true, so a tab without settings gets `icon-and-text`.
 */
function getContentName({ showIcon = true, showText = true }: TabBarItemProps) {
  if (showIcon) return showText ? 'icon-and-text' : 'icon-only';
  return showText ? 'text-only' : '';
}

export class TabBarItemView extends NavigationBaseItem<TabBarItemProps> {
  private getHighlight(): HighlightedTab | undefined {
    const { highlightedTabs = [], shortcut } = this.props;
    // The first entry that fits wins, so their order matters. Names are looked for in the
    // shortcut's own title, not in the one the tab may show instead; an entry without a name can
    // only fit by its id.
    return highlightedTabs.find(
      ({ name, shortcut_id }) =>
        (name !== undefined && shortcut.title?.includes(name)) || shortcut_id === shortcut.id,
    );
  }

  /** The item's styles with those of its highlight laid over them. */
  private getStyles(): Style {
    const { style } = this.props;
    const highlight = this.getHighlight();
    if (!highlight) return style;
    const named = highlight.style ? style[highlight.style] : undefined;
    // The entry's own styles lie over the named ones, and both over the tab's. With height 60 on
    // the tab, 80 in the named style and 70 in the entry, the tab gets 70. An unknown style name
    // adds nothing.
    const pick = (part: 'item' | 'icon' | 'highlited') =>
      mergeStyles(named?.[part] ?? {}, highlight.styles?.[part] ?? {});
    return {
      ...style,
      item: mergeStyles(style.item ?? {}, pick('item')),
      icon: mergeStyles(style.icon ?? {}, pick('icon')),
      highlited: pick('highlited'),
    };
  }

  override resolveIconProps() {
    // Passes the merged icon style on, so a highlight's tint also falls under the base item's rule
    // for PNG icons.
    return super.resolveIconProps(this.getStyles().icon);
  }

  private renderContent(styles: Style): ReactNode {
    const highlight = this.getHighlight();
    if (!highlight) {
      return (
        <>
          {this.renderIcon()}
          {this.renderText()}
        </>
      );
    }
    // The picture takes the icon's top margin unless the highlight sets its own, and is 24 high
    // where no height is given.
    const imageStyle: Style = { marginTop: styles.icon?.marginTop, ...highlight.styles?.image };
    // Icon and title stand where the other tabs have them.
    const { justifyContent } = styles.item;
    return (
      <View style={[WRAPPER, { justifyContent }, styles.highlited]}>
        {highlight.image ? (
          <ScalableImage
            source={{ uri: highlight.image }}
            style={imageStyle}
            height={imageStyle.height ?? IMAGE_HEIGHT}
          />
        ) : (
          this.renderIcon()
        )}
        {this.renderText()}
      </View>
    );
  }

  override render() {
    // Named stacks stand in the tab bar without a tab of their own.
    if (!this.props.shortcut) return null;
    // Has to follow the check above, as highlight and title are read from the shortcut.
    const styles = this.getStyles();
    return (
      <Touchable
        accessible={false}
        accessibilityRole="tab"
        aria-selected={isSelected(this.props)}
        {...getTestProps(`tabBarItem.${this.getTitle()}`)}
        accessibilityLabel={this.getTitle()}
        styleName="flexible"
        style={styles.item}
        onPress={this.onPress}
      >
        <View
          style={[FILLING, { justifyContent: styles.item?.justifyContent }]}
          {...speakInside(this.getTitle(), isSelected(this.props))}
        >
          {this.renderContent(styles)}
        </View>
      </Touchable>
    );
  }
}

const mapStateToProps = (
  state: unknown,
  { shortcut, accessibilityLabel }: Partial<TabBarItemProps>,
) => additions.getMenuItem(state, shortcut, accessibilityLabel);

/**
 * The store's connection is the outer one, so that `isActive` is already among the props when the
 * style names are chosen.
 */
export const TabBarItem = connect(mapStateToProps)(
  connectStyle(ext('TabBarItem'), {
    mapPropsToStyleNames: (names: string[], props: TabBarItemProps) => [
      ...names,
      ...(isSelected(props) ? ['selected'] : []),
      getContentName(props),
    ],
  })(TabBarItemView),
);
