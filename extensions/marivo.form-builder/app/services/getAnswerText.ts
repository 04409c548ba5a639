import type { FormField } from '../state/types';

/** An answer the way the member gave it: the backend keeps a choice by its key. */
export function getAnswerText({ type, options = [] }: FormField, answer: unknown): string {
  const text = String(answer ?? '');
  if (type === 'checkbox') return text === 'true' ? '✓' : '–';
  const choice = type === 'select' && options.find(({ key }) => String(key) === text);
  return choice ? choice.name : text;
}
