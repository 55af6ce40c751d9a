import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { createSocket, listenAgain, PUSHES_MISSED } from './socket';

/** A connection that dies as it does on a tablet that sleeps: nobody is told. */
class FakeWebSocket {
  static OPEN = 1;
  static all: FakeWebSocket[] = [];
  readyState = FakeWebSocket.OPEN;
  protocol = 'graphql-transport-ws';
  isAlive = true;
  onopen = () => {};
  onmessage = (_message: { data: string }) => {};
  onclose = (_event: { code: number; reason: string }) => {};
  close = vi.fn();
  constructor() {
    FakeWebSocket.all.push(this);
    setTimeout(() => this.onopen());
  }
  send(message: string) {
    const answers: Record<string, string> = { connection_init: 'connection_ack', ping: 'pong' };
    const type = answers[JSON.parse(message).type];
    if (type && this.isAlive) setTimeout(() => this.onmessage({ data: JSON.stringify({ type }) }));
  }
}
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a connection that no longer answers is opened anew, and one that does stays', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('WebSocket', FakeWebSocket);
  const onBack = vi.fn();
  addEventListener(PUSHES_MISSED, onBack, { once: true });
  const socket = createSocket(() => ({}));
  socket.subscribe({ query: 'subscription { missionsAdded }' }, { next() {}, error() {}, complete() {} });
  await vi.advanceTimersByTimeAsync(300_000);
  expect(FakeWebSocket.all).toHaveLength(1);
  for (const connection of FakeWebSocket.all) connection.isAlive = false;
  await vi.advanceTimersByTimeAsync(40_000);
  expect(FakeWebSocket.all).toHaveLength(2);
  expect(onBack).toHaveBeenCalledOnce();
  socket.dispose();
});

test('where no socket gets through, pages hear now and then that they must ask themselves', async () => {
  vi.useFakeTimers();
  class SilentWebSocket extends FakeWebSocket {
    override send() {}
  }
  vi.stubGlobal('WebSocket', SilentWebSocket);
  const ask = vi.fn();
  addEventListener(PUSHES_MISSED, ask);
  onTestFinished(() => removeEventListener(PUSHES_MISSED, ask));
  const socket = createSocket(() => ({}));
  socket.subscribe({ query: 'subscription { missionsAdded }' }, { next() {}, error() {}, complete() {} });
  await vi.advanceTimersByTimeAsync(65_000);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('a gateway that closes the connection, whatever it says, ends no subscription', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('WebSocket', FakeWebSocket);
  FakeWebSocket.all = [];
  const ask = vi.fn();
  addEventListener(PUSHES_MISSED, ask);
  onTestFinished(() => removeEventListener(PUSHES_MISSED, ask));
  const socket = createSocket(() => ({}));
  const link = ApolloLink.from([listenAgain, new GraphQLWsLink(socket)]);
  const onError = vi.fn();
  new ApolloClient({ cache: new InMemoryCache(), link })
    .subscribe({ query: gql('subscription { missionsAdded }') })
    .subscribe({ error: onError });
  await vi.advanceTimersByTimeAsync(10);
  for (const code of [1008, 1011]) {
    FakeWebSocket.all.at(-1)?.onclose({ code, reason: 'policy' });
    await vi.advanceTimersByTimeAsync(5000);
  }
  expect(FakeWebSocket.all).toHaveLength(3);
  expect(ask).toHaveBeenCalled();
  expect(onError).not.toHaveBeenCalled();
  socket.dispose();
});
