/*
 * Checks both ends of the voting window and the line that describes it, against fixed times and
 * texts.
 */
import dayjs from 'dayjs';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { en } from '../translations/en';
import { describeVotingWindow, isVotingOpen } from './votingWindow';

/**
 * Without a zone dayjs reads these as local times, like the ones in the cases, so the results
 * don't hang on the machine's zone.
 */
const from = '2026-03-01T08:00:00';
const until = '2026-03-31T20:00:00';

// Exactly at either end a vote passes; one second before the start it doesn't.
test.each([
  [from, until, from, true],
  [from, until, until, true],
  [from, until, '2026-03-01T07:59:59', false],
  [undefined, until, '2026-03-31T20:01:00', false],
  [undefined, until, '2020-01-01T00:00:00', true],
  [from, undefined, '2030-01-01T00:00:00', true],
  [undefined, undefined, '2026-03-01T00:00:00', true],
])('between %s and %s, a vote at %s passes: %s', (valid_from, valid_until, now, isOpen) => {
  expect(isVotingOpen({ id: '1', valid_from, valid_until }, dayjs(now))).toBe(isOpen);
});

test.each([
  [from, until, 'Voting is possible between 01.03.2026 08:00 and 31.03.2026 20:00'],
  [from, undefined, 'Voting starts on 01.03.2026 08:00'],
  ['', until, 'Voting possible until 31.03.2026 20:00'],
  [undefined, undefined, ''],
])('from %s to %s reads "%s"', (valid_from, valid_until, text) => {
  // The expected texts are the English ones, which have to be stored before the lookup.
  I18n.store({ en });
  expect(describeVotingWindow({ id: '1', valid_from, valid_until })).toBe(text);
});
