import { readFileSync } from 'node:fs';
import { expect, type Page } from '@playwright/test';

/** Across and down. With fewer, nobody would miss a logo; with more, the two differ by how they draw letters. */
const TILES = 24;

/** Saves the picture in the open sheet, which must hold what the customer sees there, down to the logos. */
export async function savesPicture(page: Page, save: () => Promise<unknown>) {
  const seen = (await page.getByTestId('shared-picture').screenshot({ animations: 'disabled' })).toString('base64');
  const [download] = await Promise.all([page.waitForEvent('download'), save()]);
  const saved = readFileSync(await download.path(), 'base64');
  const difference = await page.evaluate(
    async ([pictures, size]) => {
      const tiles = await Promise.all(
        pictures.map(async (data) => {
          const image = new Image();
          image.src = `data:image/png;base64,${data}`;
          await image.decode();
          const context = Object.assign(document.createElement('canvas'), { width: size, height: size }).getContext(
            '2d',
          )!;
          context.imageSmoothingQuality = 'high';
          context.drawImage(image, 0, 0, size, size);
          return context.getImageData(0, 0, size, size).data;
        }),
      );
      return Math.max(...tiles[0]!.map((value, place) => Math.abs(value - tiles[1]![place]!)));
    },
    [[seen, saved], TILES] as const,
  );
  expect(difference, 'between what is seen and what is saved').toBeLessThan(20);
  return download.suggestedFilename();
}
