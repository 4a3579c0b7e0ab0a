/*
 * Passes messages between sockets by topic and holds back those that nobody else is there to hear.
 * A socket subscribes through `listen`, a publisher goes through `say`, and both meet in the
 * `listeners` and `kept` maps, which all connections share. The two session methods are shorthands
 * that subscribe and publish in one request.
 */
import type { WebSocket } from '@fastify/websocket';
import type { FastifyInstance } from 'fastify';
import type { Exchange } from '../exchange.ts';

type Frame = { id: number; method?: string; params?: Record<string, string> & { topics?: string[] } };

/** A listener learns what was said before it came, but only once it knows that it is one. */
const SETTLING_MS = 200;

/** Carries what wallets and dapps tell each other, and can't read any of it. */
export function relay(server: FastifyInstance, { switches }: Exchange) {
  const listeners = new Map<string, Set<WebSocket>>();
  /** For those who aren't there yet. */
  const kept = new Map<string, { from: WebSocket; message: string }[]>();
  // Starting from the time, ids keep rising after a restart too, and they stay small enough for
  // exact JavaScript numbers.
  let lastId = Date.now() * 1000;

  // The topic doubles as the subscription's id, matching what `irn_subscribe` was answered.
  const tell = (to: WebSocket, topic: string, message: string) => {
    lastId += 1;
    const params = { id: topic, data: { topic, message, publishedAt: Date.now() } };
    to.send(JSON.stringify({ id: lastId, jsonrpc: '2.0', method: 'irn_subscription', params }));
  };
  const say = (from: WebSocket, topic: string, message: string) => {
    // The sender doesn't count as a listener: if it is alone on the topic, its message is kept.
    const others = [...(listeners.get(topic) ?? [])].filter((each) => each !== from);
    for (const other of others) tell(other, topic, message);
    if (!others.length) kept.set(topic, [...(kept.get(topic) ?? []), { from, message }]);
  };
  const listen = (socket: WebSocket, topic: string) => {
    listeners.set(topic, (listeners.get(topic) ?? new Set()).add(socket));
    // The socket is on the list already, so what is said during the wait reaches it directly.
    // Afterwards it gets what others left, which is then dropped, while its own messages stay for
    // somebody else. If A publishes alone and B subscribes, B hears it 200 ms later.
    setTimeout(() => {
      const missed = kept.get(topic) ?? [];
      const own = missed.filter(({ from }) => from === socket);
      kept.set(topic, own);
      for (const { from, message } of missed) if (from !== socket) tell(socket, topic, message);
    }, SETTLING_MS);
  };

  server.get('/relay', { websocket: true }, (socket) => {
    if (switches.isRelayStopped) return socket.terminate();
    socket.on('close', () => {
      for (const each of listeners.values()) each.delete(socket);
    });
    socket.on('message', (data: unknown) => {
      // Asked again for each message, so sockets opened before the switch was turned are cut off
      // as well, at their next word.
      if (switches.isRelayStopped) return socket.terminate();
      const { id, method, params = {} } = JSON.parse(String(data)) as Frame;
      // Frames without a method are replies to what `tell` sent, and need no answer.
      if (!method) return;
      const answer = (result: unknown) => socket.send(JSON.stringify({ id, jsonrpc: '2.0', result }));
      const { topic = '', message = '', pairingTopic = '', sessionTopic = '', topics = [] } = params;
      // The answer goes out before anything is heard on the topic: a list of ids for a batch, one
      // id for a single topic, otherwise true.
      answer(method === 'irn_batchSubscribe' ? topics : method === 'irn_subscribe' ? topic : true);
      if (method === 'irn_subscribe') listen(socket, topic);
      if (method === 'irn_batchSubscribe') for (const each of topics) listen(socket, each);
      if (method === 'irn_publish') say(socket, topic, message);
      // The proposer listens on the pairing topic for the response; its proposal is kept there
      // until a wallet subscribes.
      if (method === 'wc_proposeSession') {
        listen(socket, pairingTopic);
        say(socket, pairingTopic, params.sessionProposal!);
      }
      // The response goes to the pairing topic, where the proposer listens, and the settlement to
      // the new session topic, where it is kept if the proposer hasn't subscribed yet.
      if (method === 'wc_approveSession') {
        listen(socket, sessionTopic);
        say(socket, pairingTopic, params.sessionProposalResponse!);
        say(socket, sessionTopic, params.sessionSettlementRequest!);
      }
    });
  });

  /** Nobody vouches for a dapp here, unless the next answer is planned. */
  server.get('/verify/attestation/:id', async (_request, reply) => reply.code(404).send({}));
}
