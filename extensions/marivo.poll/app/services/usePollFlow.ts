/*
 * Keeps the place in the poll and the answers so far. answer and answerByScan both end in record,
 * which stores the answer and then either moves on or calls vote. findMissing only tells what is
 * lacking and answer doesn't ask it, so a screen has to do so first. Results reach onVoted when
 * the vote returns, or later through the callback given to submitPoll.
 */
import { useRef, useState } from 'react';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import type { Poll, PollAnswers, PollResults } from '../state/types';
import { type Entry, findMissingAnswer, isEmpty, toAnswer, toChoices } from './answers';
import { submitPoll } from './submitPoll';

/**
 * Leads through the questions of a poll, collects the answers and sends the vote. Forward only;
 * after a refused vote the last question can be answered again.
 */
export function usePollFlow(
  poll: Poll,
  onVoted: (results: PollResults, sent: PollAnswers) => void,
) {
  const dispatch = useAppDispatch();
  const [index, setIndex] = useState(0);
  const [isSending, setSending] = useState(false);
  // A ref, as a second press within the same render would still see isSending as false.
  const isUnderWay = useRef(false);
  const answers = useRef<PollAnswers>({});
  const scanned = useRef<PollAnswers[string]>(undefined);

  const questions = poll.definition?.questions ?? [];
  const question = questions[index];
  const isLast = index + 1 >= questions.length;

  async function vote() {
    isUnderWay.current = true;
    setSending(true);
    // record replaces this object and never changes it in place, so a late result still comes with
    // the answers of its own vote.
    const sent = answers.current;
    const tell = (results: PollResults) => onVoted(results, sent);
    const results = await dispatch(submitPoll(poll, sent, tell));
    isUnderWay.current = false;
    setSending(false);
    if (results) tell(results);
  }

  function record(answer?: PollAnswers[string]) {
    if (isUnderWay.current) return;
    if (question) {
      // Taking the old answer out first lets an empty one undo it: {remark, extras} becomes
      // {remark} when extras is answered again with nothing.
      const { [question.key]: _, ...others } = answers.current;
      answers.current = answer ? { ...others, [question.key]: answer } : others;
    }
    if (isLast) {
      vote();
      return;
    }
    // Not reached on the last question, so a scan made there outlasts a refused vote.
    scanned.current = undefined;
    setIndex(index + 1);
  }

  /** A scanned answer stays, unless the member has entered another one since. */
  const keepsScanned = (entry: Entry) =>
    scanned.current !== undefined && question !== undefined && isEmpty(question, entry);

  return {
    index,
    question,
    count: questions.length,
    isLast,
    isSending,
    findMissing: (entry: Entry) =>
      question && !keepsScanned(entry) ? findMissingAnswer(question, entry) : undefined,
    answer: (entry: Entry) =>
      record(keepsScanned(entry) ? scanned.current : question && toAnswer(question, entry)),
    answerByScan(choice: string) {
      scanned.current = toChoices([choice]);
      record(scanned.current);
    },
  };
}
