/*
 * Builds the list of coins that one exchange starts with. A fixed table comes first, in the order
 * of the ids; when more are asked for, further coins are computed from their ids alone, so the
 * same id gives the same coin each time. Table and computed coins go through one helper, which
 * derives the networks, their ids and their token symbols from a few arguments. createCoins() then
 * copies the entries and puts one coin that isn't open yet behind them. The categories serve both
 * as texts to show and as the source of the type that coins are sorted by.
 */
import { type NetworkName, networks } from './networks.ts';

/**
 * One coin on one network. The id belongs to this pair and not to the network: Ethereum has a
 * different id under each coin that runs on it.
 */
export type Network = { name: NetworkName; id: number; tokenSymbol: string; decimals: number };

export type Coin = {
  id: number;
  code: string;
  name: string;
  /**
   * The same as the code, except for the rupiah, which shows "Rp".
   */
  symbol: string;
  color: string;
  /** Decimals of the smallest unit that the ledger counts. */
  decimals: number;
  /**
   * For one whole coin, on a scale where the rupiah itself is 1.
   */
  basePrice: number;
  /**
   * A share and not a percentage: 0.03 is 3 %. The rupiah has 0.
   */
  swing: number;
  /** How many of it there are. */
  supply: number;
  category: Category;
  /**
   * The order counts: the first is the coin's home, and a deposit of coins takes its token symbol
   * from there.
   */
  networks: Network[];
  /** Announced, and not traded before this day. */
  listedAt: string;
  /** No longer traded, nor told of; who holds it keeps it. */
  isGone?: boolean;
};

/**
 * The order of the keys matters. invented() picks by position and skips the first, so a category
 * put in between gives computed coins another category, and one put in front makes "new" one of
 * those it picks.
 */
export const categories = {
  new: {
    name: { en: 'New', id: 'Baru' },
    about: { en: 'Listed on Dovra within the last week.', id: 'Baru hadir di Dovra dalam seminggu terakhir.' },
  },
  money: {
    name: { en: 'Digital money', id: 'Uang digital' },
    about: { en: 'It is made to be paid with and kept.', id: 'Koin ini dibuat untuk membayar dan disimpan.' },
  },
  platform: {
    name: { en: 'Smart contracts', id: 'Smart contract' },
    about: {
      en: 'It pays for programs that run on its network.',
      id: 'Koin ini dipakai membayar program yang berjalan di jaringannya.',
    },
  },
  finance: {
    name: { en: 'DeFi', id: 'DeFi' },
    about: {
      en: 'It belongs to a service that lends and trades without a bank.',
      id: 'Koin ini milik layanan pinjam dan tukar aset tanpa bank.',
    },
  },
  stable: {
    name: { en: 'Stablecoins', id: 'Stablecoin' },
    about: { en: 'Its price follows the US dollar.', id: 'Harganya mengikuti dolar AS.' },
  },
  meme: {
    name: { en: 'Memes', id: 'Meme' },
    about: {
      en: 'It began as a joke, and its price moves a lot.',
      id: 'Koin ini berawal dari lelucon, dan harganya sering berubah tajam.',
    },
  },
  world: {
    name: { en: 'Games', id: 'Game' },
    about: { en: 'It is used in games and virtual worlds.', id: 'Koin ini dipakai di game dan dunia virtual.' },
  },
  data: {
    name: { en: 'Data and AI', id: 'Data dan AI' },
    about: { en: 'It pays for data and computing.', id: 'Koin ini dipakai membayar data dan komputasi.' },
  },
};
/**
 * Taken from the keys above, so a coin can't name a category that has no texts.
 */
export type Category = keyof typeof categories;

/**
 * A day long past, shared by all coins but the announced one, which overwrites it.
 */
const LISTED = '2021-03-01T03:00:00.000Z';
/**
 * The swing of the two coins that follow the dollar, far below that of the others.
 */
const CALM = 0.0012;

/**
 * Fills in what follows from the rest. Network ids are the coin's id times 100 plus the place in
 * the list: Ethereum, with id 3, gets 300 at home under "ETH" and 301 on Optimism under "ETH" and
 * that network's suffix. They stay unique while a coin has no more than 100 networks. The decimals
 * of the coin hold on all its networks.
 */
const coin = (
  id: number,
  code: string,
  name: string,
  color: string,
  basePrice: number,
  swing: number,
  supply: number,
  category: Category,
  on: NetworkName[],
  decimals = 8,
): Coin => ({
  id,
  code,
  name,
  symbol: code,
  color,
  decimals,
  basePrice,
  swing,
  supply,
  category,
  networks: on.map((network, place) => ({
    name: network,
    id: id * 100 + place,
    // At home a coin goes by its own code.
    tokenSymbol: place ? code + networks[network].suffix : code,
    decimals,
  })),
  listedAt: LISTED,
});

