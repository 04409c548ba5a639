import { createApp } from '~/backend/app';

interface Options {
  method?: string;
  /** Key of the member who asks; a guest when missing. */
  as?: string;
  body?: unknown;
  accept?: string;
}

/** A server for the tests of one file, with the demo data before each of them. */
export function testServer(url = 'http://localhost:8787') {
  const app = createApp(url);
  beforeEach(() => control('reset'));

  /** Asks for an address below the API, or for a whole one. */
  async function ask(path: string, { method = 'GET', as, body, accept }: Options = {}) {
    const address = path.startsWith('http') ? path : `${url}/api/v1${path}`;
    const isCut = jest.fn();
    const response = await app.request(
      address,
      {
        method,
        headers: {
          'Content-Type': 'application/json',
          ...(accept && { Accept: accept }),
          ...(as && { Authorization: `Token demo-${as}` }),
        },
        body: body === undefined ? undefined : JSON.stringify(body),
      },
      { incoming: { socket: { destroy: isCut } } },
    );
    if (isCut.mock.calls.length > 0) throw new Error('The connection was cut.');
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    return { status: response.status, body: isJson ? JSON.parse(text) : text, response };
  }

  function control(path: string, body: unknown = {}) {
    return ask(`${url}/__test/${path}`, { method: 'POST', body });
  }

  return { ask, control, url };
}
