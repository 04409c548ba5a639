import { useNavigation } from '@react-navigation/native';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import {
  getShortcutParams,
  getShortcutTitle,
} from '~/extensions/trellik.navigation/app/services/shortcuts';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import {
  connectStyle,
  Divider,
  getTestProps,
  type Style,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';

interface Props {
  shortcut?: Shortcut;
  shouldShowBottomDivider?: boolean;
  testID?: string;
  style: Style;
}

function openChild(navigation: Navigation, child: Shortcut) {
  const screen = child.screens?.[0]?.canonicalName;
  if (!screen) return;
  const params = getShortcutParams(child, screen);
  const routeNames: string[] | undefined = navigation.getState()?.routeNames;
  if (!routeNames) console.debug('could not get stack');
  if (routeNames?.includes(screen)) navigation.push(screen, params);
  else NavigationStacks.openStack(NAV_APP_SCREENS_STACK, params, screen);
}

function SubNavigationView({
  shortcut,
  shouldShowBottomDivider = false,
  testID = 'subNavigation',
  style,
}: Props) {
  const navigation = useNavigation<Navigation>();
  const children = shortcut?.children ?? [];
  if (children.length === 0) return null;

  const divider = <Divider styleName="line" style={style.divider} />;
  return (
    <View testID={testID}>
      {children.map((child, index) => (
        <View key={child.id} testID={child.id}>
          {index > 0 ? divider : null}
          <Touchable
            onPress={() => openChild(navigation, child)}
            style={style.itemContainer}
            {...getTestProps(`subnavigation.item.${child.title}`)}
          >
            <Text style={style.itemText}>{getShortcutTitle(child)}</Text>
            <PelnaIcon defaultIcon="right-arrow" style={style.icon} />
          </Touchable>
        </View>
      ))}
      {shouldShowBottomDivider ? divider : null}
    </View>
  );
}

/** The menu items below the screen's own. */
export const SubNavigation = connectStyle(ext('SubNavigation'))(SubNavigationView);
