/*
 * Turns the backend's navigation settings into draw functions for the left and the right end of
 * the header. Each call reads the settings afresh from the store of the kept app, so a function
 * drawn earlier keeps the item it was made with.
 */
import type { ComponentType, ReactElement } from 'react';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { GenericNavigationBarItem } from '../components/GenericNavigationBarItem';
import { getApp } from './getApp';
import { getExtension } from './getExtension';

type DrawItem = (buttonProps?: object) => ReactElement;

/** Extensions with an item of their own. */
const OWN_ITEMS: Record<string, string> = {
  'marivo.locations': 'MapNavigationBarItem',
  'marivo.loyalty': 'AccountNavigationBarItem',
};

function getNavBarItemComponent(side: 'left' | 'right'): DrawItem | undefined {
  const settings = getPelnaSettings(getApp()?.getStore()?.getState() ?? {}, 'navigation');
  const item = settings?.[`navigation_bar_${side}_component`];
  if (!item || Object.keys(item).length === 0) return undefined;

  const { extension = '', props } = item;
  // Without an entry in OWN_ITEMS, or without the extension itself, this is undefined and the
  // generic item is drawn from the same props.
  const OwnItem = getExtension(extension)?.[OWN_ITEMS[extension]] as ComponentType | undefined;
  return (buttonProps) =>
    OwnItem ? (
      <OwnItem {...props} {...buttonProps} />
    ) : (
      <GenericNavigationBarItem styleName="tight" {...props} {...buttonProps} />
    );
}

/** Items that the backend's settings put into the header of every screen. */
export function globalNavigationBarItems(): { headerLeft?: DrawItem; headerRight?: DrawItem } {
  const headerLeft = getNavBarItemComponent('left');
  const headerRight = getNavBarItemComponent('right');
  // Spreading undefined adds nothing, so a side without an item has no key at all.
  return { ...(headerLeft && { headerLeft }), ...(headerRight && { headerRight }) };
}