/** Only whole ones change hands; taxes and fees tell which part of them they are with decimals. */
const rupiah: Coin = {
  ...coin(1, 'IDR', 'Rupiah', '#27379E', 1, 0, 0, 'money', [], 0),
  symbol: 'Rp',
  // On a network it is a token with a name of its own.
  networks: [
    { name: 'ethereum', id: 100, tokenSymbol: 'IDRT', decimals: 0 },
    { name: 'bsc', id: 101, tokenSymbol: 'IDRTB', decimals: 0 },
  ],
};

/**
 * Each id is the place in this list plus one. createCoins() relies on it: after the last entry it
 * goes on with the next number, so a new coin belongs at the end with the next id, or two coins
 * would share one.
 */
const listed = [
  rupiah,
  coin(2, 'BTC', 'Bitcoin', '#C2640F', 1_842_350_000, 0.022, 19_800_000, 'money', ['bitcoin']),
  coin(3, 'ETH', 'Ethereum', '#5566B8', 62_415_000, 0.03, 120_000_000, 'platform', ['ethereum', 'optimism']),
  coin(4, 'USDT', 'Tether', '#1F8A6B', 16_420, CALM, 140e9, 'stable', ['ethereum', 'tron', 'bsc', 'polygon', 'ton'], 6),
  coin(5, 'DVQ', 'Dovra Token', '#3043BC', 850, 0.025, 500_000_000, 'finance', ['ethereum']),
  coin(6, 'BNB', 'BNB', '#C98A04', 11_300_000, 0.025, 139_000_000, 'platform', ['bsc']),
  coin(7, 'SOL', 'Solana', '#8A4FFF', 2_950_000, 0.04, 530_000_000, 'platform', ['solana']),
  coin(8, 'XRP', 'XRP', '#3A4A5E', 39_400, 0.035, 59e9, 'money', ['ripple'], 6),
  coin(9, 'ADA', 'Cardano', '#2A5BD7', 11_250, 0.038, 35e9, 'platform', ['cardano'], 6),
  coin(10, 'DOGE', 'Dogecoin', '#BA9F33', 3_420, 0.045, 148e9, 'meme', ['dogecoin']),
  coin(11, 'USDC', 'USD Coin', '#2775CA', 16_410, CALM, 60e9, 'stable', ['ethereum', 'solana'], 6),
  coin(12, 'TRX', 'TRON', '#E5242B', 4_480, 0.022, 95e9, 'platform', ['tron'], 6),
  coin(13, 'DOT', 'Polkadot', '#D6207B', 64_900, 0.038, 1_500_000_000, 'platform', ['polkadot']),
  coin(14, 'AVAX', 'Avalanche', '#E84142', 372_000, 0.042, 410_000_000, 'platform', ['avalanche']),
  coin(15, 'LTC', 'Litecoin', '#4C6FAE', 1_720_000, 0.03, 75_000_000, 'money', ['litecoin']),
  coin(16, 'LINK', 'Chainlink', '#2F5FE0', 268_000, 0.04, 640_000_000, 'data', ['ethereum', 'bsc']),
  coin(17, 'POL', 'Polygon', '#7B3FE4', 3_650, 0.042, 10e9, 'platform', ['polygon', 'ethereum']),
  coin(18, 'TON', 'Toncoin', '#1C8FD1', 52_300, 0.035, 2_500_000_000, 'platform', ['ton']),
  coin(19, 'XLM', 'Stellar', '#4B5B8C', 4_610, 0.036, 31e9, 'money', ['stellar'], 7),
  coin(20, 'ATOM', 'Cosmos', '#4A4E7C', 73_800, 0.037, 390_000_000, 'platform', ['cosmos'], 6),
  coin(21, 'UNI', 'Uniswap', '#E0357D', 118_500, 0.043, 600_000_000, 'finance', ['ethereum']),
  coin(22, 'AAVE', 'Aave', '#7C6BC4', 3_890_000, 0.044, 15_000_000, 'finance', ['ethereum']),
  coin(23, 'ALGO', 'Algorand', '#46505A', 3_120, 0.038, 8_500_000_000, 'platform', ['algorand'], 6),
  coin(24, 'HBAR', 'Hedera', '#5B5F66', 2_840, 0.04, 42e9, 'platform', ['hedera']),
  coin(25, 'TIA', 'Celestia', '#7B2BF9', 27_900, 0.055, 680_000_000, 'platform', ['celestia'], 6),
  coin(26, 'XTZ', 'Tezos', '#2C7DF7', 10_900, 0.036, 1_000_000_000, 'platform', ['tezos'], 6),
  coin(27, 'KSM', 'Kusama', '#5C5C66', 242_000, 0.04, 16_000_000, 'platform', ['kusama']),
  coin(28, 'ZEC', 'Zcash', '#D9A11E', 742_000, 0.045, 16_000_000, 'money', ['zcash']),
  coin(29, 'DASH', 'Dash', '#2573C2', 361_000, 0.038, 12_000_000, 'money', ['dash']),
  coin(30, 'OP', 'Optimism', '#FF0420', 11_800, 0.05, 1_700_000_000, 'platform', ['optimism']),
  coin(31, 'SHIB', 'Shiba Inu', '#E4561F', 0.2065, 0.05, 589e12, 'meme', ['ethereum'], 4),
  coin(32, 'PEPE', 'Pepe', '#4C9540', 0.1732, 0.065, 420e12, 'meme', ['ethereum'], 4),
  coin(33, 'FLOKI', 'Floki', '#C68A2D', 1.4187, 0.06, 9.6e12, 'meme', ['ethereum', 'bsc'], 4),
  coin(34, 'SAND', 'The Sandbox', '#0C8DD6', 4_530, 0.048, 2_400_000_000, 'world', ['ethereum', 'polygon']),
  coin(35, 'MANA', 'Decentraland', '#E8543F', 4_870, 0.046, 1_900_000_000, 'world', ['ethereum']),
  coin(36, 'AXS', 'Axie Infinity', '#2B7BD0', 41_200, 0.05, 160_000_000, 'world', ['ethereum']),
  coin(37, 'GRT', 'The Graph', '#6747ED', 1_640, 0.045, 9_500_000_000, 'data', ['ethereum']),
  coin(38, 'FET', 'Artificial Superintelligence', '#27327A', 12_700, 0.055, 2_600_000_000, 'data', ['ethereum']),
  coin(39, 'CRV', 'Curve', '#A5412F', 9_850, 0.052, 1_300_000_000, 'finance', ['ethereum']),
  coin(40, 'COMP', 'Compound', '#12A06E', 812_000, 0.045, 9_000_000, 'finance', ['ethereum']),
];

