/*
 * Checks the functions behind the shared picture at their borders: which emoji and result a change
 * of price gives, when there is no outcome, and which captions fit.
 */
import { captionsFor, emojiOf, outcomeOf } from './outcome';

test.each([
  ['BUY', '100', 100, '😎', 'profit'],
  ['BUY', '100', 200, '🎉', 'profit'],
  ['BUY', '100', 200.1, '🚀', 'profit'],
  ['BUY', '100', 70, '😵\u200d💫', 'loss'],
  ['BUY', '100', 69.99, '😵\u200d', 'loss'],
  ['SELL', '100', 250, '😭', 'loss'],
  ['SELL', '100', 60, '🥶', 'profit'],
  ['SELL', '100', 90, '😮\u200d💨', 'profit'],
] as const)('who has traded (%s) at %s and sees %s today gets %s', (direction, then, now, emoji, result) => {
  // The `!` holds because each row has two prices above 0.
  const outcome = outcomeOf(direction, then, now)!;
  expect([emojiOf(direction, outcome), outcome.result]).toEqual([emoji, result]);
});

test('without a price of today there is nothing to compare', () => {
  expect(outcomeOf('BUY', '100', undefined)).toBeUndefined();
  expect(outcomeOf('BUY', '100', 0)).toBeUndefined();
});

test('a caption goes by the change as it is written, its lower border excluded', () => {
  const captions = [
    { min_percentage: '0', max_percentage: '30', text_en: 'a little' },
    { min_percentage: '30', max_percentage: '70', text_en: 'more' },
    { min_percentage: '70', text_en: 'a lot' },
    { text_en: 'for no change' },
  ];
  // From 100 to 130.001 is 30.001 per cent, written as 30, so the first caption still fits; 130.01
  // gives 30.01 and moves on to the second. At 900 the third fits because it has no maximum.
  const textsAt = (now: number) => captionsFor(captions, outcomeOf('BUY', '100', now)!).map(({ text_en }) => text_en);
  expect([130, 130.001, 130.01, 170, 900].map(textsAt)).toEqual([
    ['a little'],
    ['a little'],
    ['more'],
    ['more'],
    ['a lot'],
  ]);
});
