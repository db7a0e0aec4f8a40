import type { IncomingMessage, ServerResponse } from 'node:http';

import { toText } from './here';

type Listener = { response: ServerResponse; host?: string; token: string };

/** A data message as the messaging service hands it over; `notification` only on a tapped notice. */
export type PushMessage = {
  data?: Record<string, unknown>;
  notification?: unknown;
  [more: string]: unknown;
};

const listeners = new Set<Listener>();

/** Who uses the app that a messaging token stands for. */
const users = new Map<string, number>();

/** Delivers push messages to apps that run in a browser, which listen at GET /control/push. */
export const push = {
  listen(request: IncomingMessage, response: ServerResponse) {
    const token = new URL(request.url ?? '', 'http://here').searchParams.get('token') ?? '';
    const listener = { response, host: request.headers.host, token };
    response.writeHead(200, {
      'content-type': 'text/event-stream',
      'cache-control': 'no-store',
      'access-control-allow-origin': '*',
    });
    response.write('retry: 1000\n\n');
    listeners.add(listener);
    response.on('close', () => listeners.delete(listener));
  },

  register: (token: string, userId: number) => users.set(token, userId),
  forget: (token: string) => users.delete(token),

  /** To every app, or to those of some users. Returns how many were listening. */
  deliver(message: PushMessage, userIds?: number[]): number {
    const reached = [...listeners].filter(({ token }) => !userIds || userIds.includes(users.get(token) ?? 0));
    for (const { response, host } of reached) response.write(`data: ${toText(message, host)}\n\n`);
    return reached.length;
  },

  disconnectAll: () => listeners.forEach(({ response }) => response.destroy()),
};
