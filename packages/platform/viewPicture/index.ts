import type { RefObject } from 'react';

/** Takes a picture of a part of the screen and gives the address of the file, a new one each time. */
export async function takeViewPicture(view: RefObject<unknown>, fileName: string): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view as Parameters<typeof captureRef>[0], { fileName, format: 'png' });
}

/** A small picture of a part of the screen, as text that can be kept with other values. */
export async function takeThumbnail(
  view: RefObject<unknown>,
  size: { width: number; height: number },
): Promise<string | undefined> {
  const { captureRef } = await import('react-native-view-shot');
  const options = { ...size, format: 'jpg', quality: 0.3, result: 'data-uri' } as const;
  const picture = await captureRef(view as Parameters<typeof captureRef>[0], options);
  return picture.replace(/\s/g, '');
}

/** Deletes the file of a picture that nobody needs any more. */
export async function deleteViewPicture(address: string): Promise<void> {
  const { releaseCapture } = await import('react-native-view-shot');
  releaseCapture(address);
}
