import { complete, type Sent } from '~/platform/http';
import type { Poll, PollQuestion, PollResults } from '../state/types';

/** A choice without its answers can't be made. */
const readQuestion = (question: Sent<PollQuestion>) => ({
  ...question,
  answers: complete(question.answers, 'key', 'answer'),
});

/** A poll with what can be asked and chosen of it. */
export const readPoll = (poll: Sent<Poll>) => ({
  ...poll,
  definition: {
    ...poll.definition,
    questions: complete(poll.definition?.questions, 'key', 'type').map(readQuestion),
  },
});

export const readPollResults = (answer: Sent<PollResults>) => ({
  ...answer,
  results: complete(answer.results, 'answer_key'),
});
