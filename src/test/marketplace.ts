/**
 * The app's store against a stand-in marketplace of its own, without a phone or a browser between them. A test file
 * that uses it begins with
 *
 *     jest.mock('@/platform/http', () => jest.requireActual('@/test/marketplace'));
 */
import { spawn, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { request as sendRequest } from 'node:http';

import type { ControlOrder, LoggedRequest } from '../../marketplace/control';
import { isMultipart, type MultipartBody } from '@/platform/http/multipart';
import type { HttpAnswer, HttpConfig, HttpRequest } from '@/platform/http/types';

const BOUNDARY = 'part-of-a-test';

let server: ChildProcess | undefined;
let origin = '';

function encodeMultipart({ multipart }: MultipartBody): string {
  const parts = multipart.map((part) => {
    const file = 'file' in part ? part.file : undefined;
    const about = file ? `; filename="${file.name}"\r\nContent-Type: ${file.type}` : '';
    const content = 'file' in part ? part.file.uri : part.value;
    return `--${BOUNDARY}\r\nContent-Disposition: form-data; name="${part.name}"${about}\r\n\r\n${content}\r\n`;
  });
  return `${parts.join('')}--${BOUNDARY}--\r\n`;
}

const sendText = (path: string, method: string, headers: Record<string, string>, body?: string) =>
  new Promise<{ status: number; text: string }>((resolve, reject) => {
    // Without an agent nothing stays open behind the test.
    const request = sendRequest(`${origin}${path}`, { method, headers, agent: false }, (response) => {
      let text = '';
      response.setEncoding('utf8');
      response.on('data', (chunk: string) => (text += chunk));
      response.on('error', reject);
      response.on('end', () => resolve({ status: response.statusCode ?? 0, text }));
    });
    request.on('error', reject);
    request.end(body);
  });

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Stands in for the HTTP layer of the platform. */
export async function sendHttp<T>({ url, method, headers, data }: HttpRequest): Promise<HttpAnswer<T>> {
  const body = method.toLowerCase() === 'get' ? undefined : data;
  const config: HttpConfig = { url, method: method.toLowerCase(), headers, data: body };
  const { pathname, search } = new URL(url);
  const answer = await sendText(
    pathname + search,
    method.toUpperCase(),
    isMultipart(body) ? { ...headers, 'Content-Type': `multipart/form-data; boundary=${BOUNDARY}` } : headers,
    isMultipart(body) ? encodeMultipart(body) : body,
  ).catch(() => {
    throw { message: 'Network Error', config };
  });
  const { status } = answer;
  const content = parse(answer.text);
  if (status < 200 || status > 299) {
    throw {
      message: `Request failed with status code ${status}`,
      response: { status, data: content },
      config,
    };
  }
  return { data: content as T, status, config };
}

const waiting = new Set<NodeJS.Timeout>();
const startTimer = globalThis.setTimeout;

/** What the app asks for until it is answered would go on after the tests, and keep their process alive. */
function endTimers() {
  waiting.forEach(clearTimeout);
  globalThis.setTimeout = (() => undefined) as unknown as typeof setTimeout;
}

export const marketplace = {
  async start() {
    globalThis.setTimeout = Object.assign((...timer: Parameters<typeof startTimer>) => {
      const started = startTimer(...timer);
      waiting.add(started);
      return started;
    }, startTimer);
    // Some test environments colour the text that the address is read from.
    const child = spawn(process.execPath, ['--import', 'tsx', 'marketplace/index.ts'], {
      env: { ...process.env, PORT: '0', FORCE_COLOR: '0' },
    });
    server = child;
    origin = await new Promise<string>((resolve, reject) => {
      let said = '';
      const listen = (chunk: Buffer) => {
        said += chunk;
        const address = /http:\/\/\S+/.exec(said)?.[0];
        if (address) resolve(address);
      };
      child.stdout.on('data', listen);
      child.stderr.on('data', (chunk: Buffer) => (said += chunk));
      child.on('exit', () => reject(new Error(`The marketplace did not start: ${said}`)));
    });
  },

  async stop() {
    if (!server || server.exitCode !== null) return;
    const ended = once(server, 'exit');
    server.kill();
    await ended;
    endTimers();
  },

  /** Gives an order to the control address (see the marketplace's README). */
  async control(order: ControlOrder): Promise<LoggedRequest[]> {
    const headers = { 'Content-Type': 'application/json' };
    const { text } = await sendText('/control/', 'POST', headers, JSON.stringify(order));
    return (JSON.parse(text) as { requests: LoggedRequest[] }).requests;
  },

  /** The newest request of an endpoint, as it arrived. */
  async received(endpoint: string): Promise<LoggedRequest | undefined> {
    return (await marketplace.control({})).filter((request) => request.endpoint === endpoint).pop();
  },
};
