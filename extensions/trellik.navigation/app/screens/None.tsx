import { useOnOpen } from '~/platform/kit';
import { NO_SCREENS } from '../const';
import { getRouteParams } from '../services/navigation';
import { getNavigatorName } from '../services/normalizeShortcuts';
import type { ScreenProps } from '../types';

/** Gives its place to one child of its shortcut at once. */
export function None(props: ScreenProps) {
  useOnOpen(() => {
    const { shortcut, screenSettings, startingScreen } = getRouteParams(props);
    // Hidden ones have no screens.
    const { routeNames } = props.navigation.getState()!;
    const children = (shortcut?.children ?? []).filter((child) =>
      routeNames.includes(getNavigatorName(child)),
    );
    const startingId = startingScreen ?? screenSettings?.startingScreen;
    const child = children.find(({ id }) => id === startingId) ?? children[0];
    // A press on its tab opens this screen again, above the child that is still there.
    if (child?.navigationCanonicalName) {
      const screen = child.screens?.[0]?.canonicalName;
      props.navigation.popTo(getNavigatorName(child), { screen, pop: true });
    } else props.navigation.replace(NO_SCREENS);
  });
  return null;
}
