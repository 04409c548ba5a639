import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getNetworkState } from '~/platform/device/network';
import { withoutNull } from '~/platform/http';
import { type Call, callBackend, type Outcome } from './callBackend';
import { type Failure, toFailure } from './Failure';

/** What the app knows of an order, a request that must not be carried out twice by mistake. */
export type Reply<Answer> =
  | { verdict: 'done'; answer: Answer; status?: number }
  /** The backend has said no; `failure` is what it said, for the error texts. */
  | { verdict: 'refused'; code: string; failure: Failure & Partial<Answer>; status?: number }
  /**
   * notSent: there is no network, nothing has left the phone. failed: the backend broke down over
   * it, or it was turned away before anybody had judged it. unknown: nobody has answered, or not in a way that can be read.
   */
  | { verdict: 'notSent' | 'failed' | 'unknown'; failure: Failure };

/** Whether an answer confirms the order. Without a body, or with one that is no JSON, it is undefined. */
export type Confirms<Answer> = (answer: Answer | undefined) => boolean;

/** Of servers in between, which have heard nothing from the backend. */
const GATEWAY_ERRORS = [502, 504];
const TOO_MANY = 429;

export async function hasNetwork() {
  try {
    return (await getNetworkState()).isConnected;
  } catch {
    return true;
  }
}

interface Refusal {
  success?: boolean;
  code?: string;
  data?: { code?: string };
}

/** A refusal, unless the order takes the answer for a yes: what it has made may have a code, too. */
const hasBareCode = (body?: Refusal) => Boolean(body?.code && !body.success);

function judge<Answer>(
  status: number,
  body: Answer | undefined,
  confirms: Confirms<Answer>,
  failure: Failure = body ?? { status },
): Reply<Answer> {
  if (GATEWAY_ERRORS.includes(status)) return { verdict: 'unknown', failure };
  const refusal = body as Refusal | undefined;
  const code = String(refusal?.code ?? refusal?.data?.code ?? '');
  // Too many requests, or a page of a server in between.
  const isTurnedAway = status >= 400 && (status === TOO_MANY ? !code : body === undefined);
  if (status >= 500 || isTurnedAway) return { verdict: 'failed', failure };
  const saysNo = refusal?.success === false || (hasBareCode(refusal) && !confirms(body));
  if (status >= 400 || saysNo) {
    return { verdict: 'refused', code, failure: failure as Failure & Partial<Answer>, status };
  }
  if (status < 200 || !confirms(body)) return { verdict: 'unknown', failure };
  return { verdict: 'done', answer: body ?? ({} as Answer), status };
}

/** What is said of an order for which there is no network. */
export const notSent = () => ({
  verdict: 'notSent' as const,
  failure: { message: I18n.t('trellik.application.networkErrorMessage') },
});

const withNetwork = async <Answer>(send: () => Promise<Reply<Answer>>): Promise<Reply<Answer>> =>
  (await hasNetwork()) ? send() : notSent();

/** For the orders that the backend refuses by the status alone. */
export const isReadable = (answer: unknown) => answer !== undefined;

const hasNoCode = (answer: unknown) => isReadable(answer) && !hasBareCode(answer as Refusal);

/** For the orders whose answer says "success". */
export const isSuccess = (answer: Outcome | undefined) => answer?.success === true;

/** Of a server in between, which confirms nothing: the backend answers with JSON, or with no body. */
const isPage = (text: string) => text.trimStart().startsWith('<');

function parse<Answer>(text: string): Answer | undefined {
  try {
    return withoutNull(JSON.parse(text));
  } catch {
    return undefined;
  }
}

/** Sends an order past the resource store. Never rejects. */
export const sendOrder = <Answer = unknown>(
  path: string,
  call: Call,
  confirms: Confirms<Answer> = hasNoCode,
): Promise<Reply<Answer>> =>
  withNetwork(async () => {
    try {
      const response = await callBackend(path, { method: 'POST', ...call });
      const text = await response.text().catch(() => '');
      const isConfirmed: Confirms<Answer> = (answer) => !isPage(text) && confirms(answer);
      return judge(response.status, parse<Answer>(text), isConfirmed);
    } catch (failure) {
      return { verdict: 'unknown', failure: toFailure(failure) };
    }
  });

interface StoreAnswer {
  payload?: unknown;
  meta?: object;
}

/**
 * Sends an order through the resource store: `() => dispatch(create(...))`, or whatever leads
 * there. Its registration sets the time limit, ANSWER_TIMEOUT. Never rejects.
 */
export const dispatchOrder = <Answer = unknown>(
  send: () => Promise<StoreAnswer | undefined>,
  confirms: Confirms<Answer> = hasNoCode,
): Promise<Reply<Answer>> =>
  withNetwork(async () => {
    try {
      return judge(200, (await send())?.payload as Answer | undefined, confirms);
    } catch (thrown) {
      const failure = toFailure(thrown);
      const { status = 0, response } = failure.payload ?? {};
      return judge(status, response as Answer | undefined, () => false, failure);
    }
  });
