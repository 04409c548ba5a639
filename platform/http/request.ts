import { fetch } from '~/platform/device/network';
import { copyHeaders, removeHeader } from './headers';

export type Interceptor = (url: string, options: RequestInit) => [string, RequestInit];

/**
 * Hears of every answer, with the options of its request; the body belongs to the caller, who gets
 * the answer after the returned promise.
 */
export type AnswerListener = (answer: Response, options: RequestInit) => Promise<void> | undefined;

export type RequestOptions = RequestInit & { timeoutMs?: number };

const interceptors = new Set<Interceptor>();

/** Every later request passes the interceptor, until the returned function is called. */
export function registerInterceptor(interceptor: Interceptor): () => void {
  // A function of its own, so that registering one interceptor twice counts twice.
  const entry: Interceptor = (url, options) => interceptor(url, options);
  interceptors.add(entry);
  return () => {
    interceptors.delete(entry);
  };
}

const answerListeners = new Set<AnswerListener>();

/** The listener hears of all later answers, until the returned function is called. */
export function listenToAnswers(listener: AnswerListener): () => void {
  answerListeners.add(listener);
  return () => {
    answerListeners.delete(listener);
  };
}

let readFailureText = (): string | null => null;

/** Gives the text that members read when a request has no answer; read at each failure. */
export function setFailureText(read: () => string | null) {
  readFailureText = read;
}

/** Ends the request when the time is over, its body included, or when the caller's signal says so. */
function limitTime(options: RequestInit, timeoutMs: number): () => void {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, timeoutMs);
  timer.unref?.(); // Node's timers keep a test run alive.
  if (options.signal?.aborted) abort();
  options.signal?.addEventListener('abort', abort);
  options.signal = controller.signal;
  return () => clearTimeout(timer);
}

/**
 * Sends a request. Resolves with the answer of any status, and rejects only
 * when there is none, always with the same error.
 */
export async function request(url: string, options: RequestOptions = {}): Promise<Response> {
  const { timeoutMs, ...given } = options;
  let address = url;
  let sent: RequestInit = { ...given, headers: copyHeaders(given.headers) };
  for (const interceptor of interceptors) [address, sent] = interceptor(address, sent);
  // Only the client that writes the body knows the boundary between its parts.
  if (sent.body instanceof FormData) removeHeader(sent, 'Content-Type');
  const stopTimer = timeoutMs === undefined ? undefined : limitTime(sent, timeoutMs);
  let answer: Response;
  try {
    answer = await fetch(address, sent);
  } catch (cause) {
    stopTimer?.();
    throw new Error(readFailureText() || 'Network request failed', { cause });
  }
  for (const listener of answerListeners) {
    const reaction = listener(answer, sent);
    if (reaction) await reaction;
  }
  return answer;
}
