/*
 * Shows a single reward, or what stands in for it: a retry view after a failure, a notice when
 * loading ended without a reward, and a spinner until then. `useReward` supplies these states for
 * the id found in settings or route, and `RewardDetails` draws the reward itself.
 */
import { shallowEqual, useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { connectStyle, EmptyStateView, Screen, Spinner, type Style } from '~/platform/kit';
import { ext } from '../../const';
import { useReward } from '../useReward';
import { getDetailsSettings } from './detailsSettings';
import { RewardDetails } from './RewardDetails';

function BountyDetailsScreenView({ navigation, route, style }: ScreenProps & { style: Style }) {
  // Compared field by field, so a new object with equal values causes no new render.
  const settings = useSelector(getDetailsSettings, shallowEqual);
  // The settings are spread last and win: "7" in the route and "9" in the settings open reward
  // "9".
  const { bountyId } = { ...getRouteParams<{ bountyId?: string }>({ route }), ...settings };
  const { reward, isLoaded, hasFailed, reload } = useReward(bountyId);
  // Checked first, so a reward at hand stays on screen even if `hasFailed` is set.
  if (reward) return <RewardDetails {...{ reward, settings, navigation, style }} />;
  if (hasFailed) {
    return (
      <Screen>
        <LoadFailedView onRetry={reload} />
      </Screen>
    );
  }
  return (
    <Screen>
      {isLoaded ? (
        <EmptyStateView
          icon="error"
          message={I18n.t(ext('bountyDetailsScreen.rewardNotAvailable'))}
        />
      ) : (
        <Spinner styleName="xl-gutter-top" />
      )}
    </Screen>
  );
}

/** One reward, named by its id. */
export const BountyDetailsScreen = loginRequired(
  connectStyle(ext('BountyDetailsScreen'))(BountyDetailsScreenView),
);
