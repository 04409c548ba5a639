import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Screen } from '~/platform/kit';
import { retryRefreshUser } from '../start/refreshUser';

/** Stands in for a screen that is about the member, whose record is not there. */
export function MissingMember({ hasFailed }: { hasFailed: boolean }) {
  const dispatch = useAppDispatch();
  if (!hasFailed) return <LoadingScreen />;
  return (
    <Screen>
      <LoadFailedView onRetry={() => dispatch(retryRefreshUser)} />
    </Screen>
  );
}
