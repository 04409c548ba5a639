/*
 * Gives the start global functions that measure named spans under one transaction. The setup opens
 * that transaction at once and keeps it, with the spans by name, in the closure that the functions
 * share.
 */
import type { Registry } from '~/platform/app-builder';

interface Span {
  finish(): void;
}

/** What an extension that traces the start offers. */
interface TracingExtension {
  createTransaction(name: string): Span;
  createSpan(transaction: Span, operation: string, description: string, name: string): Span;
}

/**
 * These have to be var: let or const would not become properties of the globalThis type.
 */
declare global {
  var createStartupSpan: (name: string) => Span | undefined;
  var finishStartupSpan: (name: string) => void;
  var finishStartupTransaction: () => void;
}

/** Defines the global functions that measure the start; without a tracing extension they do nothing. */
export function setUpTracing(extensions: Registry) {
  const tracing = extensions['marivo.sentry'] as unknown as TracingExtension | undefined;
  const transaction = tracing?.createTransaction('startup');
  const spans = new Map<string, Span>();

  globalThis.createStartupSpan = (name) => {
    if (!tracing || !transaction) return undefined;
    const span = tracing.createSpan(transaction, '', '', name);
    // A later span of the same name replaces this one, and finishing by name then reaches the
    // later one.
    spans.set(name, span);
    return span;
  };
  globalThis.finishStartupSpan = (name) => {
    // A span that fails to finish costs a warning and does not interrupt the caller.
    try {
      spans.get(name)?.finish();
    } catch (error) {
      console.warn(`could not finish span ${name}`, error);
    }
  };
  globalThis.finishStartupTransaction = () => transaction?.finish();
}
