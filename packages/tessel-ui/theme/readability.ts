import { contrast, isDark, lighten, toHex } from './colour';
import type { Colors, ColorToken } from './theme';

interface Themed {
  colors: Colors;
}

// Fills whose text colour is a choice of taste and not of arithmetic.
const chosen: Record<string, ColorToken> = {
  transparent: 'inkPrimary',
  canvasPrimary: 'inkPrimary',
  '#FB6262': 'canvasPrimary',
  '#FF5A5A': 'staticLight',
  '#0F7BFF': 'staticLight',
  productPrimary: 'staticLight',
  '#1A7FF9': 'staticLight',
  '#0A68F4': 'staticLight',
  canvasProduct: 'staticLight',
  '#E54040': 'staticLight',
  inkDanger: 'staticLight',
};

const candidates = ['canvasPrimary', 'canvasStain', 'inkSecondary', 'inkPrimary', 'inkTertiary'] as const;

/** Least contrast of normal text. */
const AA = 4.5;

/** Least contrast of lines and marks. */
const MARK = 3;

const strongest = (background: string, colours: string[]) =>
  colours.reduce((best, next) => (contrast(next, background) > contrast(best, background) ? next : best));

function readableOver(colour: string, colors: Colors) {
  const token = chosen[colour || 'transparent'];
  if (token) {
    return colors[token];
  }
  const best = strongest(
    colour,
    candidates.map((name) => colors[name]),
  );
  return toHex(contrast(best, colour) >= AA ? best : strongest(colour, ['#ffffff', '#000000']));
}

// Where two tokens share a value, the later one names it.
const named = [
  'black',
  'canvasPrimary',
  'canvasStain',
  'inkPrimary',
  'inkSecondary',
  'inkTertiary',
  'staticDark',
  'staticLight',
] as const;

function readableTokenOver(colour: string, colors: Colors): ColorToken {
  const readable = readableOver(colour, colors);
  return (
    named.findLast((name) => colors[name] === readable) ?? (colour && isDark(colour) ? 'staticLight' : 'staticDark')
  );
}

// Asked in every render of a header or a snackbar. The canvas tells the themes apart.
function remembered<Answer>(answer: (colour: string, colors: Colors) => Answer) {
  const answers = new Map<string, Answer>();
  return (colour: string | undefined, { colors }: Themed) => {
    const key = `${colour}-${colors.canvasPrimary}`;
    const known = answers.get(key) ?? answer(colour ?? '', colors);
    answers.set(key, known);
    return known;
  };
}

/** The colour in which text is readable on a background: a raw colour or one of a few token names. */
export const getReadabilityColor = remembered(readableOver);

/** The same, as the name of a token. */
export const getReadabilityColorThemeName = remembered(readableTokenOver);

/** A colour that isn't ours, for lines and marks: as near to it as can still be seen on the page. */
export const getVisibleColor = remembered((colour, { canvasPrimary }) => {
  const step = isDark(canvasPrimary) ? 0.02 : -0.02;
  let visible = toHex(colour);
  for (let share = step; contrast(visible, canvasPrimary) < MARK; share += step)
    visible = toHex(lighten(colour, share));
  return visible;
});
