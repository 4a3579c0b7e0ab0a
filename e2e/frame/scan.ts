/*
 * Two measurements of pictures, both made in the browser page because it can decode a PNG and give
 * its pixels from a canvas. The pictures go there as base64 text, and a text or a number comes
 * back.
 */
import path from 'node:path';
import type { Page } from '@playwright/test';
import type jsQR from 'jsqr';
import { root } from './run.ts';

declare global {
  interface Window {
    jsQR: typeof jsQR;
  }
}

/** What a camera reads from a picture, or nothing. */
export async function scan(page: Page, picture: Buffer): Promise<string | undefined> {
  // The decoder runs in the page, so its script has to be there before window.jsQR is called.
  await page.addScriptTag({ path: path.join(root, 'node_modules/jsqr/dist/jsQR.js') });
  return page.evaluate(async (base64) => {
    const image = new Image();
    image.src = `data:image/png;base64,${base64}`;
    await image.decode();
    const { width, height } = image;
    const brush = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d')!;
    brush.drawImage(image, 0, 0);
    const { data } = brush.getImageData(0, 0, width, height);
    // Many scanners know only codes that are dark on light.
    return window.jsQR(data, width, height, { inversionAttempts: 'dontInvert' })?.data;
  }, picture.toString('base64'));
}

/** How far two pictures differ, from 0 to 255: their sizes don't count. */
export function difference(page: Page, one: Buffer, other: Buffer): Promise<number> {
  return page.evaluate(
    async (pictures) => {
      // Both are stretched to 64 by 64, so one index means the same place and channel in each: 64
      // × 64 × 4 = 16,384 values.
      const size = 64;
      const [first, second] = await Promise.all(
        pictures.map(async (base64) => {
          const image = new Image();
          image.src = `data:image/png;base64,${base64}`;
          await image.decode();
          const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
          const brush = canvas.getContext('2d')!;
          brush.drawImage(image, 0, 0, size, size);
          return brush.getImageData(0, 0, size, size).data;
        }),
      );
      // Alpha counts in the mean too: opaque black against opaque white gives 255 × 3 / 4, about
      // 191.
      return first!.reduce((sum, value, index) => sum + Math.abs(value - second![index]!), 0) / first!.length;
    },
    [one, other].map((picture) => picture.toString('base64')),
  );
}
