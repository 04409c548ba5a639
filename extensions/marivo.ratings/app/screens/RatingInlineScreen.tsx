/*
 * Shows the rating view as a screen of its own. The route parameters are spread last, so one named
 * closeModal or screenLayout replaces the value set here; otherwise closing leaves the screen
 * through its navigation.
 */
import { leaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { connectStyle, Screen, type Style } from '~/platform/kit';
import { RatingInlineView, type RatingProps } from '../components/RatingInlineView';
import { ext } from '../const';

const RatingInlineScreenView = (props: ScreenProps & { style: Style }) => (
  <Screen>
    <RatingInlineView
      screenLayout
      closeModal={() => leaveScreen(props.navigation)}
      {...getRouteParams<Partial<RatingProps>>(props)}
    />
  </Screen>
);

export const RatingInlineScreen = connectStyle(ext('RatingInlineScreen'))(RatingInlineScreenView);
