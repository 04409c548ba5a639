import { useState } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/components/loginRequired';
import { selectScreenConfig } from '~/extensions/marivo.auth/app/state/selectors';
import { isCollectionValid } from '~/extensions/marivo.pelnova/app/services/responses';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Alert, EmptyStateView, Screen, Spinner } from '~/platform/kit';
import { isBusy, isInitialized, shouldRefresh } from '~/platform/resource-store';
import { PollView } from '../components/PollView';
import { ext } from '../const';
import { useHasReloaded, useLoad } from '../services/useLoad';
import { describeVotingWindow, isVotingOpen } from '../services/votingWindow';
import { fetchPolls } from '../state/actions';
import { getPolls } from '../state/selectors';
import type { Poll } from '../state/types';

const text = (key: string) => I18n.t(ext(`pollDetailScreen.${key}`));

/** What opened the screen, with the backend's own wishes over it. */
function useInput(props: ScreenProps) {
  const configured = useSelector((state) => selectScreenConfig(state, 'pollDetailScreen'))?.props;
  const [input] = useState(() => {
    const { poll, pollId = '', shortcut } = { ...getRouteParams(props), ...configured };
    const id: string = poll?.id ?? (shortcut?.settings?.pollId || pollId);
    return { poll: poll as Poll | undefined, id };
  });
  return input;
}

/** Tells the member why a vote is not possible now. */
function canVote(poll: Poll) {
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
  return questions.length === 1 && questions[0].enable_qr_code_scan === true;
}

function PollDetailScreenView(props: ScreenProps) {
  const input = useInput(props);
  const polls = useSelector(getPolls);
  const isMissing = shouldRefresh(polls) || (polls.length === 0 && !isBusy(polls));
  const list = useLoad(polls, fetchPolls, !input.poll && isMissing);
  const hasReloaded = useHasReloaded(polls);
  const listed = polls.find(({ id }) => id === input.id);
  const poll = hasReloaded ? listed : (input.poll ?? listed);

  if (list.isLoading || (!poll && !isInitialized(polls))) {
    return (
      <Screen>
        <Spinner styleName="xl-gutter-top" />
      </Screen>
    );
  }
  const isEmpty = !isCollectionValid(polls) && !input.poll;
  if (list.errorMessage || isEmpty || (hasReloaded && !poll)) {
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
  if (!poll) {
    return (
      <Screen>
        <EmptyStateView icon="error" message={text('noRequestedContent')} />
      </Screen>
    );
  }

  const startsWithScan = hasReloaded && isAnsweredByScan(poll);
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

/** One poll: what it is about, and the way to the vote and the results. */
export const PollDetailScreen = loginRequired(PollDetailScreenView);
