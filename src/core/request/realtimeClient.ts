import type { Centrifuge, Subscription } from 'centrifuge';

import { readNews } from '@/core/answers/readAnswer';
import { anything, needed, record, text } from '@/core/answers/readers';

export type ConnectionStatus = 'connecting' | 'connected' | 'disconnected';
type SubscriptionStatus = 'subscribing' | 'subscribed' | 'unsubscribed' | 'error';

interface RealtimeHandlers {
  event(event: string, payload: unknown): void;
  status(status: ConnectionStatus, context: unknown): void;
}

/** What the server sends over the channel. */
const publication = record({ uuid: text, event: needed(text), payload: anything });

const CONNECTION_EVENTS: ConnectionStatus[] = ['connecting', 'connected', 'disconnected'];
const SUBSCRIPTION_EVENTS: SubscriptionStatus[] = ['subscribing', 'subscribed', 'unsubscribed', 'error'];
const BUFFER_SIZE = 15;

/** One connection with one channel, which passes every publication on once. It knows nothing of the store. */
export class RealtimeClient {
  client: Centrifuge | null = null;
  /** What makes connections. It comes with the first one: a start does without it. */
  private Engine?: typeof Centrifuge;
  status: ConnectionStatus = 'disconnected';
  sub: Subscription | null = null;
  subStatus: SubscriptionStatus = 'unsubscribed';
  ws = '';
  token = '';
  channelName = '';
  handlers: Partial<RealtimeHandlers> = {};
  /** How often it has been up since the last login. */
  connections = 0;
  /** Counts the logouts, so that whoever waits for a token sees that it came too late. */
  logouts = 0;

  /** A ring of the newest publication ids, and the same ids for look-up. */
  readonly bufferSize = BUFFER_SIZE;
  buffer: (string | undefined)[] = new Array(BUFFER_SIZE).fill(undefined);
  bufferSet = new Set<string>();
  currentPosition = 0;

  init(
    ws: string,
    { token, channelName }: { token: string; channelName: string },
    handlers: Partial<RealtimeHandlers>,
    Engine = this.Engine,
  ) {
    if (!Engine || !ws || !token || !channelName || !handlers || Object.keys(handlers).length === 0) {
      console.log('[CENTRIFUGE] ws or token or channel or handlers is empty');
      return;
    }
    // The last user's events must not reach the next one.
    this.close();
    Object.assign(this, { ws, token, channelName, Engine, handlers: { ...handlers } });

    const client = new Engine(ws, { debug: false, token });
    this.client = client;
    CONNECTION_EVENTS.forEach((status) =>
      client.on(status, (context: unknown) => {
        if (this.client !== client) return;
        this.status = status;
        if (status === 'connected') this.connections += 1;
        this.handlers.status?.(status, context);
      }),
    );
    client.on('publication', ({ data }) => this.receive(data, '[CENTRIFUGE]'));
    this.connect();

    const sub = client.newSubscription(channelName);
    this.sub = sub;
    SUBSCRIPTION_EVENTS.forEach((status) =>
      sub.on(status, () => {
        this.subStatus = status;
      }),
    );
    sub.on('publication', ({ data }) => this.receive(data, '[CENTRIFUGE][SUBS]'));
    sub.subscribe();
  }

  connect() {
    console.log('[CENTRIFUGE][connect]');
    this.client?.connect();
  }

  logout() {
    console.log('[CENTRIFUGE][logout]');
    this.logouts += 1;
    this.close();
    Object.assign(this, { ws: '', token: '', channelName: '', handlers: {}, connections: 0 });
    this.buffer = new Array(BUFFER_SIZE).fill(undefined);
    this.bufferSet = new Set();
    this.currentPosition = 0;
  }

  /** Builds the connection anew when it is down and has not been logged out. */
  checkAndConnect() {
    console.log('[CENTRIFUGE][checkAndConnect]');
    const isUp =
      this.client && this.status !== 'disconnected' && this.sub && this.subStatus !== 'unsubscribed';
    if (isUp || !this.ws || !this.token || !this.channelName || Object.keys(this.handlers).length === 0)
      return;
    this.init(this.ws, { token: this.token, channelName: this.channelName }, this.handlers);
  }

  private close() {
    this.sub?.unsubscribe();
    this.sub?.removeAllListeners();
    this.client?.disconnect();
  }

  private receive(raw: unknown, source: string) {
    console.log(`${source}[publication]`);
    const data = readNews('publication', raw, publication);
    if (!data) return;
    if (data.uuid) {
      if (this.bufferSet.has(data.uuid)) {
        console.log(`${source}[publication] duplicate uuid `, data);
        return;
      }
      const oldest = this.buffer[this.currentPosition];
      if (oldest) this.bufferSet.delete(oldest);
      this.buffer[this.currentPosition] = data.uuid;
      this.bufferSet.add(data.uuid);
      this.currentPosition = (this.currentPosition + 1) % BUFFER_SIZE;
    }
    this.handlers.event?.(data.event, data.payload);
  }
}

/** The app's one real-time connection. */
export const realtimeClient = new RealtimeClient();
