import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { Picture } from './types';

export type { Picture } from './types';

/** The same picture as a JPEG of that width; `quality` lies between 0 and 1. */
export async function resizePicture(uri: string, width: number, quality: number): Promise<Picture> {
  const image = await ImageManipulator.manipulate(uri).resize({ width }).renderAsync();
  return image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
}

/** Adds a JPEG to a form that is about to be sent. */
export function appendPicture(form: FormData, field: string, uri: string, fileName: string): void {
  // React Native reads the file itself when it sends the form.
  form.append(field, { uri, name: fileName, type: 'image/jpeg' } as unknown as Blob);
}
