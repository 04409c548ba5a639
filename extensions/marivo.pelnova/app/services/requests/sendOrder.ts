import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getNetworkState } from '~/platform/device/network';
import { type Call, callBackend, type Outcome, readJson } from './callBackend';
import { type Failure, toFailure } from './Failure';

/** What the app knows of an order, a request that must not be carried out twice by mistake. */
export type Reply<Answer> =
  | { verdict: 'done'; answer: Answer; status?: number }
  /** The backend has said no; `failure` is what it said, for the error texts. */
  | { verdict: 'refused'; code: string; failure: Failure & Partial<Answer> }
  /**
   * notSent: there is no network, nothing has left the phone. failed: the backend broke down over
   * it. unknown: nobody has answered, or not in a way that can be read.
   */
  | { verdict: 'notSent' | 'failed' | 'unknown'; failure: Failure };

/** Whether an answer confirms the order. Without a body, or with one that is no JSON, it is undefined. */
export type Confirms<Answer> = (answer: Answer | undefined) => boolean;

/** Of servers in between, which have heard nothing from the backend. */
const GATEWAY_ERRORS = [502, 504];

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

const saysNo = (body?: Refusal) => body?.success === false || Boolean(body?.code && !body.success);

function judge<Answer>(
  status: number,
  body: Answer | undefined,
  confirms: Confirms<Answer>,
  failure: Failure = body ?? { status },
): Reply<Answer> {
  if (GATEWAY_ERRORS.includes(status)) return { verdict: 'unknown', failure };
  if (status >= 500) return { verdict: 'failed', failure };
  const refusal = body as Refusal | undefined;
  if (status >= 400 || saysNo(refusal)) {
    const code = String(refusal?.code ?? refusal?.data?.code ?? '');
    return { verdict: 'refused', code, failure: failure as Failure & Partial<Answer> };
  }
  if (status < 200 || !confirms(body)) return { verdict: 'unknown', failure };
  return { verdict: 'done', answer: body ?? ({} as Answer), status };
}

async function withNetwork<Answer>(send: () => Promise<Reply<Answer>>): Promise<Reply<Answer>> {
  if (await hasNetwork()) return send();
  const message = I18n.t('trellik.application.networkErrorMessage');
  return { verdict: 'notSent', failure: { message } };
}

const isReadable = (answer: unknown) => answer !== undefined;

/** For the orders whose answer says "success". */
export const isSuccess = (answer: Outcome | undefined) => answer?.success === true;

/** Sends an order past the resource store. Never rejects. */
export const sendOrder = <Answer = unknown>(
  path: string,
  call: Call,
  confirms: Confirms<Answer> = isReadable,
): Promise<Reply<Answer>> =>
  withNetwork(async () => {
    try {
      const response = await callBackend(path, { method: 'POST', ...call });
      const answer = await readJson<Answer>(response).catch(() => undefined);
      return judge(response.status, answer, confirms);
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
  confirms: Confirms<Answer> = isReadable,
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
