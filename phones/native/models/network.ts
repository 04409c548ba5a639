// @ts-nocheck
// Requests go to the real stand-in server, through Node's own client. The address that the build
// was given leads to the server of this run.
import { Buffer } from 'node:buffer';
import { randomUUID } from 'node:crypto';
import { URL } from 'node:url';
import { BUILT_ADDRESS } from '../../address';
import { createHttpClient } from './httpClient';

/** More often no screen asks for the same thing: two of them may drive each other round in a circle. */
const MOST_REPEATS = 10;

export function createNetworkModels(phone) {
  const { os, device, disk } = phone;
  const exchange = createHttpClient(phone);
  const blobs = new Map();
  const running = new Map();
  const emit = (name, value) => phone.emit(name, value);
  const getNetworkState = () => {
    const type = device.isOnline ? 'WIFI' : 'NONE';
    return { type, isConnected: device.isOnline, isInternetReachable: device.isOnline };
  };
  /** The system tells of changes, and Android of nothing else. */
  phone.reconnect = () => {
    device.isOnline = true;
    globalThis.expo.modules.ExpoNetwork.emit('onNetworkStateChanged', getNetworkState());
  };
  const toAddress = (url) => {
    const isServer = url === BUILT_ADDRESS || url.startsWith(`${BUILT_ADDRESS}/`);
    return new URL(isServer ? phone.server + url.slice(BUILT_ADDRESS.length) : url);
  };

  const toMultipart = (parts, boundary) => {
    const chunks = [];
    for (const { headers: given, ...part } of parts) {
      // Android gets pairs.
      const headers = Array.isArray(given) ? Object.fromEntries(given) : given;
      if (!('string' in part) && !part.uri) throw new Error('Unrecognized FormData part.');
      if (part.uri && !headers['content-type'])
        throw new Error('Binary FormData part needs content-type header.');
      const content = 'string' in part ? Buffer.from(part.string) : phone.readFile(part.uri);
      if (!content) throw new Error(`Could not retrieve file for uri ${part.uri}`);
      const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}\r\n`);
      chunks.push(
        Buffer.from(`--${boundary}\r\n${lines.join('')}\r\n`),
        content,
        Buffer.from('\r\n'),
      );
    }
    return Buffer.concat([...chunks, Buffer.from(`--${boundary}--\r\n`)]);
  };

  function toBody(data, headers) {
    if ('formData' in data) {
      const boundary = `phone-${randomUUID()}`;
      headers['content-type'] = `multipart/form-data; boundary=${boundary}`;
      return toMultipart(data.formData, boundary);
    }
    const kind = ['string', 'base64', 'uri', 'blob'].find((name) => name in data);
    if (!kind) return undefined;
    if (!headers['content-type'] && kind !== 'blob')
      throw new Error('Payload is set but no content-type header specified');
    if (kind === 'string') return Buffer.from(data.string);
    if (kind === 'base64') return Buffer.from(data.base64, 'base64');
    if (kind === 'uri') return phone.readFile(data.uri);
    return blobs.get(data.blob.blobId);
  }

  /** How often each request has been sent since the app's start. */
  const counts = new Map();
  function count(method, url, body = '') {
    const key = `${method} ${url} ${body}`;
    const times = (counts.get(key) ?? 0) + 1;
    counts.set(key, times);
    if (times === MOST_REPEATS + 1)
      phone.report('network', `${method} ${url} is sent more than ${MOST_REPEATS} times`);
  }

  async function send(method, url, headers, body, call) {
    phone.requests.push({ method, url, headers, body });
    count(method, url, body);
    if (!device.isOnline) throw new Error('Unable to resolve host');
    const answer = await exchange(toAddress(url), method, headers, body, call);
    const isMoved = answer.status > 300 && answer.status < 400 && answer.headers.location;
    if (isMoved)
      return send('GET', new URL(answer.headers.location, url).href, headers, undefined, call);
    return { ...answer, url };
  }

  async function run(id, { method, url, headers, data, responseType, withCredentials }) {
    const call = {};
    running.set(id, call);
    try {
      const names = Object.fromEntries(headers.map(([name, value]) => [name.toLowerCase(), value]));
      // Those of the web pages inside the app, too.
      if (withCredentials && disk.cookies) names.cookie = disk.cookies;
      const isPlain = /^(get|head)$/i.test(method) || !data;
      const answer = await send(
        method,
        url,
        names,
        isPlain ? undefined : toBody(data, names),
        call,
      );
      emit('didReceiveNetworkResponse', [id, answer.status, answer.headers, answer.url]);
      if (responseType === 'blob') {
        const blobId = randomUUID();
        blobs.set(blobId, answer.content);
        const type = answer.headers['content-type'] ?? '';
        emit('didReceiveNetworkData', [
          id,
          { blobId, offset: 0, size: answer.content.length, type, name: '' },
        ]);
      } else
        emit('didReceiveNetworkData', [
          id,
          answer.content.toString(responseType === 'base64' ? 'base64' : 'utf8'),
        ]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, error.message, false]);
    } finally {
      running.delete(id);
    }
  }

  let lastId = 0;
  const sendRequest =
    os === 'android'
      ? (method, url, id, headers, data, responseType, _isGradual, _timeout, withCredentials) =>
          void run(id, { method, url, headers, data, responseType, withCredentials })
      : ({ headers, ...request }, callback) => {
          const id = ++lastId;
          callback(id);
          run(id, { ...request, headers: Object.entries(headers ?? {}) });
        };

  phone.send = send;
  function end(call) {
    if (!call) return;
    call.isOver = true;
    call.sent?.destroy();
  }
  /** The end of the script ends its requests. */
  phone.endRequests = () => [...running.values()].forEach(end);
  phone.isLoading = () => running.size > 0;
  return {
    turbo: {
      Networking: {
        sendRequest,
        abortRequest: (id) => end(running.get(id)),
        clearCookies(done) {
          if (os === 'android') disk.cookies = '';
          done(true);
        },
      },
      BlobModule: {
        getConstants: () => ({
          BLOB_URI_SCHEME: 'content',
          BLOB_URI_HOST: `${phone.client.applicationId}.blobs`,
        }),
        createFromParts: (parts, id) =>
          void blobs.set(
            id,
            Buffer.concat(
              parts.map(({ type, data }) =>
                type === 'string' ? Buffer.from(data) : blobs.get(data.blobId),
              ),
            ),
          ),
        release: (id) => void blobs.delete(id),
      },
      FileReaderModule: {
        readAsText: ({ blobId }) => blobs.get(blobId).toString(),
        readAsDataURL: ({ blobId, type }) =>
          `data:${type || 'application/octet-stream'};base64,${blobs.get(blobId).toString('base64')}`,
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
      ExpoNetwork: {
        getNetworkStateAsync: getNetworkState,
      },
    },
  };
}
