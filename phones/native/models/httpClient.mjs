// What the systems' HTTP clients do with a request behind the app's back.
import { Buffer } from 'node:buffer';
import { request } from 'node:http';

/** Gives the answer's status, headers and content; rejects without an answer. */
export function requestOnce(address, method, headers, body, keep) {
  return new Promise((resolve, reject) => {
    const length = body ? { 'content-length': body.length } : {};
    // A shared connection may be closed by the server just when it is used again.
    const options = { method, headers: { ...headers, ...length }, agent: false };
    const sent = request(address, options, (answer) => {
      const chunks = [];
      answer.on('data', (chunk) => chunks.push(chunk));
      answer.on('error', reject);
      answer.on('end', () => {
        const names = Object.entries(answer.headers).map(([name, value]) => [name, String(value)]);
        resolve({
          status: answer.statusCode,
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

export function createHttpClient(phone) {
  const isSentOnce = phone.os === 'ios' || phone.declared.has('orders sent once');

  return async function exchange(...request) {
    try {
      return await requestOnce(...request);
    } catch (error) {
      // Android's opens another connection when one breaks before the answer.
      const [, method] = request;
      if ((isSentOnce && method !== 'GET') || error.code !== 'ECONNRESET') throw error;
      return requestOnce(...request);
    }
  };
}
