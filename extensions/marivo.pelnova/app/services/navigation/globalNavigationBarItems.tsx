import { type ComponentType, type ReactElement, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { getStore } from '~/extensions/trellik.state/app/store';
import { GenericNavigationBarItem } from '../../components/GenericNavigationBarItem';

type Side = 'left' | 'right';
type DrawItem = (buttonProps?: object) => ReactElement;

/** Extensions with an item of their own. */
const OWN_ITEMS: Record<string, string> = {
  'marivo.locations': 'MapNavigationBarItem',
  'marivo.loyalty': 'AccountNavigationBarItem',
};

const getSetting = (state: unknown, side: Side) =>
  getPelnaSettings(state, 'navigation')?.[`navigation_bar_${side}_component`];

function getNavBarItemComponent(side: Side): DrawItem | undefined {
  const item = getSetting(getStore()?.getState() ?? {}, side);
  if (!item || Object.keys(item).length === 0) return undefined;

  const { extension = '', props } = item;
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
  return { ...(headerLeft && { headerLeft }), ...(headerRight && { headerRight }) };
}

/** The same for a component that outlasts the settings: they may come after it. */
export function useGlobalNavigationBarItems() {
  const left = useSelector((state: unknown) => getSetting(state, 'left'));
  const right = useSelector((state: unknown) => getSetting(state, 'right'));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the items are made of both settings
  return useMemo(globalNavigationBarItems, [left, right]);
}
