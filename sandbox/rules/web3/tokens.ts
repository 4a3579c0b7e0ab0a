import { scatter, seedOf } from '../market.ts';
import type { NetworkName } from '../networks.ts';

/** The chains of the web3 wallet. The second one has a plain price for gas, and a low one. */
export const blockchains = {
  ethereum: {
    id: 'ethereum_mainnet',
    name: 'Ethereum',
    type: 'evm',
    chainId: 1,
    options: [],
    /** What a unit of gas costs, in the coin's smallest units. */
    baseFee: 2_500_000_000n,
  },
  optimism: {
    id: 'optimism_mainnet',
    name: 'Optimism',
    type: 'evm',
    chainId: 10,
    options: ['--hardfork', 'berlin', '--gas-price', '5000000'],
  },
  solana: { id: 'solana_mainnet', name: 'Solana', type: 'solana' },
} as const satisfies Partial<Record<NetworkName, object>>;

export type Blockchain = keyof typeof blockchains;
export type EvmBlockchain = Exclude<Blockchain, 'solana'>;

export type Token = {
  id: number;
  chain: Blockchain;
  symbol: string;
  name: string;
  decimals: number;
  /** The coin of the exchange whose price it has; others have a price of their own, or none. */
  coin?: string;
  price?: { base: number; swing: number; since?: number };
  isNative?: boolean;
  /** Stands in every wallet. Others show once a customer has some, or wants to see them. */
  isPinned?: boolean;
  /** Nobody lists it: it is found by its address only. */
  isUnlisted?: boolean;
  /** Made by somebody who wants to be taken for another. */
  isFalse?: boolean;
  /** One of many that are traded there; a wallet lists it once it has some, or its customer wants to see it. */
  isFromMarket?: boolean;
};

const both = (id: number, token: Omit<Token, 'id' | 'chain'>): Token[] => [
  { id, chain: 'ethereum', ...token },
  { id: id + 100, chain: 'optimism', ...token },
];

/** What the wallet knows by itself. */
const known: Token[] = [
  ...both(1, { symbol: 'ETH', name: 'Ethereum', decimals: 18, coin: 'ETH', isNative: true, isPinned: true }),
  ...both(2, { symbol: 'USDC', name: 'USD Coin', decimals: 6, coin: 'USDC', isPinned: true }),
  ...both(3, { symbol: 'USDT', name: 'Tether', decimals: 6, coin: 'USDT', isPinned: true }),
  { id: 4, chain: 'ethereum', symbol: 'DVQ', name: 'Dovra Token', decimals: 8, coin: 'DVQ' },
  { id: 5, chain: 'ethereum', symbol: 'LINK', name: 'Chainlink', decimals: 18, coin: 'LINK' },
  { id: 6, chain: 'ethereum', symbol: 'PADI', name: 'Padi', decimals: 0, price: { base: 0.0004, swing: 0.05 } },
  {
    id: 7,
    chain: 'ethereum',
    symbol: 'KOPI',
    name: 'Kopi',
    decimals: 18,
    price: { base: 1250, swing: 0.06, since: 2 },
  },
  { id: 8, chain: 'ethereum', symbol: 'WAYANG', name: 'Wayang', decimals: 18, price: { base: 86, swing: 0.05 } },
  { id: 9, chain: 'ethereum', symbol: 'USDC', name: 'USD Coin', decimals: 18, isFalse: true },
  { id: 10, chain: 'ethereum', symbol: 'BATIK', name: 'Batik', decimals: 18, isUnlisted: true },
  { id: 201, chain: 'solana', symbol: 'SOL', name: 'Solana', decimals: 9, coin: 'SOL', isNative: true, isPinned: true },
  { id: 202, chain: 'solana', symbol: 'USDC', name: 'USD Coin', decimals: 6, coin: 'USDC', isPinned: true },
];

/** On each network there are so many in all. */
const MARKET = 60;
const words = 'Komodo Rendang Gamelan Angklung Rinjani Bromo Toba Sate Becak Melati Garuda Kerbau Cendol Keris'.split(
  ' ',
);
const kinds: ((word: string) => [name: string, symbol: string])[] = [
  (word) => [word, word],
  (word) => [`Baby ${word}`, `B${word}`],
  (word) => [`${word} AI`, `${word}AI`],
  (word) => [`${word} Finance`, `${word}FI`],
  (word) => [`Super ${word}`, `S${word}`],
  (word) => [`${word} World`, `${word}W`],
  (word) => [`Mini ${word}`, `M${word}`],
  (word) => [`${word} Gold`, `${word}G`],
  (word) => [`Wrapped ${word}`, `W${word}`],
  (word) => [`${word} DAO`, `${word}DAO`],
  (word) => [`${word} Inu`, `${word}INU`],
  (word) => [`${word} Pay`, `${word}PAY`],
  (word) => [`${word} Labs`, `${word}L`],
];
const names = kinds.flatMap((kind) => words.map(kind));

/** Those of strangers, from dear ones to such that are worth next to nothing. */
const fromMarket = (Object.keys(blockchains) as Blockchain[]).flatMap((chain, place) => {
  const count = MARKET - known.filter((token) => token.chain === chain && !token.isUnlisted).length;
  return names.slice(place * MARKET, place * MARKET + count).map(([name, symbol], index): Token => {
    const seed = seedOf(name);
    return {
      id: (place + 1) * 1000 + index,
      chain,
      name,
      symbol: symbol.toUpperCase(),
      decimals: chain === 'solana' ? 6 : 18,
      price: { base: 10 ** (2 + 3 * scatter(seed, 0, 0)), swing: 0.05 + 0.03 * scatter(seed, 0, 1) },
      isFromMarket: true,
    };
  });
});

export const tokens: Token[] = [...known, ...fromMarket];

/** Its own coin stands for a chain. */
export const coinOf = (chain: Blockchain): Token => tokens.find((token) => token.chain === chain && token.isNative)!;
