import { useSelector } from 'react-redux';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Spinner, View } from '~/platform/kit';
import { loadWhatIsMissing } from '../start/repeatFailedLoads';
import { getMissingUser } from '../state/selectors';

/** Stands in for a screen while the member's record loads, and when it could not be loaded. */
export function MemberLoading() {
  const dispatch = useAppDispatch();
  const hasFailed = useSelector((state: unknown) => getMissingUser(state) === 'failed');
  if (hasFailed) return <LoadFailedView onRetry={() => dispatch(loadWhatIsMissing)} />;
  return (
    <View styleName="flexible center">
      <Spinner />
    </View>
  );
}
