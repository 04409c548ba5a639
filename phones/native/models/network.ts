// Requests go to the real stand-in server, through Node's own client. The address that the build
// was given leads to the server of this run.
import type { Buffer } from 'node:buffer';
import { URL } from 'node:url';
import { BUILT_ADDRESS } from '../../address';
import type { Models, Phone } from '../../types';
import { type Body, createBlobs } from './blobs';
import { type Call, createHttpClient } from './httpClient';

/** More often no screen asks for the same thing: two of them may drive each other round in a circle. */
const MOST_REPEATS = 10;

/** What both systems get of a request, in Android's order. */
type AndroidRequest = [
  method: string,
  url: string,
  id: number,
  headers: [string, string][],
  data: Body | null,
  responseType: string,
  isGradual: boolean,
  timeout: number,
  withCredentials: boolean,
];
/**
 * The form in which `run` takes requests on both systems: the iPhones' arrive in it, and Android's
 * list of arguments is turned into it by `sendRequest`.
 */
interface AppleRequest {
  method: string;
  url: string;
  headers?: Record<string, string>;
  data?: Body | null;
  responseType: string;
  withCredentials: boolean;
}

/**
 * Besides returning the modules it sets `reconnect`, `send`, `endRequests` and `isLoading` on the
 * phone, so these can be used only after it has run. `running` holds the calls under way by their
 * ids, by which `abortRequest` and `endRequests` reach them.
 */
