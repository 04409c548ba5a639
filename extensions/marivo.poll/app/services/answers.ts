import type { PollAnswers, PollQuestion } from '../state/types';

/** What the member has entered for the question on screen. */
export interface Entry {
  /** Keys of the chosen answers, in the order of choosing. */
  chosen: string[];
  text: string;
}

export const EMPTY_ENTRY: Entry = { chosen: [], text: '' };

/** The text that asks for the missing answer, by type of question. */
const REQUESTS: Record<PollQuestion['type'], string> = {
  selection: 'selectQuestionValidationAlertText',
  'multiple-selection': 'multiSelectQuestionValidationAlertText',
  text: 'textQuestionValidationAlertText',
};

export const isEmpty = ({ type }: PollQuestion, { chosen, text }: Entry) =>
  type === 'text' ? text === '' : chosen.length === 0;

/** Gives the key of that text when a required answer is missing. */
export const findMissingAnswer = (question: PollQuestion, entry: Entry) =>
  question.required && isEmpty(question, entry) ? REQUESTS[question.type] : undefined;

/** The question's part of the vote; nothing when no answer was chosen. */
export function toAnswer({ type }: PollQuestion, { chosen, text }: Entry) {
  if (type === 'text') return toChoices([text]);
  return chosen.length > 0 ? toChoices(chosen) : undefined;
}

export const toChoices = (names: string[]): PollAnswers[string] =>
  Object.fromEntries(names.map((name) => [name, 1]));

/** Choosing again takes one of several answers back, and keeps a single one. */
export function choose({ type }: PollQuestion, chosen: string[], key: string) {
  if (type === 'selection') return [key];
  return chosen.includes(key) ? chosen.filter((other) => other !== key) : [...chosen, key];
}

export const searchAnswers = ({ answers = [] }: PollQuestion, search: string) =>
  answers.filter(({ answer }) => String(answer).toLowerCase().includes(search.toLowerCase()));

const MAX_LENGTH = 300;

export const isLong = (description = '') => description.length > MAX_LENGTH;

/** The beginning of a long description. */
export const fold = (description = '') =>
  isLong(description) ? `${description.slice(0, MAX_LENGTH - 3)} ...` : description;
