import type { Blockchain } from './tokens.ts';

export type Collection = {
  id: string;
  chain: Blockchain;
  name: string;
  description: string;
  /** The exchange has looked at it. */
  isVerified?: boolean;
  /** Hidden for everybody who doesn't want it otherwise. */
  isSuspicious?: boolean;
  /** Names of its NFTs; what is no name is a number. */
  names: string[];
};

export type Nft = {
  /** By which the exchange knows it among all others. */
  id: number;
  /** By which its contract knows it. */
  tokenId: number;
  collection: Collection;
  name: string;
  /** How many of it the exchange gives to whoever gets one. */
  amount: number;
  hasBrokenPicture?: boolean;
};

const numbered = (name: string, count: number) => Array.from({ length: count }, (_, index) => `${name} #${index + 1}`);

/** The first two fill a page of NFTs, and lie on Solana. */
export const collections: Collection[] = [
  {
    id: 'wayang-kids',
    chain: 'solana',
    name: 'Wayang Kids',
    description: 'Shadow puppets who would rather play football. Drawn by hand in Yogyakarta.',
    isVerified: true,
    names: ['Little Gatotkaca', 'Little Srikandi', 'Little Arjuna', 'Little Semar', 'Little Bima'],
  },
  {
    id: 'becak-racers',
    chain: 'solana',
    name: 'Becak Racers',
    description: 'Three wheels, no brakes.',
    names: numbered('Becak', 5),
  },
  {
    id: 'batik-blocks',
    chain: 'ethereum',
    name: 'Batik Blocks',
    description:
      'Each block repeats one old pattern of Java, and no two are dyed alike. The kawung stands for a pure heart, the parang for never giving up, the truntum for love that comes back. Who holds a block may print it, wear it and hang it on a wall. Twice a year the workshop in Pekalongan makes a real cloth of one that is drawn by lot, and sends it to its owner.',
    isVerified: true,
    names: ['Kawung', 'Parang', 'Truntum', 'Megamendung', 'Sekar Jagad', 'Sidomukti'],
  },
  {
    id: 'kopi-club',
    chain: 'ethereum',
    name: 'Kopi Club',
    description: 'A card for a club that meets wherever somebody brews Kopi Tubruk.',
    names: numbered('Kopi Club', 6),
  },
  {
    id: 'spice-route',
    chain: 'optimism',
    name: 'Spice Route',
    description: 'Ports and islands on the way of cloves and nutmeg.',
    isVerified: true,
    names: ['Ternate', 'Tidore', 'Banda Neira', 'Ambon', 'Makassar', 'Banten'],
  },
  {
    id: 'angkot-jakarta',
    chain: 'optimism',
    name: 'Angkot Jakarta',
    description: 'Minibuses in all their colours.',
    names: numbered('Angkot', 6),
  },
  {
    id: 'free-airdrop',
    chain: 'ethereum',
    name: 'FREE 5,000 USDC >>> claim now at win-usdc.example before it is too late, only for the first thousand wallets',
    description: 'Visit https://win-usdc.example and connect your wallet to claim.',
    isSuspicious: true,
    names: numbered('<b>CLAIM</b> 5,000 USDC', 2),
  },
  ...['Orchids of Borneo', 'Volcano Watch', 'Pasar Malam', 'Kite Masters', 'Night Train'].map(
    (name, index): Collection => ({
      id: name.toLowerCase().replaceAll(' ', '-'),
      chain: index % 2 ? 'optimism' : 'ethereum',
      name,
      description: '',
      names: name === 'Night Train' ? [...numbered(name, 3), 'Last Stop Surabaya'] : numbered(name, 5),
    }),
  ),
];

/** In the order in which the exchange tells of them. */
export const nfts: Nft[] = collections
  .flatMap((collection) =>
    collection.names.map((name, index) => ({
      tokenId: index + 1,
      collection,
      name,
      amount: name === 'Truntum' ? 3 : 1,
      hasBrokenPicture: name === 'Kopi Club #2',
    })),
  )
  .map((nft, index) => ({ id: 500 + index, ...nft }));
