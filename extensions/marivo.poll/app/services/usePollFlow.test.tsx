/*
 * Runs usePollFlow on a poll of three questions. submitPoll is replaced by a plain action, whose
 * answers the store's dispatch hands to mockVote. So mockVote records the votes, and what it
 * resolves to plays the outcome: results for a vote that counted, undefined for a refused one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createStore } from 'redux';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import type { Poll, PollAnswers } from '../state/types';
import { usePollFlow } from './usePollFlow';

const mockVote = jest.fn<Promise<object | undefined>, [PollAnswers]>();
jest.mock('./submitPoll', () => ({
  submitPoll: (_poll: Poll, answers: PollAnswers) => ({ type: 'vote', answers }),
}));

const poll: Poll = {
  id: '1',
  definition: {
    questions: [
      { key: 'taste', type: 'selection' },
      { key: 'remark', type: 'text' },
      { key: 'extras', type: 'multiple-selection', required: true },
    ],
  },
};
const chosen = (...keys: string[]) => ({ chosen: keys, text: '' });

function start() {
  const store = { ...createStore(() => ({})), dispatch: (vote: any) => mockVote(vote.answers) };
  const onVoted = jest.fn();
  const { result } = renderHook(() => usePollFlow(poll, onVoted), {
    wrapper: withStore(store as never),
  });
  // Reads result.current at the time of the call, so that a step gets the functions of the latest
  // render, with the current question in them.
  const run = (step: (flow: typeof result.current) => void) =>
    act(async () => step(result.current));
  return { run, onVoted, flow: () => result.current };
}

beforeEach(() => {
  mockVote.mockReset().mockResolvedValue({ results: [] });
});

test('sends all answers as one vote, in the order of choosing', async () => {
  const { run, onVoted, flow } = start();
  await run(({ answer }) => answer(chosen('mild')));
  await run(({ answer }) => answer({ chosen: [], text: 'fine' }));
  expect(flow().isLast).toBe(true);
  // The second call comes before a render can show that the vote is being sent. It has to be
  // dropped, which leaves one vote.
  await run(({ answer }) => {
    answer(chosen('nuts', 'cream'));
    answer(chosen('nuts', 'cream'));
  });
  const vote = { taste: { mild: 1 }, remark: { fine: 1 }, extras: { nuts: 1, cream: 1 } };
  expect(mockVote.mock.calls).toEqual([[vote]]);
  // toEqual ignores the order of names, so the order is checked apart.
  expect(Object.keys(mockVote.mock.calls[0][0].extras)).toEqual(['nuts', 'cream']);
  expect(onVoted).toHaveBeenCalledWith({ results: [] }, vote);
});

test('a refused vote can be sent again with other answers', async () => {
  const { run, onVoted, flow } = start();
  await run(({ answer }) => answer(chosen()));
  await run(({ answer }) => answer(chosen()));
  // A text question is recorded even with nothing typed, while the skipped taste question leaves
  // no entry.
  const remark = { '': 1 };

  mockVote.mockResolvedValue(undefined);
  await run(({ answer }) => answer(chosen('nuts')));
  await run(({ answer }) => answer(chosen()));
  expect(flow().findMissing(chosen())).toBeDefined();
  // The plums also serve the empty entry that follows, since a refused vote doesn't leave the
  // question.
  await run(({ answerByScan }) => answerByScan('plums'));
  expect(flow().findMissing(chosen())).toBeUndefined();
  await run(({ answer }) => answer(chosen()));
  expect(mockVote.mock.calls.map(([vote]) => vote)).toEqual([
    { remark, extras: { nuts: 1 } },
    { remark },
    { remark, extras: { plums: 1 } },
    { remark, extras: { plums: 1 } },
  ]);
  expect(onVoted).not.toHaveBeenCalled();
});

test('a scanned answer counts for its own question only', async () => {
  const { run, flow } = start();
  await run(({ answerByScan }) => answerByScan('mild'));
  await run(({ answer }) => answer(chosen()));
  // Moving on to the remark has dropped the scan, so the required extras are still missing.
  expect(flow().findMissing(chosen())).toBeDefined();
  await run(({ answer }) => answer(chosen('nuts')));
  const vote = { taste: { mild: 1 }, remark: { '': 1 }, extras: { nuts: 1 } };
  expect(mockVote.mock.calls).toEqual([[vote]]);
});
