/*
 * Shows one poll and opens the vote on it. Route and configuration are merged into one input,
 * whose id keys PollDetails. The poll is the one handed over or the one with that id in the list,
 * and after a reload the list alone decides. PollView draws it, and each start passes canVote
 * before the question screen opens.
 */
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { selectScreenConfig } from '~/extensions/marivo.auth/app/state/selectors';
import { isCollectionValid } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Alert, EmptyStateView, Screen, useOnOpen } from '~/platform/kit';
import { isInitialized, isValid, shouldRefresh } from '~/platform/resource-store';
import { PollView } from '../components/PollView';
import { ext } from '../const';
import { getRequestedId, type RequestedPoll } from '../services/getRequestedId';
import { useHasReloaded, useLoad } from '../services/useLoad';
import { describeVotingWindow, isVotingOpen } from '../services/votingWindow';
import { fetchPolls } from '../state/actions';
import { getPolls } from '../state/selectors';
import type { Poll } from '../state/types';

const text = textsOf(ext('pollDetailScreen'));

interface Props {
  /** What the screen was opened with. */
  given?: Poll;
  id: string;
}

/** Tells the member why a vote is not possible now. */
function canVote(poll: Poll) {
  // The dates come first: a poll that is both outside its window and already answered gets the
  // alert about the dates.
  if (!isVotingOpen(poll)) {
    Alert.alert(text('validDatesAlertTitle'), describeVotingWindow(poll, 'AlertText'));
    return false;
  }
  if (poll.throttled) {
    Alert.alert(text('alreadyParticipatedAlertTitle'), text('alreadyParticipatedAlertText'));
    return false;
  }
  return true;
}

/** A single question that a code answers: the scanner is all that the member needs. */
function isAnsweredByScan({ definition }: Poll) {
  const questions = definition?.questions ?? [];
  // The first question is read only when there is exactly one. A missing flag counts as no, and so
  // does a poll without a definition.
  return questions.length === 1 && questions[0].enable_qr_code_scan === true;
}

function PollDetails({ given, id }: Props) {
  const polls = useSelector(getPolls);
  // The last argument is false only when a poll was handed over and the list has not been
  // initialized: that poll is enough to draw the page.
  const list = useLoad(getPolls, fetchPolls, !given || isInitialized(polls));
  // Whoever asks for a poll knows of one, so an empty list is not the last word.
  useOnOpen(() => {
    if (!given && polls.length === 0 && isValid(polls) && !shouldRefresh(polls)) list.reload();
  });
  const hasReloaded = useHasReloaded(polls);
  const listed = polls.find((item) => item.id === id);
  // Before a reload the given poll wins over the listed one. Afterwards a given poll that the list
  // no longer holds becomes undefined and ends in the empty state below, not in an outdated page.
  const poll = hasReloaded ? listed : (given ?? listed);

  // A poll that is not found counts as loading until the list is initialized, or the message for a
  // missing poll would appear before the list had a chance to arrive.
  if (list.isLoading || (!poll && !isInitialized(polls))) return <LoadingScreen />;
  const isEmpty = !isCollectionValid(polls) && !given;
  if (list.errorMessage || isEmpty || (hasReloaded && !poll)) {
    // A valid list without this poll gives noPollFound, any other state the general text. An error
    // message from the load outranks both.
    const reason = isCollectionValid(polls) ? 'noPollFound' : 'defaultPlaceholderMessage';
    return (
      <Screen>
        <EmptyStateView
          icon="refresh"
          message={list.errorMessage || text(reason)}
          retryButtonTitle={text('placeholderRetryButtonTitle')}
          onRetry={list.reload}
        />
      </Screen>
    );
  }
  // Left for an id that a valid list does not hold while no reload has been seen. It also
  // guarantees a poll to everything below.
  if (!poll) {
    return (
      <Screen>
        <EmptyStateView icon="error" message={text('noRequestedContent')} />
      </Screen>
    );
  }

  // Until the list has reloaded, even a poll that one code can answer gets no scan button on this
  // page, and the question screen offers the scan instead. Exactly one of the two screens offers
  // it, since showQrCode is the opposite of this value.
  const startsWithScan = hasReloaded && isAnsweredByScan(poll);
  // The vote is checked at the press, so a voting window that has closed while the page was open
  // is noticed. The list's reload goes along as fetchPoll, for the question screen to call after
  // the vote.
  const start = (trigger?: 'qr-code') => {
    if (!canVote(poll)) return;
    navigateTo(ext('PollQuestionScreen'), {
      fetchPoll: list.reload,
      poll,
      showQrCode: !startsWithScan,
      trigger,
    });
  };
  return (
    <Screen>
      <PollView
        poll={poll}
        onStart={() => start()}
        onScan={startsWithScan ? () => start('qr-code') : undefined}
        onShowResults={() => navigateTo(ext('PollResultScreen'), { poll, results: [] })}
      />
    </Screen>
  );
}

function PollDetailScreenView(props: ScreenProps) {
  // The backend's own wishes win over what opened the screen.
  const configured = useSelector((state) => selectScreenConfig(state, 'pollDetailScreen'))?.props;
  const input = { ...getRouteParams<RequestedPoll>(props), ...configured };
  const id = getRequestedId(input);
  // The key mounts the details anew for another id, so the loading state of one poll does not
  // carry over to the next.
  return <PollDetails key={id} id={id} given={input.poll} />;
}

/** One poll: what it is about, and the way to the vote and the results. */
export const PollDetailScreen = loginRequired(PollDetailScreenView);
