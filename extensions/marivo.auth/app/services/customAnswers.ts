import type { FieldChoice, ShopAnswer } from '../state/types';

/** What a form holds for a custom field: a text, a number, a date ("YYYY-MM-DD"), a flag, a choice or a shop. */
export type CustomAnswer = string | number | boolean | FieldChoice | ShopAnswer | null | undefined;

/** By the keys of the fields. */
export type CustomAnswers = Record<string, CustomAnswer>;

/** The choice that stands for none. */
export const PLACEHOLDER = 'placeholder';

/** The part of an answer that an input of one kind can show. */
export const getTyped = (answer: CustomAnswer) =>
  typeof answer === 'string' || typeof answer === 'number' ? String(answer) : '';
export const getChosen = (answer: CustomAnswer) =>
  typeof answer === 'object' && answer ? answer : undefined;
