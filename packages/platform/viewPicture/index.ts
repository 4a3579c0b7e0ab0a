import type { RefObject } from 'react';

/** Takes a picture of a part of the screen and gives the address of the file. */
export async function takeViewPicture(view: RefObject<unknown>, fileName: string): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view as Parameters<typeof captureRef>[0], { fileName, format: 'png' });
}
