import { useSelector } from 'react-redux';
import { getShortcut } from '~/extensions/trellik.application/app/state/selectors';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { openStack } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { getCurrentRoute } from '~/extensions/trellik.navigation/app/services/navigation';
import { getShortcutParams } from '~/extensions/trellik.navigation/app/services/shortcuts';
import type { AnyComponent } from '~/platform/app-builder';
import { connectStyle, type Style } from '~/platform/kit';
import { ext } from '../const';
import { IconNode } from './IconNode';
import { TextNode } from './TextNode';

export interface NavigationBarAction {
  /** "navigate" opens a screen; settings can hold this form only. */
  type?: string;
  screen?: string;
  props?: Record<string, unknown>;
  /** The shortcut that the screen receives. */
  shortcutId?: string;
  handler?: () => void;
}

interface Props {
  nodeName?: string;
  action?: NavigationBarAction;
  /** Everything else is the node's. */
  [nodeProp: string]: unknown;
}

/** What an item may consist of; other extensions add theirs when they load. */
export const navigationItemsMapping: Record<string, AnyComponent> = {
  IconNode,
  TextNode,
};

function runAction({ type, screen, props, handler }: NavigationBarAction, shortcut?: Shortcut) {
  if (type !== 'navigate') {
    handler?.();
    return;
  }
  // Else a second tap would pile the same screen on top of itself.
  if (!screen || getCurrentRoute()?.params?.alreadyOpen === true) return;
  const own = shortcut && getShortcutParams(shortcut, screen);
  const params = { ...props, alreadyOpen: true, ...own };
  openStack(NAV_APP_SCREENS_STACK, params, screen);
}

function GenericNavigationBarItemView({
  nodeName = '',
  action = {},
  ...nodeProps
}: Props & { style: Style }) {
  const shortcut = useSelector((state) => getShortcut(state, action.shortcutId ?? ''));
  const Node = Object.hasOwn(navigationItemsMapping, nodeName)
    ? navigationItemsMapping[nodeName]
    : undefined;
  return Node ? <Node {...nodeProps} onPress={() => runAction(action, shortcut)} /> : null;
}

/** An item of the navigation bar, as the backend's settings or a screen describe it. */
export const GenericNavigationBarItem = connectStyle(ext('GenericNavigationBarItem'))(
  GenericNavigationBarItemView,
);
