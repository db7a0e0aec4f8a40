/*
 * Makes the app's HTTP requests with Node's own client and its live connections with ws, and
 * reports their progress by name through emit. The two platforms' call shapes meet in send, which
 * picks the body, opens the request and tells of the response, its text and its end under one
 * request id. The count of unfinished requests is shared by send and isBusy. Sockets stand apart
 * in a map by id and don't make the network busy.
 */
import { request as openRequest } from 'node:http';
import { WebSocket } from 'ws';

import type { Device } from '../../Device';

interface FormPart {
  headers: Record<string, string> | [string, string][];
  string?: string;
  uri?: string;
}

interface Body {
  string?: string;
  formData?: FormPart[];
}

interface Query {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: Body;
}

type Emit = (name: string, event: unknown) => void;

const BOUNDARY = 'part-of-a-form';

const toPairs = (headers: FormPart['headers']) =>
  Array.isArray(headers) ? headers : Object.entries(headers);

function toForm(parts: FormPart[], { files }: Device, complain: (text: string) => void) {
  const texts = parts.map(({ headers, string, uri }) => {
    // A missing file is complained of, but the form is still built. The file isn't opened here: a
    // part without a string carries the text of its uri as content.
    if (uri && !files.has(uri)) complain(`A form names a file that isn't there: ${uri}`);
    const about = toPairs(headers).map((pair) => pair.join(': '));
    return `--${BOUNDARY}\r\n${about.join('\r\n')}\r\n\r\n${string ?? uri}\r\n`;
  });
  return `${texts.join('')}--${BOUNDARY}--\r\n`;
}

/** Requests and the live connection, by the phone's own events to and from the marketplace. */
export function createNetwork(device: Device, emit: Emit, complain: (text: string) => void) {
  const sockets = new Map<number, WebSocket>();
  let lastRequest = 0;
  let waiting = 0;

  function send(id: number, { method, url, headers, data }: Query) {
    const body = data.formData ? toForm(data.formData, device, complain) : data.string;
    // Spread after the app's headers, so it wins over a Content-Type spelled the same way. The
    // boundary named here has to be the one that toForm writes. Without form data nothing is
    // added.
    const type = data.formData && { 'Content-Type': `multipart/form-data; boundary=${BOUNDARY}` };
    const end = (error: string | null) => {
      waiting -= 1;
      emit('didCompleteNetworkResponse', [id, error, false]);
    };
    waiting += 1;
    // Without an agent nothing stays open behind the test.
    const request = openRequest(
      url,
      { method, headers: { ...headers, ...type }, agent: false },
      (response) => {
        emit('didReceiveNetworkResponse', [id, response.statusCode, response.headers, url]);
        let text = '';
        // Decoding in the stream keeps a character whole when its bytes fall into two chunks.
        response.setEncoding('utf8');
        response.on('data', (chunk: string) => (text += chunk));
        response.on('error', ({ message }) => end(message));
        response.on('end', () => {
          emit('didReceiveNetworkData', [id, text]);
          end(null);
        });
      },
    );
    request.on('error', ({ message }) => end(message));
    request.end(body);
    // Counts bytes, not characters: 'é' makes 2. An empty or missing body makes 0, and then no
    // sending is told of.
    const length = Buffer.byteLength(body ?? '');
    if (length) emit('didSendNetworkData', [id, length, length]);
  }

  function connect(url: string, protocols: string[] | null, { headers }: Query, id: number) {
    const socket = new WebSocket(url, protocols ?? [], { headers });
    sockets.set(id, socket);
    socket.on('open', () => emit('websocketOpen', { id, protocol: socket.protocol }));
    socket.on('message', (data) => emit('websocketMessage', { id, type: 'text', data: String(data) }));
    socket.on('close', (code, reason) => emit('websocketClosed', { id, code, reason: String(reason) }));
    socket.on('error', ({ message }) => emit('websocketFailed', { id, message }));
  }

  const sendRequest = {
    ios(query: Query, tellId: (id: number) => void) {
      const id = ++lastRequest;
      // The id goes out first, because send can emit didSendNetworkData under it before it
      // returns.
      tellId(id);
      send(id, query);
    },
    // The app brings its own id here. Of pairs with the same header name the last one stays: A: 1
    // and A: 2 become A: 2.
    android: (method: string, url: string, id: number, headers: [string, string][], data: Body) =>
      send(id, { method, url, headers: Object.fromEntries(headers), data }),
  };
  return {
    answers: {
      Networking: { sendRequest: sendRequest[device.platform] },
      WebSocketModule: {
        connect,
        send: (text: string, id: number) => sockets.get(id)?.send(text),
        close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
      },
      BlobModule: { getConstants: { BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null } },
    },
    isBusy: () => waiting > 0,
    stop: () => sockets.forEach((socket) => socket.terminate()),
  };
}
