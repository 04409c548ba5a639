import { leaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { goBack, goBackTo } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';

type Navigation = ScreenProps['navigation'];

/**
 * Leaves a screen for the first of the others that lies below it in the stack, else for the one
 * before.
 */
export function goBackToFirst(navigation: Navigation, screens: string[]) {
  const target = screens.find((screen) => isOpenBelow(navigation, screen));
  leaveScreen(navigation, () => (target ? goBackTo(navigation, target) : goBack()));
}

export const isOpenBelow = (navigation: Navigation, screen: string) =>
  navigation.getState().routes.some(({ name }) => name === screen);
