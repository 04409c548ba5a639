/*
 * Leads the member through a poll's questions and handles what the vote brings back. The view
 * first gets the poll through usePoll and then mounts PollQuestionFlow, where usePollFlow supplies
 * the current question and takes the answers for one QuestionForm at a time. The answer to the
 * vote reaches handleVote, which starts the reloads and then either informs the opener or shows an
 * alert that leads out or to the results.
 */
import { StackActions } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { performReload } from '~/extensions/marivo.loyalty/app/shared/performReload';
import { GenericNavigationBarItem } from '~/extensions/marivo.pelnova/app/components/GenericNavigationBarItem';
import { useOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { BackButtonHandler } from '~/extensions/trellik.navigation/app/components/BackButtonHandler';
import { leaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { Navigation, ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert, Screen, Spinner, useOnOpen } from '~/platform/kit';
import { QuestionForm } from '../components/QuestionForm';
import { ext } from '../const';
import { getRequestedId, type RequestedPoll } from '../services/getRequestedId';
import { pollNow } from '../services/submitPoll';
import { usePollFlow } from '../services/usePollFlow';
import { fetchPoll, fetchPolls } from '../state/actions';
import type { Poll, PollAnswers, PollQuestion, PollResults } from '../state/types';

interface Params {
  fetchPoll?: () => unknown;
  /** Offers to answer by scanning a code. */
  showQrCode?: boolean;
  /** Begins with the scan. */
  trigger?: 'qr-code';
  /**
   * Takes over after the vote: there is neither an alert nor a way to the results then, and this
   * screen does not close itself.
   */
  onPollDone?: (results: PollResults) => void;
}

const text = textsOf(ext('pollQuestionScreen'));

/**
 * Gives the form something to draw when the flow has no current question.
 */
const NO_QUESTION: PollQuestion = { key: '', type: 'selection' };

/** The poll that the screen was opened with, or the one of that id from the backend. */
function usePoll(given: Poll | undefined, pollId: string) {
  const dispatch = useAppDispatch();
  // With neither a poll nor an id there is nothing to load on opening, and the view goes straight
  // to its failure message.
  const isMissing = !given && pollId !== '';
  const [poll, setPoll] = useState(given);
  const [isLoading, setLoading] = useState(isMissing);

  async function load() {
    setLoading(true);
    // A failed request becomes undefined, so the loading state ends either way and the view can
    // offer a retry instead of spinning on.
    setPoll(await dispatch(fetchPoll(pollId)).catch(() => undefined));
    setLoading(false);
  }
  useOnOpen(() => {
    if (isMissing) load();
  });
  return { poll, isLoading, load };
}

const confirmCancelling = (navigation: Navigation) =>
  Alert.alert(text('cancelConfirmationAlertTitle'), text('cancelConfirmationAlertText'), [
    { text: text('cancelConfirmationAlertButtonEnd'), onPress: () => leaveScreen(navigation) },
    { text: text('cancelConfirmationAlertButtonContinue'), style: 'cancel' },
  ]);

/** Back to the poll's own screen, which takes this one's place when a link has opened it alone. */
function leaveToPoll(navigation: Navigation, pollId: string) {
  // The function form of dispatch receives the navigation state, and its key binds the action to
  // this navigator. With merge, a detail screen that is already open keeps its other params and
  // only has its pollId set.
  navigation.dispatch(({ key }: { key: string }) => ({
    ...StackActions.popTo(ext('PollDetailScreen'), { pollId }, { merge: true }),
    target: key,
  }));
}

function PollQuestionFlow({ poll, navigation, route }: ScreenProps & { poll: Poll }) {
  const dispatch = useAppDispatch();
  const {
    fetchPoll: reloadPolls = () => dispatch(fetchPolls()),
    showQrCode,
    trigger,
    onPollDone,
  } = getRouteParams<Params>({ route });

  function handleVote(answer: PollResults, submittedAnswer: PollAnswers) {
    // Neither this reload nor the next is waited for, so the member sees the outcome of the vote
    // at once.
    reloadPolls();
    // A failure here is swallowed: it concerns the reload, not the vote.
    dispatch(performReload()).catch(() => undefined);
    if (typeof onPollDone === 'function') {
      onPollDone(answer);
      return;
    }
    const results = answer.results ?? [];
    // Both the poll's permission and at least one row are needed. The result screen takes an empty
    // list as a request to load, not as the answer to a vote.
    const hasResults = poll.show_results === true && results.length > 0;
    const leave = () => leaveScreen(navigation);
    const showResults = () => {
      // Read at the press of the alert's button, since the member may have moved on after the vote
      // came back.
      const isInFront = navigation.isFocused();
      // Below what the member has opened since, the questions would pass for unanswered.
      if (!isInFront) leave();
      // From the front, the questions stay below the results, and navigateToStart leads past them
      // to the poll. Otherwise this screen has already been left, so no such way is passed and the
      // result screen keeps its usual header.
      navigateTo(ext('PollResultScreen'), {
        navigateToStart: isInFront ? () => leaveToPoll(navigation, poll.id) : undefined,
        poll,
        results,
        submittedAnswer,
      });
    };
    const count = poll.points ?? 0;
    // It cannot be dismissed: the single button is the way on, and without it the member would be
    // back at questions that are already answered.
    Alert.alert(
      text('successAlertTitle', { count }),
      text('successAlertText', { count }),
      [
        hasResults
          ? { text: text('successAlertShowResultsButtonText'), onPress: showResults }
          : { text: text('successAlertDoneButtonText'), onPress: leave },
      ],
      { cancelable: false },
    );
  }

  useOrderList(pollNow(poll.id));
  const flow = usePollFlow(poll, handleVote);
  // The flow's callback travels as a route param, so the scanner needs to know nothing about the
  // poll. It calls it with the choice and closes.
  const scan = () =>
    navigateTo(ext('PollQrCodeScannerScreen'), { onCodeScanned: flow.answerByScan });

  // The scanner opens on top of the questions, which stay mounted below it to receive the answer.
  useOnOpen(() => {
    if (trigger === 'qr-code') scan();
  });

  // Stays the same function while navigation does, so BackButtonHandler is not given a new one at
  // each render.
  const cancel = useCallback(() => confirmCancelling(navigation), [navigation]);

  // The key gives each question a new form, which empties the entry and the search and starts the
  // pause against double presses again. Without showQrCode the form gets no scan, even for a
  // question that allows it.
  return (
    <>
      <BackButtonHandler onPress={cancel} />
      <QuestionForm
        key={flow.index}
        question={flow.question ?? NO_QUESTION}
        index={flow.index}
        count={flow.count}
        isLast={flow.isLast}
        isSending={flow.isSending}
        findMissing={flow.findMissing}
        onDone={flow.answer}
        onScan={showQrCode ? scan : undefined}
      />
    </>
  );
}

function PollQuestionScreenView(props: ScreenProps) {
  const { navigation } = props;
  const params = getRouteParams<RequestedPoll>(props);
  // A numeric id becomes a string, and a missing one becomes the empty string that usePoll takes
  // as no id.
  const { poll, isLoading, load } = usePoll(params.poll, String(params.pollId ?? ''));

  // Leaving through the bar asks for confirmation just as the back button does. It is set here and
  // not in the flow, so it is also there while the poll loads or has failed to load.
  useEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <GenericNavigationBarItem
          nodeName="TextNode"
          text={text('cancelPollQuestionScreen')}
          action={{ handler: () => confirmCancelling(navigation) }}
        />
      ),
    });
  }, [navigation]);

  // Only one of the three shows at a time. The flow is mounted only with a poll, so its hooks can
  // rely on one, and a retry goes back to the spinner first.
  return (
    <Screen>
      {isLoading ? <Spinner styleName="xl-gutter-top" /> : null}
      {!isLoading && !poll ? (
        <LoadFailedView icon="error" message={text('dataNotAvailable')} onRetry={load} />
      ) : null}
      {!isLoading && poll ? <PollQuestionFlow {...props} poll={poll} /> : null}
    </Screen>
  );
}

/** Asks a poll's questions one after the other and sends the vote. */
export const PollQuestionScreen = loginRequired((props: ScreenProps) => (
  <PollQuestionScreenView key={getRequestedId(getRouteParams(props))} {...props} />
));
