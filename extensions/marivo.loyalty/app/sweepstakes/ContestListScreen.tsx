/*
 * Puts the sweepstake list on a screen of its own, with an explanation from the loyalty settings
 * above it. It loads the complete reward list through fetchBounties, and ContestList picks the
 * sweepstakes out of it. Unlike the list's default, scrolling is switched on, as no scroll view
 * surrounds it here.
 */
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { EmptyStateView, Screen } from '~/platform/kit';
import { ext } from '../const';
import { ListExplanation } from '../rewards/lists/ListExplanation';
import { useReloadAfterLogin } from '../rewards/lists/useReloadAfterLogin';
import { fetchBounties } from '../state/actions';
import { getBounties } from '../state/selectors';
import { ContestList } from './ContestList';

const text = textsOf(ext('contestListScreen'));

/**
 * ContestList calls this as a function during its own render, so it has to stay free of hooks.
 */
const NoSweepstakes = () => <EmptyStateView icon="error" message={text('noContestsMessage')} />;

/** All sweepstakes. */
export function ContestListScreen() {
  useReloadAfterLogin();
  const explanation = useSelector(
    (state) => getPelnaSettings(state, 'loyalty')?.contest_list_screen_explanation,
  );
  return (
    <Screen>
      <ContestList
        fetchContests={fetchBounties}
        getContests={getBounties}
        scrollEnabled
        renderListHeaderComponent={
          <ListExplanation caption={text('contestCaption')} explanation={explanation} />
        }
        renderNoContestsComponent={NoSweepstakes}
      />
    </Screen>
  );
}
