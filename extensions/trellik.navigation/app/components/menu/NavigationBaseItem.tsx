/*
 * Holds what menu items have in common: which title and icon they show, when a badge appears and
 * how a press reaches the owner. Subclasses write their own `render` from `renderIcon` and
 * `renderText`, and change details by overriding the `resolve` methods or `renderTitle`. Where the
 * text is switched off, `getHiddenTitle` supplies the title for screen readers instead.
 */
import { PureComponent, type ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { Settings } from '~/config';
import { bindMethods } from '~/extensions/trellik.application/app/services/bindMethods';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { LocalizationContext } from '~/extensions/trellik.i18n/app/services/LocalizationContext';
import { resolveIconSource } from '~/extensions/trellik.theme/app/services/resolveIconSource';
import { Image, type Style, Text, View } from '~/platform/kit';
import missingIcon from '../../assets/missing_icon.png';
import type { MenuItemAdditions } from '../../services/navigationAdditions';
import { getShortcutTitle, translateShortcutTitle } from '../../services/shortcuts';

export interface NavigationItemProps {
  shortcut: Shortcut;
  /** Parts `item`, `icon`, `text` and `notificationBadge`. */
  style: Style;
  styleName?: string;
  showIcon?: boolean;
  showText?: boolean;
  onPress?: (shortcut: Shortcut) => void;
  navigationItemConfig?: MenuItemAdditions['navigationItemConfig'];
}

/** A long title ends in dots instead of running over its neighbours. */
const WITHIN_ITEM = { flexShrink: 1, maxWidth: '100%' };

/**
 * Compares what follows the last dot, exactly as written: `club.logo.png` passes, `photo.jpg`
 * doesn't.
 */
const isTintable = (icon: string) => icon.split('.').pop() === 'png';

/** Icon, title, badge and press of a menu item; tabs, drawer entries and folder items derive from it. */
export class NavigationBaseItem<
  Props extends NavigationItemProps = NavigationItemProps,
> extends PureComponent<Props> {
  /** Titles are read anew in another language. */
  static override contextType = LocalizationContext;

  constructor(props: Props) {
    super(props);
    // `onPress` is handed to touchables as a bare function, so it needs its instance bound.
    bindMethods(this);
  }

  onPress() {
    this.props.onPress?.(this.props.shortcut);
  }

  /** What the shortcut says about its item inside a folder of that layout. */
  getShortcutLayoutSettings(layout: string, props: Props = this.props): Settings {
    // A shortcut without settings for the layout gives an empty object, so callers can read
    // entries from it directly.
    return props.shortcut.settings?.navigation?.[layout] ?? {};
  }

  getTitle(): string {
    const { navigationItemConfig, shortcut } = this.props;
    // A title from the item's config goes before the shortcut's own; an empty one counts as none.
    return (
      navigationItemConfig?.title || translateShortcutTitle(shortcut, getShortcutTitle(shortcut))
    );
  }

  getHiddenTitle(): string | undefined {
    // Undefined while the text is shown, or the title would be given twice. An unset `showText`
    // counts as shown.
    return this.props.showText === false ? this.getTitle() : undefined;
  }

  /** Only PNG icons are tinted; others keep their colours. */
  resolveIconProps(iconStyle: Style = this.props.style.icon): {
    style: Style;
    source?: ImageSourcePropType;
  } {
    const { icon } = this.props.shortcut;
    // Spreading first makes a missing icon style an empty object, and taking the tint out leaves
    // the caller's style unchanged.
    const { tintColor, ...style } = { ...iconStyle };
    // A shortcut without an icon gets the bundled picture, which takes the tint like a PNG.
    return {
      style: !icon || isTintable(icon) ? { ...style, tintColor } : style,
      source: icon ? resolveIconSource(icon) : missingIcon,
    };
  }

  resolveTextProps(): { style: Style; numberOfLines: number; styleName: string } {
    return { style: this.props.style.text, numberOfLines: 1, styleName: 'center regular' };
  }

  shouldShowBadge(): boolean {
    return Boolean(this.props.navigationItemConfig?.hasBadge);
  }

  renderBadge(): ReactNode {
    return <View testID="notificationBadge" style={this.props.style.notificationBadge} />;
  }

  renderIcon(): ReactNode {
    if (this.props.showIcon === false) return null;
    const { style, source } = this.resolveIconProps();
    // The margin goes from the image to the view around it, so that the badge moves along with the
    // icon.
    const { marginTop = 0, ...iconStyle } = style;
    return (
      <View style={{ marginTop, position: 'relative' }} styleName="center">
        <Image source={source} style={iconStyle} />
        {this.shouldShowBadge() && this.renderBadge()}
      </View>
    );
  }

  renderTitle(): ReactNode {
    return this.getTitle();
  }

  renderText(): ReactNode {
    const { showText, showIcon, shortcut } = this.props;
    if (showText === false) return null;
    // The badge belongs to the icon and moves to the text only when the icon is hidden, so it is
    // never drawn twice. With both hidden there is none.
    return (
      <View testID={shortcut.id} style={WITHIN_ITEM}>
        <Text {...this.resolveTextProps()}>{this.renderTitle()}</Text>
        {showIcon === false && this.shouldShowBadge() && this.renderBadge()}
      </View>
    );
  }
}
