/*
 * Draws the sweepstakes found in the reward list, loading them through the action it is given. The
 * state of the records picks one of three views: a spinner while they are loading or not yet
 * valid, the caller's empty view, or the list itself. A failed load also ends in the list, whose
 * empty view then offers a retry. The hooks all stand before the early returns, which keeps their
 * order the same in each view.
 */
import { type ComponentType, type ReactElement, useCallback, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import type { AppAction } from '~/extensions/trellik.state/app/AppDispatch';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { connectStyle, PlainList, Spinner, type Style, View } from '~/platform/kit';
import { isBusy, isError, isValid } from '~/platform/resource-store';
import { ext } from '../../const';
import { ListFailure } from '../../shared/ListFailure';
import type { Bounty } from '../../state/types';
import { ListBountiesView } from './ListBountiesView';

interface Props {
  /**
   * Must load the records that getContests reads, as the spinner, the failure and the rows are all
   * taken from those.
   */
  fetchContests: () => AppAction;
  /** Gives the reward list, which holds the sweepstakes. */
  getContests: (state: any) => any;
  newBountyLayout?: string;
  renderListHeaderComponent?: ReactElement | ComponentType;
  renderNoContestsComponent?: () => ReactElement | null;
  /** Without it the list stands in the scroll view around it. */
  scrollEnabled?: boolean;
  style: Style;
}

/** Sweepstakes of this kind are shown elsewhere. */
const HIDDEN_TYPE = 8;

function ContestListView({
  fetchContests,
  getContests,
  newBountyLayout = 'yes',
  renderListHeaderComponent,
  renderNoContestsComponent,
  scrollEnabled = false,
  style,
}: Props) {
  const dispatch = useAppDispatch();
  const records = useSelector(getContests);
  // A record without a contest list gives no rows. Of two sweepstakes with the types 8 and 3, only
  // the second is kept, so a list of nothing but hidden ones counts as empty.
  const sweepstakes = useMemo<Bounty[]>(
    () => (records?.contest ?? []).filter((bounty: Bounty) => bounty.reward_type !== HIDDEN_TYPE),
    [records],
  );
  const load = () => afterInteractions(() => dispatch(fetchContests()));

  useLoadWhenDue(getContests, fetchContests);

  const renderItem = useCallback(
    ({ item }: { item: Bounty }) => (
      <ListBountiesView bounty={item} newBountyLayout={newBountyLayout} />
    ),
    [newBountyLayout],
  );
  const drawSeparator = useCallback(
    () => <View style={style.dividerStyle} />,
    [style.dividerStyle],
  );

  // A retry makes the records busy, which ends the failed state and brings the spinner back.
  const hasFailed = isError(records) && !isBusy(records);
  // A failure is let through first, because records that are not valid would otherwise keep the
  // spinner turning and hide the retry.
  if (!hasFailed && (isBusy(records) || !isValid(records))) {
    return <Spinner size="large" styleName="md-gutter-vertical" />;
  }
  // The caller's header is not drawn in this case, as the empty view replaces the whole list.
  if (sweepstakes.length === 0 && !hasFailed) return renderNoContestsComponent?.() ?? null;
  // With no rows, this point is reached only after a failure, so the empty view can be the retry.
  // Rows still held after a failure stay visible. refreshing can be fixed to false since a busy
  // state swaps the list for the spinner.
  return (
    <PlainList
      data={sweepstakes}
      keyExtractor={({ id }: Bounty) => String(id)}
      renderItem={renderItem}
      ItemSeparatorComponent={drawSeparator}
      ListHeaderComponent={renderListHeaderComponent}
      ListEmptyComponent={<ListFailure onRetry={load} />}
      refreshing={false}
      onRefresh={load}
      scrollEnabled={scrollEnabled}
    />
  );
}

/** The sweepstakes. */
export const ContestList = connectStyle(ext('ContestList'))(ContestListView);
