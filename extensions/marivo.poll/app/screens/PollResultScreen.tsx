/*
 * Lists a poll's results, taken from the answer to a vote or from the store. Rows from a vote
 * arrive through the route and stay until a reload has been seen; without them the screen loads
 * the results itself. While the vote's rows show, the member's own is highlighted, and
 * useOpeningRow scrolls to it with the heights that each ResultRow reports.
 */
import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { isCollectionValid } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { BackButtonHandler } from '~/extensions/trellik.navigation/app/components/BackButtonHandler';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { EmptyStateView, PlainList, Screen, Text, Title, View } from '~/platform/kit';
import { isBusy } from '~/platform/resource-store';
import { ResultRow } from '../components/ResultRow';
import { ext } from '../const';
import { useHasReloaded, useLoad } from '../services/useLoad';
import { fetchPollResult } from '../state/actions';
import { getPollResult } from '../state/selectors';
import type { Poll, PollAnswers, PollResultRow } from '../state/types';

interface Params {
  poll: Poll;
  /** What the vote was answered with; empty: the screen loads the results. */
  results?: PollResultRow[];
  submittedAnswer?: PollAnswers;
  /** Leads back to the poll after a vote. */
  navigateToStart?: () => void;
}

/**
 * One shared array keeps missing results identical from render to render.
 */
const NO_ROWS: PollResultRow[] = [];
/**
 * Sets the header's height and also starts the sum in useOpeningRow, so a change here keeps the
 * scroll position right.
 */
const HEADER_HEIGHT = 64;

const text = textsOf(ext('pollResultScreen'));

/** The place of the member's answer to the first question, -1 when no row has it. */
function findOwnAnswer(rows: PollResultRow[], submittedAnswer: PollAnswers = {}) {
  // Only the first key of the first question counts: { q1: { b: ... } } gives "b", and in rows a,
  // b, c that is index 1. Without an answer the key falls back to an empty string.
  const [key = ''] = Object.keys(Object.values(submittedAnswer)[0] ?? {});
  return rows.findIndex(({ answer_key }) => answer_key === key);
}

/**
 * Scrolls once to the row of that index, when it and all above it have told their heights. A list
 * that is told to begin there never draws the rows above when all of them fit.
 */
function useOpeningRow(index: number) {
  const list = useRef<FlatList<PollResultRow>>(null);
  // Kept in refs, since noting a height must not draw the list again.
  const heights = useRef(new Map<number, number>());
  const hasScrolled = useRef(false);

  function measureRow(row: number, height: number) {
    // Noted before the checks below: rows can report in any order, and a height that comes early
    // is needed once the last one arrives.
    heights.current.set(row, height);
    if (hasScrolled.current || index < 0) return;
    // For index 2 and rows above of 50 and 60 the offset is 64 + 50 + 60 = 174, the top edge of
    // that row. The row itself must have reported too but adds nothing. A gap ends the attempt,
    // and the next height tries again.
    let offset = HEADER_HEIGHT;
    for (let above = 0; above <= index; above += 1) {
      const known = heights.current.get(above);
      if (known === undefined) return;
      if (above < index) offset += known;
    }
    // From here on, later layouts, such as after a rotation, no longer move the list under the
    // member.
    hasScrolled.current = true;
    list.current?.scrollToOffset({ offset, animated: false });
  }
  return { list, measureRow };
}

function PollResultScreenView(props: ScreenProps) {
  const { navigation } = props;
  const {
    poll,
    results = NO_ROWS,
    submittedAnswer,
    navigateToStart,
  } = getRouteParams<Params>(props);
  const selectStored = (state: unknown) => getPollResult(state, poll.id);
  const stored = useSelector(selectStored);
  const isFromVote = results.length > 0;
  const hasReloaded = useHasReloaded(stored);
  // Once a reload has been seen, the stored rows replace those of the vote, and loading is
  // switched on through the last argument of useLoad.
  const showsVote = isFromVote && !hasReloaded;
  // Only the answer to the vote tells which row is the member's own.
  const { isLoading, errorMessage, reload } = useLoad(
    selectStored,
    () => fetchPollResult(poll.id),
    !showsVote,
  );

  const rows = showsVote ? results : (stored?.results ?? NO_ROWS);
  // -1 turns off both the highlight and the scrolling.
  const highlighted = showsVote ? findOwnAnswer(results, submittedAnswer) : -1;
  // A poll without a definition shows vote counts but no bars.
  const { show_results_with_progress_bar = false, show_results_with_vote_count = true } =
    poll.definition ?? {};

  const { list, measureRow } = useOpeningRow(highlighted);

  // After a vote the answered questions lie below this screen. Without the header's left item the
  // way out is the button or the back button, and both lead to the poll.
  useEffect(() => {
    if (navigateToStart) navigation.setOptions({ headerLeft: () => null });
  }, [navigation, navigateToStart]);

  // After a vote, neither loading nor a failed load takes the whole screen. These two states are
  // for a screen that was opened without results.
  if (!isFromVote && isLoading) return <LoadingScreen />;
  if (!isFromVote && (errorMessage || !isCollectionValid(stored))) {
    return (
      <Screen>
        <EmptyStateView
          icon="refresh"
          message={errorMessage || text('defaultPlaceholderMessage')}
          retryButtonTitle={text('placeholderRetryButtonTitle')}
          onRetry={reload}
        />
      </Screen>
    );
  }
  // The bars are relative to the first row: with 40 votes there and 10 in the next they fill to 1
  // and 0.25, so the first row has to hold the most votes. The first batch reaches down to the
  // highlighted row, 15 rows for index 14, because a row that is not drawn reports no height and
  // the scroll would wait for it.
  return (
    <Screen>
      <PlainList
        ref={list}
        data={rows}
        renderItem={({ item, index }) => (
          <ResultRow
            row={item}
            position={index + 1}
            isHighlighted={index === highlighted}
            showsVotes={show_results_with_vote_count}
            maxVotes={show_results_with_progress_bar ? (rows[0].votes ?? 0) : undefined}
            onMeasured={(height) => measureRow(index, height)}
          />
        )}
        keyExtractor={({ answer_key }) => answer_key}
        extraData={highlighted}
        initialNumToRender={Math.max(10, highlighted + 1)}
        ListHeaderComponent={
          <View styleName="center" style={{ height: HEADER_HEIGHT }}>
            <Title>{text('resultsTitle')}</Title>
          </View>
        }
        ListEmptyComponent={<Text styleName="h-center md-gutter">{text('noVotesText')}</Text>}
        onRefresh={reload}
        refreshing={isBusy(stored)}
      />
      {navigateToStart ? (
        <View styleName="md-gutter-vertical">
          <BackButtonHandler onPress={navigateToStart} />
          <PelnaButton onPress={navigateToStart}>
            <Text>Weiter</Text>
          </PelnaButton>
        </View>
      ) : null}
    </Screen>
  );
}

/** How the votes of a poll stand. */
export const PollResultScreen = loginRequired(needsRecord('poll', PollResultScreenView));
