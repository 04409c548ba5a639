import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Screen } from '~/platform/kit';
import type { Bounty } from '../../state/types';
import { ListBountiesView } from './ListBountiesView';

/** The row of one reward as a screen of its own, for menus that name it. */
export const RewardRowScreen = needsRecord('bounty', ({ route }: ScreenProps) => (
  <Screen>
    <ListBountiesView bounty={getRouteParams<{ bounty: Bounty }>({ route }).bounty} />
  </Screen>
));
