/*
 * Checks cutCard with photos and windows of different shapes, comparing the size of the cut and
 * its position.
 */
import { cutCard } from './cutCard';

test.each([
  ['a phone held upright', [1080, 1920], [390, 844], 358, [814, 543]],
  ['a low window, which shows the whole width', [1080, 1920], [360, 640], 328, [984, 656]],
  ['the wide picture of a computer', [1920, 1080], [390, 844], 358, [1184, 789]],
  ['a photo that is lower than the card', [1920, 400], [390, 844], 358, [1184, 400]],
])('%s: all that was in the frame is on the photo', (_case, [pw, ph], [ww, wh], cardWidth, [width, height]) => {
  // In the first case the scale is 844 / 1920, about 0.44, so a card 358 wide covers 814 pixels,
  // and 814 / 1.5 gives 543.
  const cut = cutCard(
    { width: pw!, height: ph! },
    { width: ww!, height: wh! },
    { width: cardWidth, height: cardWidth / 1.5 },
  );
  expect([cut.width, cut.height].map(Math.round)).toEqual([width, height]);
  // Twice the margin plus the cut makes up the whole side only if the cut is centred.
  expect(cut.originX * 2 + cut.width).toBeCloseTo(pw!);
  expect(cut.originY * 2 + cut.height).toBeCloseTo(ph!);
});
