import { shallowEqual, useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/components/loginRequired';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { connectStyle, EmptyStateView, Screen, Spinner, type Style } from '~/platform/kit';
import { isBusy } from '~/platform/resource-store';
import { ext } from '../../const';
import { getActivatedPromoBounties } from '../../state/selectors';
import { useReward } from '../useReward';
import { getDetailsSettings } from './detailsSettings';
import { RewardDetails } from './RewardDetails';

function BountyDetailsScreenView({ navigation, route, style }: ScreenProps & { style: Style }) {
  const settings = useSelector(getDetailsSettings, shallowEqual);
  const { bountyId } = { ...getRouteParams({ route }), ...settings };
  const { reward, isLoaded, hasFailed, reload } = useReward(bountyId);
  const activatedCodes = useSelector(getActivatedPromoBounties);
  const isLoading = !isLoaded || isBusy(activatedCodes);
  if (reward?.name) {
    return <RewardDetails {...{ reward, isLoading, settings, navigation, style }} />;
  }
  if (hasFailed) {
    return (
      <Screen>
        <LoadFailedView onRetry={reload} />
      </Screen>
    );
  }
  return (
    <Screen>
      {isLoading ? (
        <Spinner styleName="xl-gutter-top" />
      ) : (
        <EmptyStateView
          icon="error"
          message={I18n.t(ext('bountyDetailsScreen.rewardNotAvailable'))}
        />
      )}
    </Screen>
  );
}

/** One reward, named by its id. */
export const BountyDetailsScreen = loginRequired(
  connectStyle(ext('BountyDetailsScreen'))(BountyDetailsScreenView),
);
