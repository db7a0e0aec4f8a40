import type { IncomingMessage, ServerResponse } from 'node:http';

import { toText } from './here';

type Listener = { response: ServerResponse; host?: string };

/** A data message as the messaging service hands it over; `notification` only on a tapped notice. */
export type PushMessage = {
  data?: Record<string, unknown>;
  notification?: unknown;
  [more: string]: unknown;
};

const listeners = new Set<Listener>();

/** Delivers push messages to apps that run in a browser, which listen at GET /control/push. */
export const push = {
  listen(request: IncomingMessage, response: ServerResponse) {
    const listener = { response, host: request.headers.host };
    response.writeHead(200, {
      'content-type': 'text/event-stream',
      'cache-control': 'no-store',
      'access-control-allow-origin': '*',
    });
    response.write('retry: 1000\n\n');
    listeners.add(listener);
    response.on('close', () => listeners.delete(listener));
  },

  /** Returns how many apps were listening. */
  deliver(message: PushMessage): number {
    for (const { response, host } of listeners) response.write(`data: ${toText(message, host)}\n\n`);
    return listeners.size;
  },

  disconnectAll: () => listeners.forEach(({ response }) => response.destroy()),
};
