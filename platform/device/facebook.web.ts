import { fetch } from '../device/network';
import { answerSignIn, device, record } from '../device/simulated-device';
import type { FacebookToken, GraphCallback, GraphRequestOptions, LinkContent } from './facebook';

let current: FacebookToken | null = null;

export const AccessToken = {
  async refreshCurrentAccessTokenAsync() {
    if (!current) throw new Error('No Facebook login on this device');
    return current;
  },
  getCurrentAccessToken: async () => current,
};

export const LoginManager = {
  async logInWithPermissions(permissions: string[]) {
    record('facebook', 'logInWithPermissions', permissions);
    const answer = answerSignIn<{ isCancelled?: boolean; accessToken?: string }>('facebook');
    if (answer.isCancelled) return { isCancelled: true };
    current = answer.accessToken ? { accessToken: answer.accessToken } : null;
    return { isCancelled: false };
  },
  logOut() {
    current = null;
  },
};

export const ShareDialog = {
  canShow: async () => true,
  async show(content: LinkContent) {
    record('facebook', 'share', content);
    return device.state.share === 'done'
      ? { isCancelled: false, postId: 'browser-post' }
      : { isCancelled: true };
  },
};

export class GraphRequest {
  constructor(
    readonly path: string,
    readonly options: GraphRequestOptions = {},
    readonly callback: GraphCallback = () => {},
  ) {}
}

/** The stand-in server answers for the social network, too. */
const graphAddress = () =>
  `${globalThis.sessionStorage?.getItem('backend') || process.env.EXPO_PUBLIC_DEMO}/graph`;

async function send({ path, options, callback }: GraphRequest) {
  const parameters = Object.entries(options.parameters ?? {}).map(([key, { string }]) => [
    key,
    string,
  ]);
  try {
    const response = await fetch(
      `${graphAddress()}/${path.replace(/^\//, '')}?${new URLSearchParams(parameters)}`,
    );
    const result = await response.json();
    if (response.ok) callback(undefined, result);
    else callback(result);
  } catch (error) {
    callback({ errorMessage: String(error) });
  }
}

export class GraphRequestManager {
  private requests: GraphRequest[] = [];

  addRequest(request: object) {
    this.requests.push(request as GraphRequest);
    return this;
  }

  start() {
    for (const request of this.requests) send(request);
    this.requests = [];
  }
}
