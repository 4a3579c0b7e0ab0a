/*
 * Holds the scenes of one story as data and turns the one asked for into a film. The pictures are
 * built once, when the module loads, as layers that still wait for the film's length; the words
 * are traced into shapes at each call. Order within a list is part of the picture, since an
 * earlier layer covers a later one.
 */
import { box, circle, drawnTo, fill, film, type Layer, layer, line, type Point, pen } from './drawing.ts';
import { lettering } from './lettering.ts';

const SIZE: Point = [360, 640];
/**
 * In frames, 30 to a second, so five seconds. Movements must end before it; the latest, the last
 * purchase on the chart, ends at 18 + 4 * 24 + 10 = 124.
 */
const LENGTH = 150;
const WHITE = '#FFFFFF';
const INDIGO = '#3043BC';
const NIGHT = '#1B2250';
const LILAC = '#AEBBFF';
const GOLD = '#F2C14E';

type Scene = {
  ground: string;
  words: Record<'en' | 'id', string[]>;
  note?: Record<'en' | 'id', string[]>;
  draws: Layer[];
};

/** Grows out of nothing at a frame. */
const pops = (frame: number) => ({ [frame]: [0, 0], [frame + 10]: [100, 100] });
/**
 * Before its first frame a value holds what it starts with, so the layer stays hidden until then.
 */
const appears = (frame: number) => ({ [frame]: 0, [frame + 10]: 100 });

const count = (length: number) => Array.from({ length }, (_, index) => index);

/** Coins fall onto a pile, one after the other. */
const pile = count(7).map((index) => {
  // The last coin, index 6, starts at frame 102 and lands at y 344. Steps of 26 leave a gap of 4
  // between coins 22 high.
  const [x, y, frame] = [180 + (index % 2) * 6, 500 - index * 26, 12 + index * 15];
  return layer([box([128, 22], 11), fill(index % 2 ? GOLD : WHITE)], {
    at: { [frame]: [x, y - 90], [frame + 12]: [x, y] },
    opacity: appears(frame),
  });
});

/** Four weeks; the same day of each is ticked. */
const calendar = count(28).flatMap((index) => {
  // Index 10 is column 3 of row 1: it stands at [180, 374], is chosen, and its gold box pops at
  // frame 47.
  const at: Point = [60 + (index % 7) * 40, 330 + Math.floor(index / 7) * 44];
  const isChosen = index % 7 === 3;
  const frame = 25 + Math.floor(index / 7) * 22;
  const tick = line([
    [-6, 0],
    [-1.5, 5],
    [7, -5],
  ]);
  // A chosen day lists its tick, then the gold box, then this plain one, so that each lies over
  // the next.
  const day = layer([box([30, 30], 8), fill('#2E3A7D')], { at });
  return isChosen
    ? [
        layer([tick, pen(NIGHT, 3)], { at, opacity: appears(frame + 4) }),
        layer([box([34, 34], 9), fill(GOLD)], { at, scale: pops(frame) }),
        day,
      ]
    : [day];
});

/** A price that goes up and down, with a purchase every so often. */
const prices = [0, 34, 12, -40, -22, 30, 62, 20, -30, -58, -20, 26, 8];
/**
 * Y grows downward, so a larger number is drawn lower: 62 stands at 472, -58 at 352.
 */
const places = prices.map((price, index): Point => [30 + index * 25, 410 + price]);
/**
 * After the filter, index counts purchases and not prices: the dot on price 3 has index 1 and pops
 * at frame 42.
 */
const chart = [
  ...places
    .filter((_, index) => index % 3 === 0)
    .map((at, index) => layer([circle(18), fill(GOLD)], { at, scale: pops(18 + index * 24) })),
  layer([line(places), drawnTo({ 10: 0, 118: 100 }), pen(WHITE, 4)]),
];

/** A button that stops and goes on. */
const button = [
  layer([box([14, 56], 5, [-16, 0]), box([14, 56], 5, [16, 0]), fill(INDIGO)], {
    at: [180, 390],
    opacity: { 55: 100, 65: 0 },
  }),
  layer(
    [
      line(
        [
          [-16, -30],
          [32, 0],
          [-16, 30],
        ],
        true,
      ),
      fill(INDIGO),
    ],
    { at: [180, 390], opacity: appears(58) },
  ),
  layer([circle(150), fill(WHITE)], {
    at: [180, 390],
    scale: { 0: [100, 100], 50: [100, 100], 56: [90, 90], 66: [100, 100] },
  }),
  layer([circle(196), pen(LILAC, 3)], { at: [180, 390], scale: pops(4) }),
];

/**
 * The position here is the film's number, so a scene put in between renumbers those after it.
 */
const scenes: Scene[] = [
  {
    ground: INDIGO,
    words: { en: ['Buy a little,', 'again and again'], id: ['Beli sedikit,', 'tapi rutin'] },
    draws: pile,
  },
  {
    ground: NIGHT,
    words: { en: ['You choose the amount,', 'the day and the hour'], id: ['Kamu pilih jumlah,', 'hari, dan jamnya'] },
    draws: calendar,
  },
  {
    ground: INDIGO,
    words: {
      en: ['Prices rise and fall.', 'Your schedule goes on'],
      id: ['Harga naik dan turun.', 'Jadwal kamu jalan terus'],
    },
    draws: chart,
  },
  {
    ground: NIGHT,
    words: { en: ['Pause or stop', 'whenever you like'], id: ['Jeda atau hentikan', 'kapan saja'] },
    note: {
      en: ['Crypto prices can fall sharply.', 'You can lose money.'],
      id: ['Harga kripto bisa turun tajam.', 'Kamu bisa rugi.'],
    },
    draws: button,
  },
];

/** Film `number`, counted from 1, of the stories that tell what recurring buy is; nothing when there is none. */
export function recurringBuyFilm(language: 'en' | 'id', number: number): object | undefined {
  const scene = scenes[number - 1];
  if (!scene) return undefined;
  const { ground, words, note, draws } = scene;
  // The ground fills the whole picture and has to stay last, or it would hide what comes after it.
  return film(SIZE, LENGTH, [
    ...words[language].map((text, index) =>
      layer([...lettering(text, 28), fill(WHITE)], { at: [180, 150 + index * 36], opacity: appears(index * 8) }),
    ),
    ...(note?.[language] ?? []).map((text, index) =>
      layer([...lettering(text, 17), fill(LILAC)], { at: [180, 540 + index * 24], opacity: appears(80) }),
    ),
    ...draws,
    layer([box(SIZE, 0, [180, 320]), fill(ground)]),
  ]);
}
