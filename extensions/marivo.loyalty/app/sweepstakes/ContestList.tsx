/*
 * Draws the sweepstakes out of a reward list that the caller selects and loads. The selected
 * records are narrowed to the contest list, then to the kinds shown here, and the loading state is
 * judged from both the records and the narrowed list. That state leads to a spinner, the caller's
 * empty view or the list. Pulling to refresh and retrying after a failure use the same action as
 * the first load.
 */
import { type ComponentType, type ReactElement, useCallback, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { useRefresh } from '~/extensions/marivo.pelnova/app/services/requests/useRefresh';
import type { AppAction } from '~/extensions/trellik.state/app/AppDispatch';
import { connectStyle, PlainList, Spinner, type Style } from '~/platform/kit';
import { getListState } from '~/platform/resource-store';
import { ext } from '../const';
import { ListBountiesView } from '../rewards/lists/ListBountiesView';
import { ListFailure } from '../shared/ListFailure';
import { Unchanged } from '../shared/Unchanged';
import { useSeparator } from '../shared/useSeparator';
import type { Bounty, BountyList } from '../state/types';

interface Props {
  fetchContests: () => AppAction;
  /** Gives the reward list, which holds the sweepstakes. */
  getContests: (state: unknown) => BountyList | Bounty[];
  newBountyLayout?: string;
  renderListHeaderComponent?: ReactElement | ComponentType;
  renderNoContestsComponent?: () => ReactElement | null;
  /** Without it the list stands in the scroll view around it. */
  scrollEnabled?: boolean;
  style: Style;
}

/** Sweepstakes of this kind are shown elsewhere. */
const HIDDEN_TYPE = 8;

const getKey = ({ id }: Bounty) => String(id);

function ContestListView({
  fetchContests,
  getContests,
  newBountyLayout = 'yes',
  renderListHeaderComponent,
  renderNoContestsComponent,
  scrollEnabled = false,
  style,
}: Props) {
  const records = useSelector(getContests);
  // A bare array has no contest key, so it yields no sweepstakes here.
  const all = 'contest' in records ? records.contest : undefined;
  // The filtered array stays the same object until the contest list changes, so redraws don't hand
  // the list new data.
  const sweepstakes = useMemo(
    () => (all ?? []).filter(({ reward_type }) => reward_type !== HIDDEN_TYPE),
    [all],
  );
  const refresh = useRefresh(fetchContests);
  // Takes the same selector as above, so the check for loading looks at the very records that are
  // drawn.
  useLoadWhenDue(getContests, fetchContests);

  const renderItem = useCallback(
    ({ item }: { item: Bounty }) => (
      <ListBountiesView bounty={item} newBountyLayout={newBountyLayout} />
    ),
    [newBountyLayout],
  );
  const drawSeparator = useSeparator(style.dividerStyle);

  const state = getListState(records, sweepstakes);
  if (state === 'loading') return <Spinner size="large" styleName="md-gutter-vertical" />;
  // Called as a plain function and not mounted as a component, so it must not use hooks: they
  // would run inside this view, and only on some renders.
  if (state === 'empty') return renderNoContestsComponent?.() ?? null;
  // Any other state ends up here. If there are no rows even so, the list shows the failure view
  // with its retry. scrollEnabled comes after the refresh props and therefore can't be overridden
  // by them.
  return (
    <Unchanged>
      <PlainList
        data={sweepstakes}
        keyExtractor={getKey}
        renderItem={renderItem}
        ItemSeparatorComponent={drawSeparator}
        ListHeaderComponent={renderListHeaderComponent}
        ListEmptyComponent={<ListFailure onRetry={refresh.onRefresh} />}
        {...refresh}
        scrollEnabled={scrollEnabled}
      />
    </Unchanged>
  );
}

/** The sweepstakes. */
export const ContestList = connectStyle(ext('ContestList'))(ContestListView);
