import { fetch } from '../device/network';

interface Options {
  parameters?: Record<string, { string: string }>;
  accessToken?: string;
}
/** Called once, with what went wrong or with the answer. */
type Callback = (error?: Record<string, unknown>, result?: Record<string, unknown>) => void;

/** A read of Facebook's Graph API, without Facebook's SDK; a `GraphRequestManager` sends it. */
export class GraphRequest {
  constructor(
    readonly path: string,
    readonly options: Options = {},
    readonly callback: Callback = () => {},
  ) {}
}

/** In demo builds the stand-in server answers for Facebook, too. */
function getHost() {
  const demo = process.env.EXPO_PUBLIC_DEMO;
  if (!demo) return 'https://graph.facebook.com';
  return `${globalThis.sessionStorage?.getItem('backend') || demo}/graph`;
}

function getAddress({ path, options: { parameters = {}, accessToken } }: GraphRequest) {
  const query = new URLSearchParams(accessToken && { access_token: accessToken });
  for (const [name, { string }] of Object.entries(parameters)) query.set(name, string);
  return `${getHost()}/${path.replace(/^\//, '')}?${query}`;
}

async function read(request: GraphRequest): Promise<Parameters<Callback>> {
  try {
    const response = await fetch(getAddress(request));
    if (!response.ok) throw new Error(await response.text());
    return [undefined, await response.json()];
  } catch (error) {
    return [{ errorMessage: String(error) }];
  }
}

/** Sends requests side by side. */
export class GraphRequestManager {
  private requests: GraphRequest[] = [];

  addRequest(request: GraphRequest) {
    this.requests.push(request);
    return this;
  }

  start() {
    for (const request of this.requests)
      read(request).then((answer) => request.callback(...answer));
    this.requests = [];
  }
}
