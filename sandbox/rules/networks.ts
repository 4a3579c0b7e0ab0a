/**
 * Holds what is known of each chain that coins travel on: how it is called, how its tokens are
 * told apart and what its addresses and memos are made of. The alphabets come first because the
 * rows of the table take them as the characters of an address or a memo. An address reads as a
 * beginning, an alphabet and the number of characters that follow the beginning, so ['T', BASE58,
 * 33] describes 34 characters in all. It is plain data, looked up by key, as the history of Pro
 * money does for a network's name.
 */
const DIGITS = '0123456789';
/**
 * Lower case only, so addresses described with it have no capitals in them. After "0x", 40 of
 * these make the 42 characters of an Ethereum address.
 */
const HEX = `${DIGITS}abcdef`;
const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ';
const BASE32 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
/**
 * 24 capitals, 25 small letters without l, and 9 digits without 0 make 58. Digits stand last here,
 * while Bitcoin's own order begins with them, so a character's place in this string is not its
 * value in that encoding.
 */
const BASE58 = `${LETTERS}abcdefghijkmnopqrstuvwxyz123456789`;
/**
 * The last two signs are those of the URL-safe variant, in place of + and /.
 */
const BASE64 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_-';
/**
 * It lacks 1, b, i and o. The 1 in beginnings such as "bc1q" is the separator, so it has to be
 * part of the beginning and can't come from here.
 */
const BECH32 = 'qpzry9x8gf2tvdw0s3jn54khce6mua7l';

/**
 * Checking the table against this type also makes each address a tuple instead of a loose array.
 * Rows without a memo don't declare one, so code that reads it from just any row has to widen the
 * row's type first.
 */
type Network = {
  /**
   * The Pro history shows this name, not the next one. They can differ, as "Binance Smartchain"
   * and "BNB Smart Chain" do, so one can't replace the other.
   */
  blockchain: string;
  blockchainName: string;
  /**
   * Not unique: ERC-20 stands for Ethereum, Polygon, Avalanche and Optimism alike.
   */
  tokenType: string;
  /** Tells the token of one network from that of another. */
  suffix: string;
  color: string;
  /** How addresses look there: how they begin, and how many of which characters follow. */
  address: [start: string, characters: string, count: number];
  /** All customers share one address there and are told apart by memos of these characters. */
  memo?: string;
};

