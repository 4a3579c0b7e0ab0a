import type { RefObject } from 'react';

/** The browser's form: the picture itself in an address. */
export async function takeViewPicture(view: RefObject<unknown>, _fileName: string): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view as Parameters<typeof captureRef>[0], { format: 'png', result: 'data-uri' });
}

/** There is no file: the picture goes with its address. */
export async function deleteViewPicture(_address: string): Promise<void> {}
