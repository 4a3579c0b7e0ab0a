import type { RefObject } from 'react';

/** The browser's form: the picture itself in an address. */
export async function takeViewPicture(view: RefObject<unknown>, _fileName: string): Promise<string> {
  const { default: paint } = await import('html2canvas-pro');
  // By itself it would write what it paints to the console.
  const canvas = await paint(view.current as HTMLElement, { useCORS: true, logging: false });
  return canvas.toDataURL('image/png');
}

/** There is no file: the picture goes with its address. */
export async function deleteViewPicture(_address: string): Promise<void> {}