/** The chains that coins travel on. Their names are what the app's memo rules go by. */
export const networks = {
  bitcoin: {
    blockchain: 'Bitcoin',
    blockchainName: 'Bitcoin',
    tokenType: 'BTC',
    suffix: '',
    color: '#F7931A',
    address: ['bc1q', BECH32, 38],
  },
  ethereum: {
    blockchain: 'Ethereum',
    blockchainName: 'Ethereum',
    tokenType: 'ERC-20',
    suffix: '_ETH',
    color: '#627EEA',
    address: ['0x', HEX, 40],
  },
  bsc: {
    blockchain: 'Binance Smartchain',
    blockchainName: 'BNB Smart Chain',
    tokenType: 'BEP-20',
    suffix: '_BSC',
    color: '#E2A70B',
    address: ['0x', HEX, 40],
  },
  tron: {
    blockchain: 'TRON',
    blockchainName: 'TRON',
    tokenType: 'TRC-20',
    suffix: '_TRX',
    color: '#E5242B',
    address: ['T', BASE58, 33],
  },
  solana: {
    blockchain: 'Solana',
    blockchainName: 'Solana',
    tokenType: 'SPL',
    suffix: '_SOL',
    color: '#8A4FFF',
    address: ['', BASE58, 44],
  },
  polygon: {
    blockchain: 'Polygon',
    blockchainName: 'Polygon',
    tokenType: 'ERC-20',
    suffix: '_POL',
    color: '#7B3FE4',
    address: ['0x', HEX, 40],
  },
  avalanche: {
    blockchain: 'Avalanche C-Chain',
    blockchainName: 'Avalanche C-Chain',
    tokenType: 'ERC-20',
    suffix: '_AVAX',
    color: '#E84142',
    address: ['0x', HEX, 40],
  },
  optimism: {
    blockchain: 'Optimism',
    blockchainName: 'Optimism',
    tokenType: 'ERC-20',
    suffix: '_OP',
    color: '#FF0420',
    address: ['0x', HEX, 40],
  },
  ripple: {
    blockchain: 'Ripple',
    blockchainName: 'XRP Ledger',
    tokenType: 'XRP',
    suffix: '',
    color: '#3A4A5E',
    address: ['r', BASE58, 33],
    memo: DIGITS,
  },
  stellar: {
    blockchain: 'Stellar',
    blockchainName: 'Stellar',
    tokenType: 'XLM',
    suffix: '',
    color: '#4B5B8C',
    address: ['G', BASE32, 55],
    memo: LETTERS,
  },
  cardano: {
    blockchain: 'Cardano',
    blockchainName: 'Cardano',
    tokenType: 'ADA',
    suffix: '',
    color: '#2A5BD7',
    address: ['addr1q', BECH32, 97],
  },
  dogecoin: {
    blockchain: 'Dogecoin',
    blockchainName: 'Dogecoin',
    tokenType: 'DOGE',
    suffix: '',
    color: '#BA9F33',
    address: ['D', BASE58, 33],
  },
  polkadot: {
    blockchain: 'Polkadot',
    blockchainName: 'Polkadot',
    tokenType: 'DOT',
    suffix: '',
    color: '#D6207B',
    address: ['1', BASE58, 47],
  },
  kusama: {
    blockchain: 'Kusama',
    blockchainName: 'Kusama',
    tokenType: 'KSM',
    suffix: '',
    color: '#5C5C66',
    address: ['H', BASE58, 46],
  },
  cosmos: {
    blockchain: 'Cosmos',
    blockchainName: 'Cosmos Hub',
    tokenType: 'ATOM',
    suffix: '',
    color: '#4A4E7C',
    address: ['cosmos1', BECH32, 38],
    memo: LETTERS,
  },
  celestia: {
    blockchain: 'Celestia',
    blockchainName: 'Celestia',
    tokenType: 'TIA',
    suffix: '',
    color: '#7B2BF9',
    address: ['celestia1', BECH32, 38],
    memo: LETTERS,
  },
  ton: {
    blockchain: 'Ton Network',
    blockchainName: 'TON',
    tokenType: 'TON',
    suffix: '_TON',
    color: '#1C8FD1',
    address: ['UQ', BASE64, 46],
    memo: LETTERS,
  },
  tezos: {
    blockchain: 'Tezos',
    blockchainName: 'Tezos',
    tokenType: 'XTZ',
    suffix: '',
    color: '#2C7DF7',
    address: ['tz1', BASE58, 33],
  },
  algorand: {
    blockchain: 'Algorand',
    blockchainName: 'Algorand',
    tokenType: 'ALGO',
    suffix: '',
    color: '#46505A',
    address: ['', BASE32, 58],
    memo: LETTERS,
  },
  hedera: {
    blockchain: 'Hedera Hashgraph',
    blockchainName: 'Hedera',
    tokenType: 'HBAR',
    suffix: '',
    color: '#5B5F66',
    address: ['0.0.', DIGITS, 7],
    memo: LETTERS,
  },
  zcash: {
    blockchain: 'Zcash',
    blockchainName: 'Zcash',
    tokenType: 'ZEC',
    suffix: '',
    color: '#D9A11E',
    address: ['t1', BASE58, 33],
  },
  dash: {
    blockchain: 'Dash',
    blockchainName: 'Dash',
    tokenType: 'DASH',
    suffix: '',
    color: '#2573C2',
    address: ['X', BASE58, 33],
  },
  litecoin: {
    blockchain: 'Litecoin',
    blockchainName: 'Litecoin',
    tokenType: 'LTC',
    suffix: '',
    color: '#4C6FAE',
    address: ['ltc1q', BECH32, 38],
  },
} satisfies Record<string, Network>;

/**
 * Follows the table by itself: a new row adds its key, and removing one breaks the build wherever
 * its key is still named. Annotating the table as a Record of strings would lose these keys.
 */
export type NetworkName = keyof typeof networks;
