import { goBack, goBackTo } from '~/extensions/trellik.navigation/app/services/navigation';

interface Navigation {
  isFocused(): boolean;
  getState(): { routes: { name: string }[] };
}

/**
 * Leaves a screen for the first of the others that lies below it in the stack, else for the one
 * before. Nothing happens when the member has left it already.
 */
export function goBackToFirst(navigation: Navigation, screens: string[] = []) {
  if (!navigation.isFocused()) return;
  const target = screens.find((screen) => isOpenBelow(navigation, screen));
  if (target) goBackTo(navigation, target);
  else goBack();
}

export const isOpenBelow = (navigation: Navigation, screen: string) =>
  navigation.getState().routes.some(({ name }) => name === screen);