export function createNetworkModels(phone: Phone): Models {
  const { os, device, disk } = phone;
  const exchange = createHttpClient(phone);
  const blobs = createBlobs(phone);
  const running = new Map<number, Call>();
  const getNetworkState = () => {
    const type = device.isOnline ? 'WIFI' : 'NONE';
    return { type, isConnected: device.isOnline, isInternetReachable: device.isOnline };
  };
  /** The system tells of changes, and Android of nothing else. */
  phone.reconnect = () => {
    device.isOnline = true;
    globalThis.expo.modules.ExpoNetwork.emit('onNetworkStateChanged', getNetworkState());
  };
  // The slash in the test keeps out addresses that merely begin with the same characters, such as
  // one with a longer port; those go where they say.
  const toAddress = (url: string) => {
    const isServer = url === BUILT_ADDRESS || url.startsWith(`${BUILT_ADDRESS}/`);
    return new URL(isServer ? phone.server + url.slice(BUILT_ADDRESS.length) : url);
  };

  /** How often each request has been sent since the app's start. */
  const counts = new Map<string, number>();
  // The body is part of the key, so the same address with other contents is counted apart. The
  // report comes at the eleventh sending alone, not again at the twelfth.
  function count(method: string, url: string, body?: Buffer) {
    const key = `${method} ${url} ${body ?? ''}`;
    const times = (counts.get(key) ?? 0) + 1;
    counts.set(key, times);
    if (times === MOST_REPEATS + 1)
      phone.report('network', `${method} ${url} is sent more than ${MOST_REPEATS} times`);
  }

  // Notes and counts the request before it looks at the network, so `phone.requests` also holds
  // what was tried offline. A redirect makes it call itself, and each hop is noted and counted
  // like a request of its own.
  async function send(
    method: string,
    url: string,
    headers: Record<string, string>,
    body?: Buffer,
    call?: Call,
  ): ReturnType<Phone['send']> {
    phone.requests.push({ method, url, headers, body });
    count(method, url, body);
    if (!device.isOnline) throw new Error('Unable to resolve host');
    const answer = await exchange(toAddress(url), method, headers, body, call);
    // Covers 301 to 399, and only with a location: a 304 without one goes back to the caller as it
    // is.
    const isMoved = answer.status > 300 && answer.status < 400 && answer.headers.location;
    // A relative location is resolved against the address that the app knows, not the one from
    // `toAddress`, so the built address is still recognised at the next hop. The same `call` goes
    // along, so an abort reaches that hop too.
    if (isMoved)
      return send('GET', new URL(answer.headers.location, url).href, headers, undefined, call);
    return { ...answer, url };
  }

  // Tells the script how the request goes by events: the response, then the data, then the
  // completion with null or the error's text. A failed request ends in the completion event as
  // well, not in a rejection, which is why the callers can drop the promise.
  async function run(id: number, request: AppleRequest) {
    const { method, url, data, responseType } = request;
    const tell = (event: string, ...values: unknown[]) => phone.emit(event, [id, ...values]);
    const call: Call = {};
    // Entered before the first await, so `abortRequest` finds the call as soon as `sendRequest`
    // has returned.
    running.set(id, call);
    try {
      // Names in lower case let the cookie below replace one given as `Cookie`, and they match the
      // keys that the HTTP client looks up, such as `cache-control`.
      const headers = Object.fromEntries(
        Object.entries(request.headers ?? {}).map(([name, value]) => [name.toLowerCase(), value]),
      );
      // Those of the web pages inside the app, too.
      if (request.withCredentials && disk.cookies) headers.cookie = disk.cookies;
      const isPlain = /^(get|head)$/i.test(method) || !data;
      const body = isPlain ? undefined : blobs.toBytes(data, headers);
      const {
        status,
        headers: told,
        content,
        url: place,
      } = await send(method, url, headers, body, call);
      tell('didReceiveNetworkResponse', status, told, place);
      // For a blob the script gets an id and a size instead of the bytes. Other types arrive as a
      // single text, in base64 or UTF-8.
      if (responseType === 'blob') {
        const type = told['content-type'] ?? '';
        const blobId = blobs.keep(content);
        tell('didReceiveNetworkData', { blobId, offset: 0, size: content.length, type, name: '' });
      } else
        tell(
          'didReceiveNetworkData',
          content.toString(responseType === 'base64' ? 'base64' : 'utf8'),
        );
      tell('didCompleteNetworkResponse', null, false);
    } catch (error) {
      const reason = error instanceof Error ? error.message : String(error);
      tell('didCompleteNetworkResponse', reason, false);
    } finally {
      running.delete(id);
    }
  }

  let lastId = 0;
  const sendRequest =
    os === 'android'
      ? (...[method, url, id, headers, data, responseType, , , withCredentials]: AndroidRequest) =>
          void run(id, {
            method,
            url,
            headers: Object.fromEntries(headers),
            data,
            responseType,
            withCredentials,
          })
      : (request: AppleRequest, callback: (id: number) => void) => {
          const id = ++lastId;
          // The script gets the id before `run` starts, so it can match the events that carry it.
          callback(id);
          run(id, request);
        };

  phone.send = send;
  function end(call?: Call) {
    if (!call) return;
    // Destroying a request under way makes it fail with ECONNRESET, which `exchange` would take
    // for a broken connection and send again without this flag. The flag also stops a call that is
    // still waiting to be sent.
    call.isOver = true;
    call.sent?.destroy();
  }
  /** The end of the script ends its requests. */
  phone.endRequests = () => [...running.values()].forEach(end);
  phone.isLoading = () => running.size > 0;
  return {
    turbo: {
      ...blobs.modules,
      Networking: {
        sendRequest,
        // The id of a finished request is no longer in `running`, and `end` does nothing for
        // undefined.
        abortRequest: (id: number) => end(running.get(id)),
        clearCookies(done: (isDone: boolean) => void) {
          if (os === 'android') disk.cookies = '';
          done(true);
        },
      },
    },
    expo: {
      ...(phone.declared.has('web pages forget members') && {
        WebPages: {
          forget() {
            disk.pageStorage = '';
            // On Android their cookies lie elsewhere.
            if (os === 'ios') disk.cookies = '';
          },
        },
      }),
      ExpoNetwork: { getNetworkStateAsync: getNetworkState },
    },
  };
}
