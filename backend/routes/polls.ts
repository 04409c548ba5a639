/*
 * Lists polls, takes votes and shows results. Vote counts are kept in the world per poll and
 * answer key, while the polls a member has answered are noted on the member. That note blocks a
 * second vote and marks the poll as throttled when it is next listed. Voting also books the poll's
 * points.
 */
import { Hono } from 'hono';
import type { Poll } from '~/backend/data/polls';
import { sendRecord, sendRecords } from '~/backend/http/answers';
import type { Call, Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { APP_ID, CLIENT_ID } from '~/backend/ids';
import { book } from '~/backend/members/account';
import type { Member } from '~/backend/members/Member';

export const polls = new Hono<Env>();

/**
 * `closed` is taken out of the answer and shows up only as `throttled`, together with the member's
 * own earlier vote.
 */
function pollFor({ closed, ...poll }: Poll, member: Member) {
  return { ...poll, throttled: Boolean(closed) || member.votedPolls.includes(poll.id) };
}

function findPoll(call: Call) {
  const poll = call.var.world.polls.find(({ id }) => id === call.req.param('id'));
  if (!poll) throw new Refusal(404, 'UNKNOWN_POLL');
  return poll;
}

/** The votes on the first question, most first. */
function resultsOf(call: Call, { id, definition }: Poll) {
  const votes = call.var.world.votes[id];
  // Starts from the defined answers, so those without votes appear with 0. Ties keep the order of
  // the definition.
  return definition.questions[0].answers
    .map(({ key, answer }) => ({
      answer_key: key,
      answer_text: answer,
      votes: votes[key] ?? 0,
    }))
    .sort((a, b) => b.votes - a.votes);
}

polls.get(`/${APP_ID}/polls/`, (call) => {
  const member = requireMember(call);
  const items = call.var.world.polls.map((poll) => pollFor(poll, member));
  return sendRecords(call, 'marivo.poll.allPolls', items);
});

polls.get(`/${CLIENT_ID}/polls/:id/`, (call) =>
  call.json(pollFor(findPoll(call), requireMember(call))),
);

polls.get(`/${APP_ID}/polls/:id/result/`, (call) => {
  requireMember(call);
  const poll = findPoll(call);
  // A poll that hides its results still answers normally, with an empty list.
  const results = poll.show_results ? resultsOf(call, poll) : [];
  return sendRecord(call, 'marivo.poll.pollResult', { id: poll.id, results });
});

/** Every question's answers as the names of a record: {"brot": {"nuss": 1}}. */
type Vote = Record<string, Record<string, number>>;

function refuseUnknownChoices({ definition }: Poll, vote: Vote) {
  for (const { key, type, answers } of definition.questions) {
    // Text answers are free, so there are no known choices to compare them with. A question left
    // out of the vote passes too, because `every` is true for an empty list.
    if (type === 'text') continue;
    const isKnown = Object.keys(vote[key] ?? {}).every((choice) =>
      answers.some((answer) => answer.key === choice),
    );
    if (!isKnown) throw new Refusal(400, 'UNKNOWN_CHOICE');
  }
}

polls.post(`/${APP_ID}/polls/:id/vote/`, (call) => {
  const member = requireMember(call);
  const poll = findPoll(call);
  const vote = call.var.body as Vote;
  // The checks come before the first change, so a refused vote neither counts nor earns points.
  if (poll.closed) throw new Refusal(403, 'THROTTLE_OVERALL');
  if (member.votedPolls.includes(poll.id)) throw new Refusal(403, 'THROTTLE_ONCE_PER_DAY');
  refuseUnknownChoices(poll, vote);

  const votes = call.var.world.votes[poll.id];
  // The names of the record are the choices and their numbers are not read: {"brot": {"nuss": 1}}
  // adds one vote to "nuss" if "brot" is the first question. Answers to later questions are
  // checked but not counted.
  for (const choice of Object.keys(vote[poll.definition.questions[0].key] ?? {})) {
    votes[choice] = (votes[choice] ?? 0) + 1;
  }
  member.votedPolls.push(poll.id);
  book(member, { message: 'Umfrage beantwortet', activity_code: 'POLL', points: poll.points });
  return call.json(poll.show_results ? { results: resultsOf(call, poll) } : {});
});
