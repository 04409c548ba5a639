/*
 * Keeps running transactions and their spans under names, so that one place in the app can start a
 * measurement and another can finish it without passing the object on. A transaction must be
 * started before its spans, as startSpan returns null for a name it doesn't know. Finishing takes
 * nothing out of the maps; starting again under the same name replaces the entry.
 */
import { getApp } from '~/extensions/trellik.state/app/getApp';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import type { App, ExtensionRoot } from '~/platform/app-builder';

const TRACING = 'marivo.sentry';

interface Span {
  finish(): void;
}

interface Tracing extends ExtensionRoot {
  createTransaction(name: string): Span;
  createSpan(transaction: Span, data: object, name: string, description: string): Span;
}

const transactions = new Map<string, Span>();
/**
 * By the transaction's name first, then by the span's own.
 */
const spans = new Map<string, Map<string, Span>>();

// Measures parts of the app's run by name. Without the tracing extension
// nothing is measured and every call does nothing.

export function startTransaction(name: string, app: App | undefined = getApp()): Span | null {
  const tracing = app?.getExtensions()?.[TRACING] as Tracing | undefined;
  if (!tracing) return null;
  const transaction = tracing.createTransaction(name);
  transactions.set(name, transaction);
  return transaction;
}

export const getTransaction = (name: string) => transactions.get(name);

export function startSpan(
  transactionName: string,
  name: string,
  data: object,
  description: string,
): Span | null {
  const transaction = transactions.get(transactionName);
  if (!transaction) return null;
  // A stored transaction can only have come from the extension, hence no second check.
  const tracing = getExtension(TRACING) as Tracing;
  const span = tracing.createSpan(transaction, data, name, description);
  const siblings = spans.get(transactionName) ?? new Map();
  spans.set(transactionName, siblings.set(name, span));
  return span;
}

/**
 * Null when the transaction has no spans at all, undefined when only this one is missing.
 */
export function getSpan(transactionName: string, name: string) {
  const siblings = spans.get(transactionName);
  return siblings ? siblings.get(name) : null;
}

export function finishSpan(transactionName: string, name: string) {
  getSpan(transactionName, name)?.finish();
}

export function finishTransaction(name: string) {
  try {
    transactions.get(name)?.finish();
  } catch (error) {
    console.warn(`The transaction "${name}" could not be finished`, error);
  }
}
