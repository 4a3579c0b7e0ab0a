/*
 * Pins the text colour that is picked for a background, as a value and as a token name. Some
 * backgrounds have a fixed answer in a table; the others are decided by contrast.
 */
import { getReadabilityColor, getReadabilityColorThemeName } from './readability';
import { darkTheme, lightTheme } from './theme';

const light = lightTheme.colors;
const dark = darkTheme.colors;

test.each([
  ['no background', undefined, light.inkPrimary],
  ['no colour', 'transparent', light.inkPrimary],
  ['the brand by name', 'productPrimary', light.staticLight],
  ['a red of its own', '#FB6262', light.canvasPrimary],
  ['the same red in other letters, by contrast', '#fb6262', '#14162b'],
  ['a pale fill', '#ffffff', light.inkPrimary],
  ['a dark fill', '#1c1f38', '#ffffff'],
  ['a fill on which no ink of the theme is readable', '#7a7a7a', '#000000'],
  ['what is no colour counts as black', 'inkSecondary', '#ffffff'],
])('over %s the text is readable', (_what, background, text) => {
  // An exact match of strings: fixed answers are the theme's own values, computed ones are hex in
  // small letters.
  expect(getReadabilityColor(background, lightTheme)).toBe(text);
});

test('each theme keeps its own answers', () => {
  // Answers are remembered by background and theme; the third one shows that the dark theme hasn't
  // replaced the light one's.
  const answers = [lightTheme, darkTheme, lightTheme].map((theme) => getReadabilityColor('canvasPrimary', theme));
  expect(answers).toEqual([light.inkPrimary, dark.inkPrimary, light.inkPrimary]);
});

test.each([
  ['of two tokens with one value the later one', '#1c1f38', 'staticLight'],
  ['an ink of the theme', '#ffffff', 'inkPrimary'],
  ['black where no ink is dark enough', '#7a7a7a', 'black'],
] as const)('the readable colour by name: %s', (_what, background, token) => {
  expect(getReadabilityColorThemeName(background, lightTheme)).toBe(token);
});
