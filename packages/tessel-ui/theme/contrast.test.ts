/*
 * Holds the colours of both themes to a least contrast. Each row of the table names inks, the
 * canvases they may stand on and the ratio they must reach; the test crosses them all and gathers
 * the pairs that fall short. A token that gets a new use as ink or canvas is covered only once it
 * stands in a row here.
 */
import { contrast } from './colour';
import { type ColorToken, darkTheme, lightTheme } from './theme';

const screens: ColorToken[] = ['canvasPrimary', 'canvasElevation'];
const surfaces: ColorToken[] = [...screens, 'canvasStain', 'canvasSecondary', 'canvasShadow', 'highlightCanvas'];
/**
 * Dark in either mode, so their inks are checked with the dark theme's values alone.
 */
const night: ColorToken[] = ['black', 'canvasProSecondary', 'staticDarkSubduedProduct'];

/**
 * The ratio itself still passes; only less than it is too faint.
 */
const TEXT = 4.5;
const MARK = 3;

const both = [lightTheme, darkTheme];
const alwaysDark = [darkTheme];

/**
 * Every ink meets every canvas of its row: the first one has 2 inks and 7 canvases, so 14 pairs in
 * each theme. A row without a fifth entry is checked in both themes.
 */
const pairs: [use: string, inks: ColorToken[], canvases: ColorToken[], least: number, themes?: typeof both][] = [
  ['texts', ['inkPrimary', 'inkSecondary'], [...surfaces, 'productSubdued'], TEXT],
  ['hints', ['inkTertiary', 'darkNeutral'], surfaces, TEXT],
  ['gains', ['inkSuccess', 'alertSuccess'], [...surfaces, 'subduedSuccess', 'successSubdued'], TEXT],
  ['losses', ['inkDanger', 'alertDanger'], [...surfaces, 'subduedDanger', 'dangerSubdued'], TEXT],
  ['warnings', ['inkWarning', 'alertWarning'], [...surfaces, 'subduedWarning', 'warningSubdued'], TEXT],
  ['links', ['productPrimary', 'primaryPrimary'], [...screens, 'subduedProduct', 'highlightSubdued'], TEXT],
  ['errors and statuses', ['dangerPrimary', 'warningPrimary', 'canvasDanger', 'canvasSuccess'], screens, TEXT],
  [
    'white on fills',
    ['staticLight'],
    [
      ...(['primaryPrimary', 'productPrimary', 'canvasProduct', 'highlightProduct'] as const),
      ...(['successPrimary', 'canvasSuccess', 'highlightSuccess'] as const),
      ...(['dangerPrimary', 'canvasDanger', 'highlightDanger'] as const),
      ...(['darkPrimary', 'darkStain', 'staticDark', 'black', 'canvasProPrimary', 'canvasProSecondary'] as const),
      ...(['staticDarkHighlightCanvas', 'staticDarkSubduedProduct', 'proBrickAvatar'] as const),
    ],
    TEXT,
  ],
  ['ink on light fills', ['staticDark'], ['lightPrimary', 'lightStain', 'canvasWarning'], TEXT],
  [
    'surfaces that are always dark',
    ['inkProSecondary', 'inkProTertiary', 'inkTertiary', 'inkSuccess', 'inkDanger'],
    night,
    TEXT,
    alwaysDark,
  ],
  ['gains on always dark', ['inkSuccess'], ['subduedProSuccess'], TEXT, alwaysDark],
  ['losses on always dark', ['inkDanger'], ['subduedProDanger'], TEXT, alwaysDark],
  ['warnings on always dark', ['inkWarning'], ['subduedProWarning'], TEXT, alwaysDark],
  ['charts', ['chartGreen', 'chartRed', 'productPrimary'], [...screens, 'canvasSecondary'], MARK],
  ['a switch that is off', ['lightSecondary'], [...screens, 'lightStain'], MARK],
];

test.each(pairs)('%s can be read in both themes', (_use, inks, canvases, least, themes = both) => {
  const faint = themes.flatMap(({ colors }) =>
    inks.flatMap((ink) =>
      canvases
        .filter((canvas) => contrast(colors[ink], colors[canvas]) < least)
        .map((canvas) => `${ink} on ${canvas}: ${contrast(colors[ink], colors[canvas]).toFixed(2)}`),
    ),
  );
  // Compared with an empty list, and not pair by pair, so that one run names every faint pair of
  // the row with its ratio.
  expect(faint).toEqual([]);
});
