import { EventEmitter } from 'node:events';

import { RealtimeClient } from '@/core/request/realtimeClient';

class FakeSubscription extends EventEmitter {
  subscribe = () => this.emit('subscribed');
  unsubscribe = () => this.emit('unsubscribed');
}

class FakeConnection extends EventEmitter {
  sub = new FakeSubscription();
  connect = () => this.emit('connected');
  disconnect = () => this.emit('disconnected');
  newSubscription = () => this.sub;
}

const made: FakeConnection[] = [];
function Engine() {
  const connection = new FakeConnection();
  made.push(connection);
  return connection;
}

const ACCESS = { token: 'a-token', channelName: 'shop#1' };

const open = () => {
  const client = new RealtimeClient();
  const handlers = { event: jest.fn(), status: jest.fn() };
  client.init('ws://here', ACCESS, handlers, Engine as never);
  const publish = (uuid?: string, source: EventEmitter = made.at(-1)!.sub) =>
    source.emit('publication', { data: { uuid, event: 'message-create', payload: uuid } });
  return { client, handlers, publish };
};

beforeEach(() => {
  made.length = 0;
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
});

test('passes a publication on once, whichever way it comes, and forgets it after 15 others', () => {
  const { handlers, publish } = open();
  publish('first');
  publish('first', made[0]);
  expect(handlers.event.mock.calls).toEqual([['message-create', 'first']]);

  for (let index = 0; index < 14; index += 1) publish(`other ${index}`);
  publish('first');
  expect(handlers.event).toHaveBeenCalledTimes(15);
  publish('the fifteenth');
  publish('first');
  expect(handlers.event).toHaveBeenCalledTimes(17);
});

test('passes a publication without an id on each time', () => {
  const { handlers, publish } = open();
  publish();
  publish();
  expect(handlers.event).toHaveBeenCalledTimes(2);
});

test('a second start silences the first connection and remembers what was seen', () => {
  const { client, handlers, publish } = open();
  publish('seen');
  const [first] = made;
  const next = { event: jest.fn() };
  client.init('ws://here', { ...ACCESS, channelName: 'shop#2' }, next);

  expect(handlers.status).toHaveBeenLastCalledWith('disconnected', undefined);
  publish('late', first.sub);
  publish('seen');
  expect(handlers.event).toHaveBeenCalledTimes(1);
  expect(next.event).not.toHaveBeenCalled();
  publish('new');
  expect(next.event).toHaveBeenCalledTimes(1);
  expect(client.status).toBe('connected');
});

test.each([
  ['a dropped connection is built anew', () => made[0].emit('disconnected'), 2],
  ['a lost subscription is built anew', () => made[0].sub.emit('unsubscribed'), 2],
  ['a subscription in error counts as up', () => made[0].sub.emit('error'), 1],
  ['what is up stays as it is', () => undefined, 1],
])('on a check, %s', (_, happen, count) => {
  const { client } = open();
  happen();
  client.checkAndConnect();
  expect(made).toHaveLength(count);
});

test('a logout closes everything, and nothing comes back by itself', () => {
  const { client, publish, handlers } = open();
  publish('seen');
  client.logout();
  expect(client.status).toBe('disconnected');
  client.checkAndConnect();
  expect(made).toHaveLength(1);

  client.init('ws://here', ACCESS, handlers, Engine as never);
  publish('seen');
  expect(handlers.event).toHaveBeenCalledTimes(2);
});

test('without a token nothing changes', () => {
  const { client } = open();
  const held = client.client;
  client.init('ws://here', { ...ACCESS, token: '' }, { event: jest.fn() });
  expect(client.client).toBe(held);
  expect(client.status).toBe('connected');
});
