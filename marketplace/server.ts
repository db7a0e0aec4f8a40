import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { Socket } from 'node:net';

import { Resvg } from '@resvg/resvg-js';

import { api, fail, findEndpoint, type ApiRequest, type Base } from './api';
import type { Fields } from './Fields';
import { parseForm, readBody } from './body';
import { speak } from './clock';
import { countries, goTo } from './countries';
import { control, follow, isServerGone, logRequest, type ControlOrder } from './control';
import type { Outcome } from './Outcome';
import { features } from './features';
import { findFile } from './files';
import { toText } from './here';
import { live } from './live';
import { drawPage, drawPayment } from './pages';
import { drawPicture } from './pictures';
import { push } from './push';
import { isSigned } from './signature';
import { showPayment } from './state/merch';
import { countryOf, shops } from './state/shops';
import { findUser } from './state/users';

const BASES: Record<string, Base> = { api2: 'main', shopapp: 'second' };

/** Error reports come from apps that may not know their session any more. */
const UNSIGNED = 'misc/reportError/';

const SESSION_LOST = fail('Your session has ended. Please log in again', { code: 10 });
const NOT_SIGNED = fail('The request is not signed correctly', { code: 2 });

Object.values(features).forEach((feature) => feature(api));

const toNumber = (value: unknown) => Number(value) || 0;

function toRequest(query: Fields, body: Fields): Omit<ApiRequest, 'user' | 'files'> {
  const read = (name: string) => body[name] ?? query[name];
  return {
    query,
    body,
    text: (name) => String(read(name) ?? ''),
    number: (name) => toNumber(read(name)),
    list: (name) => {
      const value = read(name);
      // Long or sparse lists of a form arrive as a record of positions.
      return Array.isArray(value) ? value : Object.values((value as Fields) ?? {});
    },
  };
}

async function answerApi(message: IncomingMessage, base: Base, endpoint: string): Promise<Outcome> {
  const url = message.url ?? '';
  const query = parseForm(url.split('?').slice(1).join('?'));
  const method = message.method ?? 'GET';
  const { body, files } = await readBody(message);
  logRequest({ method, base, endpoint, query, body, files: files.map(({ field }) => field) });

  return follow(endpoint, async () => {
    if (endpoint !== UNSIGNED && !isSigned(url)) return { http: 200, body: NOT_SIGNED };
    const found = findEndpoint(method, base, endpoint);
    if (!found) {
      console.log(`Nobody answers ${method} ${endpoint} on the ${base} base`);
      return { http: 404, body: fail(`Unknown request ${endpoint}`, { hideError: true }) };
    }
    const user = findUser(String(query.m_id ?? ''), String(query.token ?? ''));
    if (!user && !found.isOpen) return { http: 200, body: SESSION_LOST };
    speak(query.lang);
    goTo(user ? countryOf(shops[user.shopId]) : countries[0]);
    const request = { ...toRequest(query, body), files, user } as ApiRequest;
    return { http: 200, body: await found.handler(request) };
  });
}

function allowOrigins(message: IncomingMessage, response: ServerResponse) {
  response.setHeader('access-control-allow-origin', message.headers.origin ?? '*');
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, OPTIONS');
  response.setHeader(
    'access-control-allow-headers',
    message.headers['access-control-request-headers'] ?? '*',
  );
  response.setHeader('access-control-max-age', '86400');
  // By its hour a phone notices that its own clock is wrong.
  response.setHeader('access-control-expose-headers', 'date');
}

function send(response: ServerResponse, http: number, type: string, content: string | Buffer) {
  response.writeHead(http, { 'content-type': type });
  response.end(content);
}

/** Ends the connection within an answer. Had it not begun, a browser would quietly ask once more. */
function breakOff(response: ServerResponse) {
  response.writeHead(200, { 'content-length': 1000 });
  response.write(' ', () => response.destroy());
}

async function serve(message: IncomingMessage, response: ServerResponse) {
  const path = (message.url ?? '/').split('?')[0].slice(1);
  const [place, ...rest] = path.split('/');
  const name = rest.join('/');
  const sendJson = (http: number, body: unknown) =>
    send(response, http, 'application/json', toText(body, message.headers.host));

  if (place !== 'control' && isServerGone()) return void message.socket.destroy();
  allowOrigins(message, response);
  if (message.method === 'OPTIONS') return void response.writeHead(204).end();

  if (place in BASES) {
    const outcome = await answerApi(message, BASES[place], name);
    if (outcome === 'dropped' || isServerGone()) return breakOff(response);
    return sendJson(outcome.http, outcome.body);
  }
  if (place === 'control') {
    if (name !== 'push') return sendJson(200, control((await readBody(message)).body as ControlOrder));
    return isServerGone() ? void message.socket.destroy() : push.listen(message, response);
  }
  // The app's training order shows a picture of the marketplace's own site.
  if (place === 'pictures' || place === 'images') {
    const picture = drawPicture(name);
    // Only a browser draws the picture's own format; a phone gets its pixels.
    return /Mozilla/.test(message.headers['user-agent'] ?? '')
      ? send(response, 200, 'image/svg+xml', picture)
      : send(response, 200, 'image/png', new Resvg(picture).render().asPng());
  }
  // From the documentation's own range: behind a router nobody knows their real one.
  if (place === 'ip') return sendJson(200, { ip: '203.0.113.24' });
  // The marketplace's own site has some pages that the app knows by their path.
  if (place === 'pages' || place === 'docs') return send(response, 200, 'text/html', drawPage(name));
  const payment = place === 'payments' ? showPayment(name, message.method === 'POST') : undefined;
  if (payment) return send(response, 200, 'text/html', drawPayment(payment));
  const file = place === 'files' ? findFile(name) : undefined;
  if (file) return send(response, 200, file.type, file.data);
  return send(response, 404, 'text/plain', 'Nothing here');
}

export function createMarketplace() {
  const server = createServer((message, response) => {
    serve(message, response).catch((error: unknown) => {
      console.error(`${message.method} ${message.url}`, error);
      if (!response.headersSent) send(response, 500, 'application/json', '{}');
    });
  });
  server.on('upgrade', (message: IncomingMessage, socket: Socket, head: Buffer) => {
    if (isServerGone()) socket.destroy();
    else live.accept(message, socket, head);
  });
  return server;
}
