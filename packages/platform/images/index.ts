import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { Picture, PictureChanges } from './types';

export type { Picture, PictureChanges } from './types';

/** A new JPEG of the picture, cut out and scaled as asked. */
export async function changePicture(
  uri: string,
  { crop, width, height, quality = 1 }: PictureChanges = {},
): Promise<Picture> {
  const work = ImageManipulator.manipulate(uri);
  if (crop) work.crop(crop);
  if (width || height) work.resize({ width, height });
  const image = await work.renderAsync();
  const picture = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  // A photo takes 50 MB, and would be held until JavaScript next tidies up.
  work.release();
  image.release();
  return picture;
}

/** Adds a JPEG to a form that is about to be sent. */
export function appendPicture(form: FormData, field: string, uri: string, fileName: string): void {
  // React Native reads the file itself when it sends the form.
  form.append(field, { uri, name: fileName, type: 'image/jpeg' } as unknown as Blob);
}
