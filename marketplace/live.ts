import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { WebSocketServer, type WebSocket } from 'ws';

import { toText } from './here';
import type { User } from './state/users';

const PING_SECONDS = 25;
const BAD_TOKEN = 3500;
const NO_PERMISSION = { code: 103, message: 'permission denied' };
const UNKNOWN_COMMAND = { code: 108, message: 'method not found' };

type Command = {
  id?: number;
  connect?: { token?: string };
  subscribe?: { channel: string };
  unsubscribe?: { channel: string };
};

type Client = { socket: WebSocket; host?: string; channel?: string; isSubscribed: boolean };

const channelByToken = new Map<string, string>();
const clients = new Set<Client>();
const sockets = new WebSocketServer({ noServer: true });

const channelOf = (shopId: number) => `shop#${shopId}`;
const send = ({ socket, host }: Client, message: unknown) => socket.send(toText(message, host));

function answer(client: Client, command: Command) {
  const reply = (message: object) => send(client, { id: command.id, ...message });

  if (command.connect) {
    client.channel = channelByToken.get(command.connect.token ?? '');
    if (!client.channel) return client.socket.close(BAD_TOKEN, 'invalid token');
    return reply({ connect: { client: randomUUID(), version: '1', ping: PING_SECONDS } });
  }
  if (command.subscribe) {
    if (command.subscribe.channel !== client.channel) return reply({ error: NO_PERMISSION });
    client.isSubscribed = true;
    return reply({ subscribe: {} });
  }
  if (command.unsubscribe) {
    client.isSubscribed = false;
    return reply({ unsubscribe: {} });
  }
  // A command without an id is an answer to a ping.
  if (command.id) reply({ error: UNKNOWN_COMMAND });
}

sockets.on('connection', (socket: WebSocket, request: IncomingMessage) => {
  const client: Client = { socket, host: request.headers.host, isSubscribed: false };
  const ping = setInterval(() => send(client, {}), PING_SECONDS * 1000);
  clients.add(client);
  socket.on('message', (data) => {
    for (const line of String(data).split('\n')) {
      if (line) answer(client, JSON.parse(line) as Command);
    }
  });
  socket.on('close', () => {
    clearInterval(ping);
    clients.delete(client);
  });
});

/** The channel over which a shop's chat events reach its apps. */
export const live = {
  /** What an app needs to listen to its shop. */
  invite(user: User) {
    const token = randomUUID();
    const channelName = channelOf(user.shopId);
    channelByToken.set(token, channelName);
    return { token, channelName };
  },

  publish(shopId: number, event: string, payload: unknown = {}) {
    const channel = channelOf(shopId);
    const pub = { data: { uuid: randomUUID(), event, payload } };
    for (const client of clients) {
      if (client.isSubscribed && client.channel === channel) send(client, { push: { channel, pub } });
    }
  },

  accept(request: IncomingMessage, ...rest: [IncomingMessage['socket'], Buffer]) {
    sockets.handleUpgrade(request, ...rest, (socket) => sockets.emit('connection', socket, request));
  },

  /** Takes no token any more that was given out before. */
  endInvitations() {
    channelByToken.clear();
    live.disconnectAll();
  },

  disconnectAll: () => clients.forEach(({ socket }) => socket.terminate()),
};
