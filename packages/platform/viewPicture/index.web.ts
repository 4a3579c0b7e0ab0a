import type { RefObject } from 'react';
import type * as onPhones from './index';

/** The browser's form: the picture itself in an address. */
export async function takeViewPicture(view: RefObject<unknown>, _fileName: string): Promise<string> {
  const { default: paint } = await import('html2canvas-pro');
  const canvas = await paint(view.current as HTMLElement, {
    useCORS: true,
    // By itself it would write what it paints to the console.
    logging: false,
    onclone: makePaintable,
  });
  return canvas.toDataURL('image/png');
}

/** Nobody may look into the frames of foreign pages. */
export const takeThumbnail: typeof onPhones.takeThumbnail = async () => undefined;

/**
 * A copy of the page is measured, and then painted by simpler means. The copy lacks the fonts that were added by script, and
 * the brush has no digits of one width: words would stand apart, and figures be cut off.
 */
function makePaintable(copy: Document) {
  for (const font of document.fonts) copy.fonts.add(font);
  const style = copy.createElement('style');
  style.textContent = '* { font-variant-numeric: normal !important; text-overflow: clip !important }';
  copy.head.append(style);
}

/** There is no file: the picture goes with its address. */
export async function deleteViewPicture(_address: string): Promise<void> {}
