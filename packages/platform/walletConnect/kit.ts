/*
 * Runs the wallet's end of WalletConnect on a store that the app hands in, and turns the library's
 * records into the plain types of `./types`. What the other side does arrives through the
 * listeners; what the app decides goes back through the returned object, by proposal id, session
 * topic or the request itself. The library keeps the proposals, sessions and requests, so they are
 * looked up anew at each call and may be gone by then.
 */
import { WalletKit } from '@reown/walletkit';
import { Core } from '@walletconnect/core';
import { buildApprovedNamespaces, getSdkError } from '@walletconnect/utils';
import type { Asker, Listeners, Options, Refusal, SessionRequest, WalletConnect } from './types';

type Kit = Awaited<ReturnType<typeof WalletKit.init>>;
type Proposed = ReturnType<Kit['getPendingSessionProposals']>[number];
type Pending = ReturnType<Kit['getPendingSessionRequests']>[number];
type Namespace = { chains?: string[]; methods: string[]; events: string[] };

const PREFIX = 'walletconnect/';

/**
 * Each key gets the prefix on its way into the store and loses it on its way out, so the library
 * sees only its own entries, under the names that it gave them.
 */
const storageOf = (store: Options['storage']) => {
  const keys = async () =>
    store
      .getAllKeys()
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => key.slice(PREFIX.length));
  const getItem = async <Value>(key: string): Promise<Value | undefined> => {
    const text = store.getString(PREFIX + key);
    return text === undefined ? undefined : JSON.parse(text);
  };
  return {
    getKeys: keys,
    getEntries: async <Value>(): Promise<[string, Value][]> =>
      Promise.all((await keys()).map(async (key): Promise<[string, Value]> => [key, (await getItem<Value>(key))!])),
    getItem,
    // JSON has no text for `undefined`: "null" is written then, and the key reads back as `null`.
    setItem: async (key: string, value: unknown) => store.set(PREFIX + key, JSON.stringify(value) ?? 'null'),
    removeItem: async (key: string) => store.delete(PREFIX + key),
  };
};

type About = { name?: string; url?: string; icons?: string[] };
type Verified = Pending['verifyContext']['verified'];

/**
 * A scam flag or a failed check outweighs all else, even a "VALID" beside it. Without any
 * verification the origin is just the url that the dapp gave, and the trust is `unconfirmed`.
 */
function askerOf({ name = '', url = '', icons = [] }: About, verified?: Verified): Asker {
  const isWrong = verified?.isScam || verified?.validation === 'INVALID';
  const trust = isWrong ? 'dangerous' : verified?.validation === 'VALID' ? 'known' : 'unconfirmed';
  return { name, url, icon: icons[0] ?? '', origin: verified?.origin || url, trust };
}

/**
 * Both "eip155:1" and "eip155" give "eip155".
 */
const familyOf = (key: string) => key.split(':')[0]!;

/** All that a dapp has asked for of one family, which it may have done chain by chain. */
function wantedOf({ optionalNamespaces, requiredNamespaces }: Proposed, family: string) {
  const entries = [optionalNamespaces, requiredNamespaces].flatMap((namespaces) =>
    Object.entries((namespaces ?? {}) as Record<string, Namespace>).filter(([key]) => familyOf(key) === family),
  );
  // A chain may stand in the list of its family or be the key itself: "eip155" with the chains
  // ["eip155:1"], and "eip155:1" without a list, both give ["eip155:1"].
  return {
    chains: entries.flatMap(([key, { chains }]) => chains ?? (key.includes(':') ? [key] : [])),
    methods: entries.flatMap(([, { methods }]) => methods ?? []),
    events: entries.flatMap(([, { events }]) => events ?? []),
  };
}

/**
 * Keys of the library's own errors. `refuse` takes only their messages; the code it sends is
 * `SERVER_ERROR` for each of them.
 */
const reasons = {
  rejected: 'USER_REJECTED_METHODS',
  unknownMethod: 'UNSUPPORTED_METHODS',
  failed: 'SESSION_SETTLEMENT_FAILED',
  notAllowed: 'UNAUTHORIZED_UPDATE_REQUEST',
} as const satisfies Record<Refusal, string>;
const SERVER_ERROR = -32_000;

const first = (entries: string[]) => [...new Set(entries)];

