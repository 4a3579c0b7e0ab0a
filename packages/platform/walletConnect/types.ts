/** Somebody at the other end. All but `origin` and `trust` is their own word. */
export type Asker = {
  name: string;
  icon: string;
  url: string;
  /** The address from which it really spoke, as far as anybody can tell. */
  origin: string;
  /** Whether somebody vouches for the origin; `dangerous` where it is another one than it says, or known to steal. */
  trust: 'known' | 'unconfirmed' | 'dangerous';
};

/** A dapp would like to be connected. `families` are those of the chains that it can use: "eip155", "solana". */
export type Proposal = { id: number; asker: Asker; families: string[] };

/** A connected dapp. Accounts are written with their chain: "eip155:1:0x12…". */
export type Session = { topic: string; name: string; icon: string; url: string; accounts: string[]; chains: string[] };

/** Something that a connected dapp wants. `chain` is "eip155:1". */
export type SessionRequest = {
  id: number;
  topic: string;
  chain: string;
  method: string;
  params: unknown;
  asker: Asker;
};

export type Refusal = 'rejected' | 'unknownMethod' | 'failed' | 'notAllowed';

export type Listeners = {
  onProposal: (proposal: Proposal) => void;
  onRequest: (request: SessionRequest) => void;
  /** A proposal or a request has run out: nobody waits for its answer. */
  onExpired: (id: number) => void;
  /** A dapp has ended its session. */
  onEnded: (topic: string) => void;
};

export type Options = {
  projectId: string;
  relayUrl?: string;
  verifyUrl?: string;
  metadata: { name: string; description: string; url: string; icons: string[] };
  /** Holds the keys of all connections, so it has to be an encrypted one. */
  storage: {
    readonly isEncrypted: true;
    getAllKeys: () => string[];
    getString: (key: string) => string | undefined;
    set: (key: string, value: string) => void;
    delete: (key: string) => void;
  };
};

/** Connects dapps on other screens with the wallet here. Whatever needs the relay rejects without a line. */
export type WalletConnect = {
  pair: (uri: string) => Promise<void>;
  sessions: () => Session[];
  /** What waits for an answer, also from earlier runs of the app. */
  requests: () => SessionRequest[];
  /** `addresses` by family; the dapp gets all that it has asked for of these. */
  approve: (id: number, addresses: Record<string, string>) => Promise<void>;
  reject: (id: number) => Promise<void>;
  answer: (request: SessionRequest, result: unknown) => Promise<void>;
  refuse: (request: SessionRequest, why: Refusal) => Promise<void>;
  /** Makes a chain the first of a session, and tells the dapp as far as it listens. */
  switchChain: (topic: string, chain: string, address: string) => Promise<void>;
  disconnect: (topic: string) => Promise<void>;
};
