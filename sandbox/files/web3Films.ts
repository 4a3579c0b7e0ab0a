/*
 * Keeps stories page by page, with words in two languages and layers to draw, and turns one page
 * into a film. Small helpers build the pictures when the module loads, and the pages combine them,
 * often with a later starting frame for what should come second. web3Film finds the page by story
 * name and number, traces its words into shapes and lays them over the picture and a plain ground.
 */
import { box, circle, drawnTo, fill, film, type Layer, layer, line, type Point, pen } from './drawing.ts';
import { lettering } from './lettering.ts';

const SIZE: Point = [360, 640];
const LENGTH = 150;
const WHITE = '#FFFFFF';
const INDIGO = '#3043BC';
const NIGHT = '#1B2250';
const LILAC = '#AEBBFF';
const GOLD = '#F2C14E';

/**
 * The frames are object keys, and JavaScript lists whole-number keys in ascending order, so the
 * keyframes come out sorted.
 */
const pops = (frame: number) => ({ [frame]: [0, 0], [frame + 10]: [100, 100] });
const appears = (frame: number) => ({ [frame]: 0, [frame + 10]: 100 });
/**
 * The middle of the drawings. Coins and frames spread around the same point but write its numbers
 * out, so moving it means changing them too.
 */
const AT: Point = [180, 390];

/** A key; whoever holds it owns what it opens. */
const key = (color: string, frame = 15, at = AT): Layer[] => [
  layer(
    [
      line([
        [-8, 0],
        [70, 0],
      ]),
      line([
        [48, 0],
        [48, 26],
      ]),
      line([
        [66, 0],
        [66, 20],
      ]),
      drawnTo({ [frame]: 0, [frame + 20]: 100 }),
      pen(color, 12),
    ],
    { at },
  ),
  layer([circle(64, [-40, 0]), pen(color, 12)], { at, scale: pops(frame) }),
];

/**
 * The box's lower edge, at 46 + 30 = 76, lies below those of the circles, at 75, 60 and 74, which
 * gives the cloud a flat base. One fill at the end colours all four.
 */
const cloud = (frame: number): Layer =>
  layer(
    [circle(110, [-50, 20]), circle(140, [10, -10]), circle(100, [66, 24]), box([180, 60], 30, [6, 46]), fill(WHITE)],
    {
      at: AT,
      opacity: appears(frame),
    },
  );

/**
 * White like the cloud, so a key on it needs another colour and must come before it in the list.
 */
const phone = (frame: number): Layer[] => [
  layer([box([86, 6], 3, [0, 104]), fill(LILAC)], { at: AT, opacity: appears(frame) }),
  layer([box([176, 250], 26), fill(WHITE)], { at: AT, scale: pops(frame) }),
];

/** Coins on a ring of networks. */
const coins: Layer[] = [0, 1, 2, 3, 4].map((index) => {
  // Fifths of a circle, clockwise from the top because y grows downward: index 0 stands at [180,
  // 290], index 1 at about [275, 359].
  const turn = (index * 2 * Math.PI) / 5;
  const at: Point = [180 + 100 * Math.sin(turn), 390 - 100 * Math.cos(turn)];
  return layer([circle(56), fill(index % 2 ? GOLD : LILAC)], { at, scale: pops(20 + index * 14) });
});

const frames: Layer[] = [0, 1, 2, 3].map((index) => {
  // Two by two: index 3 stands at [240, 450]. Steps of 120 leave 24 between boxes 96 wide.
  const at: Point = [120 + (index % 2) * 120, 330 + Math.floor(index / 2) * 120];
  return layer([box([96, 96], 12), fill([GOLD, LILAC, WHITE, '#E8894A'][index]!)], {
    at,
    scale: pops(15 + index * 16),
  });
});

/**
 * Drawn from its top corner round, with a pen and no fill, so the ground shows through. Several
 * pages share this one layer, and a change shows in all of them.
 */
const shield: Layer = layer(
  [
    line(
      [
        [0, -90],
        [76, -60],
        [64, 40],
        [0, 96],
        [-64, 40],
        [-76, -60],
      ],
      true,
    ),
    drawnTo({ 10: 0, 70: 100 }),
    pen(WHITE, 10),
  ],
  { at: AT },
);

type Page = { en: string[]; id: string[]; draws: Layer[] };

/** Page by page. */
export const web3Stories = {
  key: {
    title: { en: 'Your key', id: 'Kunci kamu' },
    pages: [
      {
        en: ['Your wallet has a key.', 'Only you hold it'],
        id: ['Wallet kamu punya kunci.', 'Hanya kamu yang pegang'],
        draws: key(GOLD),
      },
      {
        en: ['It stays on', 'your phone'],
        id: ['Kunci itu ada', 'di HP kamu'],
        draws: [...key(INDIGO, 30), ...phone(8)],
      },
      {
        en: ['A locked copy lies', 'in your own cloud'],
        id: ['Salinan terkunci ada', 'di cloud kamu sendiri'],
        draws: [...key(INDIGO, 34), cloud(10)],
      },
      {
        en: ['On a new phone it', 'brings your wallet back'],
        id: ['Di HP baru, wallet', 'kamu kembali dengannya'],
        draws: [...key(GOLD, 60), shield],
      },
      {
        en: ['Never delete that copy.', "We can't replace it"],
        id: ['Jangan hapus salinannya.', 'Kami tidak bisa menggantinya'],
        draws: [shield],
      },
    ],
  },
  tokens: {
    title: { en: 'Tokens', id: 'Token' },
    pages: [
      { en: ['One wallet,', 'many networks'], id: ['Satu wallet,', 'banyak jaringan'], draws: coins },
      {
        en: ['Anybody can make a token.', 'Check its address'],
        id: ['Siapa saja bisa bikin token.', 'Cek alamatnya'],
        draws: [shield],
      },
    ],
  },
  nfts: {
    title: { en: 'NFTs', id: 'NFT' },
    pages: [
      {
        en: ['Pictures, tickets and', 'other things of your own'],
        id: ['Gambar, tiket, dan', 'barang milikmu'],
        draws: frames,
      },
      {
        en: ['A gift from a stranger', 'can be a trap'],
        id: ['Hadiah dari orang asing', 'bisa jadi jebakan'],
        draws: [...key(GOLD, 50), shield],
      },
    ],
  },
} satisfies Record<string, { title: { en: string; id: string }; pages: Page[] }>;

/**
 * Follows the object by itself: `satisfies` checks the shape but keeps the exact names, where a
 * declared Record<string, ...> would widen this to string.
 */
export type StoryName = keyof typeof web3Stories;

/** A page of a story, counted from 1. */
export function web3Film(language: 'en' | 'id', name: string, number: number): object | undefined {
  // The name can be any string, whatever the cast says. An unknown story has no pages and number 0
  // no entry, so both end as undefined.
  const page = (web3Stories[name as StoryName]?.pages as Page[] | undefined)?.[number - 1];
  if (!page) return undefined;
  return film(SIZE, LENGTH, [
    ...page[language].map((text, index) =>
      layer([...lettering(text, 26), fill(WHITE)], { at: [180, 150 + index * 36], opacity: appears(index * 8) }),
    ),
    ...page.draws,
    layer([box(SIZE, 0, [180, 320]), fill(number % 2 ? NIGHT : INDIGO)]),
  ]);
}
