import { type RunningServer, startServer } from '~/backend/server';

interface Options {
  method?: string;
  /** Key of the member who asks; a guest when missing. */
  as?: string;
  body?: unknown;
  accept?: string;
}

/** A server for the tests of one file, with the demo data before each of them. */
export function testServer() {
  let server: RunningServer;

  beforeAll(async () => {
    server = await startServer(0);
  });
  afterAll(() => server.close());
  beforeEach(() => control('reset'));

  /** Asks for an address below the API, or for a whole one. */
  async function ask(path: string, { method = 'GET', as, body, accept }: Options = {}) {
    const address = path.startsWith('http') ? path : `${server.url}/api/v1${path}`;
    const response = await fetch(address, {
      method,
      headers: {
        'Content-Type': 'application/json',
        ...(accept && { Accept: accept }),
        ...(as && { Authorization: `Token demo-${as}` }),
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    return { status: response.status, body: isJson ? JSON.parse(text) : text, response };
  }

  function control(path: string, body: unknown = {}) {
    return ask(`${server.url}/__test/${path}`, { method: 'POST', body });
  }

  return { ask, control, url: () => server.url };
}