export async function openKit(options: Options, listeners: Listeners): Promise<WalletConnect> {
  const { projectId, relayUrl, verifyUrl, metadata, storage } = options;
  const core = new Core({
    projectId,
    relayUrl,
    storage: storageOf(storage),
    telemetryEnabled: false,
    logger: 'silent',
  });
  // It reports each start all the same.
  Object.assign(core.eventClient, { init: async () => {} });
  if (verifyUrl) Object.assign(core.verify, { getVerifyUrl: () => verifyUrl });
  await core.start();
  const kit = await WalletKit.init({
    core,
    metadata,
    // Its queue stands still behind a request without an answer; the app has one of its own.
    signConfig: { disableRequestQueue: true },
  });

  // The asker's name comes from the session of the topic. Where that has ended meanwhile, name,
  // url and icon are empty, and the other requests in a list still come through.
  const requestOf = ({ id, topic, params, verifyContext }: Pending): SessionRequest => ({
    id,
    topic,
    chain: params.chainId,
    method: params.request.method,
    params: params.request.params,
    asker: askerOf(kit.getActiveSessions()[topic]?.peer.metadata ?? {}, verifyContext?.verified),
  });
  // Approving needs the whole proposal, while the app holds only its id. The error is thrown
  // inside the async `approve`, so its caller sees a rejection.
  const proposalOf = (id: number) => {
    const proposal = Object.values(kit.getPendingSessionProposals()).find((each) => each.id === id);
    if (!proposal) throw new Error('The proposal has run out');
    return proposal;
  };
  const respond = ({ id, topic }: SessionRequest, answer: { result: unknown } | { error: object }) =>
    kit.respondSessionRequest({ topic, response: { id, jsonrpc: '2.0', ...answer } as never });

  kit.on('session_proposal', ({ id, params, verifyContext }) => {
    // Keys come by family or by chain: "eip155:1", "eip155:137" and "solana" are told as
    // ["eip155", "solana"].
    const keys = Object.keys({ ...params.optionalNamespaces, ...params.requiredNamespaces });
    const asker = askerOf(params.proposer.metadata, verifyContext.verified);
    listeners.onProposal({ id, asker, families: first(keys.map(familyOf)) });
  });
  kit.on('session_request', (request) => listeners.onRequest(requestOf(request)));
  kit.on('proposal_expire', ({ id }) => listeners.onExpired(id));
  kit.on('session_request_expire', ({ id }) => listeners.onExpired(id));
  kit.on('session_delete', ({ topic }) => listeners.onEnded(topic));

  return {
    pair: (uri) => kit.pair({ uri, activatePairing: true }),
    sessions: () =>
      Object.values(kit.getActiveSessions()).map(({ topic, peer, namespaces }) => {
        const { name, url, icons } = peer.metadata;
        const all = Object.values(namespaces);
        return {
          topic,
          name,
          url,
          icon: icons?.[0] ?? '',
          accounts: all.flatMap(({ accounts }) => accounts),
          chains: all.flatMap(({ chains }) => chains ?? []),
        };
      }),
    requests: () => kit.getPendingSessionRequests().map(requestOf),

    async approve(id, addresses) {
      const proposal = proposalOf(id);
      const supportedNamespaces = Object.fromEntries(
        Object.entries(addresses).map(([family, address]) => {
          // Only families with an address are offered, each with just what was asked for: the
          // chains "eip155:1" and "eip155:137" with the address "0xab" give the accounts
          // "eip155:1:0xab" and "eip155:137:0xab".
          const wanted = wantedOf(proposal, family);
          return [family, { ...wanted, accounts: wanted.chains.map((chain) => `${chain}:${address}`) }];
        }),
      );
      const namespaces = buildApprovedNamespaces({ proposal, supportedNamespaces });
      await kit.approveSession({ id, namespaces, relayProtocol: proposal.relays[0]?.protocol });
    },
    reject: (id) => kit.rejectSession({ id, reason: getSdkError('USER_REJECTED_METHODS') }),

    answer: (request, result) => respond(request, { result }),
    refuse: (request, why) =>
      respond(request, { error: { code: SERVER_ERROR, message: getSdkError(reasons[why]).message } }),

    async switchChain(topic, chain, address) {
      const family = familyOf(chain);
      const { namespaces = {} } = kit.getActiveSessions()[topic] ?? {};
      const own = namespaces[family];
      // The session has ended, or was approved without this family: there is nothing to reorder.
      if (!own) return;
      const account = `${chain}:${address}`;
      // A set keeps the first of two equal entries, so a known chain moves to the front and a new
      // one is added there: ["eip155:1", "eip155:137"] becomes ["eip155:137", "eip155:1"] on a
      // switch to 137.
      const changed = {
        ...own,
        accounts: first([account, ...own.accounts]),
        chains: first([chain, ...(own.chains ?? [])]),
      };
      // An update replaces the namespaces as a whole, so the other families go along unchanged.
      // The events wait for the acknowledgement: by then the dapp knows the chain that they speak
      // of.
      const { acknowledged } = await kit.updateSession({ topic, namespaces: { ...namespaces, [family]: changed } });
      await acknowledged();
      const news = { chainChanged: Number(chain.split(':')[1]), accountsChanged: [account] };
      for (const [name, data] of Object.entries(news)) {
        if (own.events.includes(name)) await kit.emitSessionEvent({ topic, event: { name, data }, chainId: chain });
      }
    },
    disconnect: (topic) => kit.disconnectSession({ topic, reason: getSdkError('USER_DISCONNECTED') }),
  };
}
