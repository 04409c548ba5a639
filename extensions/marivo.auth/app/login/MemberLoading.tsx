import { useSelector } from 'react-redux';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Spinner, View } from '~/platform/kit';
import { isBusy, isError } from '~/platform/resource-store';
import { ext } from '../const';
import { loadWhatIsMissing } from '../start/repeatFailedLoads';
import { isAuthenticated } from '../state/selectors';

/** Stands in for the login while it works, and when a logged-in member's record could not be loaded. */
export function MemberLoading() {
  const dispatch = useAppDispatch();
  const hasFailed = useSelector((state: any) => {
    const { user } = state[ext()].auth;
    return isAuthenticated(state) && isError(user) && !isBusy(user);
  });
  if (hasFailed) return <LoadFailedView onRetry={() => dispatch(loadWhatIsMissing)} />;
  return (
    <View styleName="flexible center">
      <Spinner />
    </View>
  );
}
