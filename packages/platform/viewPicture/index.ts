import type { RefObject } from 'react';

/** Takes a picture of a part of the screen and gives the address of the file, a new one each time. */
export async function takeViewPicture(view: RefObject<unknown>, fileName: string): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view as Parameters<typeof captureRef>[0], { fileName, format: 'png' });
}

/** Deletes the file of a picture that nobody needs any more. */
export async function deleteViewPicture(address: string): Promise<void> {
  const { releaseCapture } = await import('react-native-view-shot');
  releaseCapture(address);
}
