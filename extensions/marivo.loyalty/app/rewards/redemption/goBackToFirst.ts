import { goBack, goBackTo } from '~/extensions/trellik.navigation/app/services/navigation';

interface Navigation {
  getState(): { routes: { name: string }[] };
}

/** Goes back to the first of the screens that lies below in the stack, else one screen. */
export function goBackToFirst(navigation: Navigation, screens: string[]) {
  const target = screens.find((screen) => isOpenBelow(navigation, screen));
  if (target) goBackTo(navigation, target);
  else goBack();
}

export const isOpenBelow = (navigation: Navigation, screen: string) =>
  navigation.getState().routes.some(({ name }) => name === screen);
