// What the systems' HTTP clients do with a request behind the app's back.
import { Buffer } from 'node:buffer';
import { type ClientRequest, request } from 'node:http';
import { wait } from '../../hands';
import type { Answer, Phone } from '../../types';

type Headers = Record<string, string>;

/** Gives the answer's status, headers and content; rejects without an answer. */
export function requestOnce(
  address: string,
  method: string,
  headers: Headers,
  body?: Buffer,
  keep?: (sent: ClientRequest) => void,
) {
  return new Promise<Answer>((resolve, reject) => {
    const length = body ? { 'content-length': body.length } : {};
    // A shared connection may be closed by the server just when it is used again.
    const options = { method, headers: { ...headers, ...length }, agent: false };
    const sent = request(address, options, (answer) => {
      const chunks: Buffer[] = [];
      answer.on('data', (chunk) => chunks.push(chunk));
      answer.on('error', reject);
      answer.on('end', () => {
        const names = Object.entries(answer.headers).map(([name, value]) => [name, String(value)]);
        resolve({
          status: answer.statusCode ?? 0,
          headers: Object.fromEntries(names),
          content: Buffer.concat(chunks),
        });
      });
    });
    keep?.(sent);
    sent.on('error', reject);
    sent.end(body);
  });
}

/** Milliseconds until a new connection can be used. */
const CONNECTION_TIME = 120;

/** What the app can still end. */
export interface Call {
  isOver?: boolean;
  sent?: ClientRequest;
}

export function createHttpClient(phone: Phone) {
  const { os, declared, device, disk } = phone;
  const hasOwnClient = os === 'android' && declared.has('orders sent once');
  disk.answers ??= new Map();
  const { answers } = disk;

  /** OkHttp and `NSURLCache` keep answers by their addresses alone, whoever has asked. */
  function readKept(url: string, { 'cache-control': wish = '', authorization }: Headers) {
    const kept = answers.get(url);
    if (!kept || kept.until <= Date.now() || /no-(store|cache)/.test(wish)) return undefined;
    return kept.varies && kept.asker !== authorization ? undefined : kept.answer;
  }
  function keep(
    url: string,
    { 'cache-control': wish = '', authorization }: Headers,
    answer: Answer,
  ) {
    const said = device.cacheControl ?? answer.headers['cache-control'] ?? '';
    const [, seconds] = /max-age=(\d+)/.exec(said) ?? [];
    if (!seconds || answer.status !== 200 || /no-store/.test(`${said} ${wish}`)) return;
    const varies = /authorization/i.test(answer.headers.vary);
    const until = Date.now() + Number(seconds) * 1000;
    answers.set(url, { answer, until, varies, asker: authorization });
  }

  return async function exchange(
    { href }: URL,
    method: string,
    headers: Headers,
    body?: Buffer,
    call?: Call,
  ) {
    const isReading = method.toUpperCase() === 'GET';
    const send = async () => {
      // What orders something mostly comes after a while, when the connection has been closed.
      if (!isReading) await wait(CONNECTION_TIME);
      if (call?.isOver) throw new Error('Canceled');
      return requestOnce(href, method, headers, body, (sent) => {
        if (call) call.sent = sent;
      });
    };
    const kept = isReading && !hasOwnClient && readKept(href, headers);
    if (kept) return kept;
    const answer = await send().catch((error) => {
      // OkHttp (`RetryAndFollowUpInterceptor`) opens another connection when one breaks before the
      // answer. It sends again what has no body; the app's own client gives one to all that doesn't
      // only read.
      const isRepeated = os === 'android' && (isReading || !hasOwnClient);
      if (!isRepeated || error.code !== 'ECONNRESET' || call?.isOver) throw error;
      return send();
    });
    if (isReading && !hasOwnClient) keep(href, headers, answer);
    return answer;
  };
}
