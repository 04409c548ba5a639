import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getNetworkState } from '~/platform/device/network';
import { delayedAlert } from '~/platform/kit';
import { ext } from '../../const';
import { type Call, callBackend } from './callBackend';
import { toFailure } from './Failure';

/** Milliseconds after which a request counts as unanswered. Pictures take their time. */
export const ANSWER_TIMEOUT = 30_000;
const UPLOAD_TIMEOUT = 120_000;
/** What is longer holds pictures. */
const LARGEST_TEXT = 100_000;

/** Nothing has left the phone. */
class NotSent extends Error {}

export async function hasNetwork() {
  try {
    return (await getNetworkState()).isConnected;
  } catch {
    return true;
  }
}

/** Rejects without a network, so that whatever fails afterwards may have arrived. */
export async function requireNetwork() {
  if (!(await hasNetwork())) throw new NotSent(I18n.t('trellik.application.networkErrorMessage'));
}

/** `callBackend` for what must not be done twice by mistake. */
export async function sendOnce(path: string, call: Call & { body: object }) {
  const { body } = call;
  const isUpload = body instanceof FormData || JSON.stringify(body).length > LARGEST_TEXT;
  await requireNetwork();
  return callBackend(path, { timeoutMs: isUpload ? UPLOAD_TIMEOUT : ANSWER_TIMEOUT, ...call });
}

/** Of servers in between, which have heard nothing from the backend. */
const GATEWAY_ERRORS = [502, 504];

/** Whether a request may have been carried out although it has failed: the backend said nothing. */
export function mayHaveArrived(thrown: unknown): boolean {
  if (thrown instanceof NotSent) return false;
  const { status, payload } = toFailure(thrown);
  const answer = status ?? payload?.status ?? 0;
  return answer < 400 || GATEWAY_ERRORS.includes(answer);
}

/**
 * Tells that nobody knows what became of a request, and where the member can look. Without a
 * message they are asked to try again, which is for what the backend counts once.
 */
export const showUnanswered = (message = I18n.t(ext('noAnswerMessage')), onPress?: () => void) =>
  delayedAlert(I18n.t(ext('noAnswerTitle')), message, [{ text: 'OK', onPress }]);
