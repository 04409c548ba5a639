import { Screen, Spinner } from '~/platform/kit';

/** Stands there while a screen has nothing to show yet. */
export const LoadingScreen = () => (
  <Screen>
    <Spinner styleName="xl-gutter-top" />
  </Screen>
);
