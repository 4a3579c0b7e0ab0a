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