/**
 * One for each digit, at the index of that digit.
 */
const SYLLABLES = ['ka', 'ra', 'mi', 'to', 'lu', 'ne', 'sa', 'vo', 'di', 'bo'];

/** More coins than anybody invents by hand: a long list is what slow screens show themselves with. */
function invented(id: number): Coin {
  // Id 41 becomes "lu" and "ra", so the code is LURA and the name Lura. All syllables have two
  // letters and differ, so two ids never make the same word.
  const word = [...String(id)].map((digit) => SYLLABLES[Number(digit)]).join('');
  const name = word[0]!.toUpperCase() + word.slice(1);
  // The mask clears the highest bit of each of the three bytes, so no channel passes 7f and the
  // colour stays dark. Padding keeps six digits when the first ones are zero.
  const color = `#${((id * 0x3d4f1b) & 0x7f7f7f).toString(16).padStart(6, '0')}`;
  // Ids run through the seven categories after "new": 41 leaves 6, which is place 7, "data", and
  // 42 starts again at "money".
  const kind = (Object.keys(categories) as Category[])[1 + (id % 7)]!;
  // Prices grow by 6 % from one id to the next, to about 436 for id 41, and fall back to 40 at
  // each multiple of 200, so that they don't grow without end.
  return coin(id, word.toUpperCase(), name, color, 40 * 1.06 ** (id % 200), 0.05, 1e9, kind, ['ethereum']);
}

/** Interest in per cent a year, for coins that earn some. */
export const earnRates: Record<string, string | undefined> = {
  BTC: '1.2',
  ETH: '2.4',
  USDT: '5.5',
  USDC: '5',
  SOL: '4.1',
  DOT: '7.5',
  ATOM: '8.2',
};

/** The exchange's coins, the rupiah first and, last, one that is announced for three days from now. */
export function createCoins(count: number, now: number): Coin[] {
  // It doesn't count towards the number asked for, and its id is its own as long as that number
  // stays below 901.
  const announced = coin(901, 'SAGA', 'Sagara', '#0F7C8C', 2_450, 0.06, 1e9, 'world', ['ethereum', 'solana']);
  // Each exchange may change its own.
  const coins = Array.from({ length: count }, (_, index) => ({ ...(listed[index] ?? invented(index + 1)) }));
  // The day is reckoned from the time passed in, so it agrees with the exchange's clock even where
  // that is ahead of the machine's. A count of 0 still gives this one coin.
  return [...coins, { ...announced, listedAt: new Date(now + 3 * 86_400_000).toISOString() }];
}
