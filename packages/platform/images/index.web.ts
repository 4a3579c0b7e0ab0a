/*
 * Redraws a picture on a canvas as a JPEG data URL, and turns such a URL back into bytes for a
 * form.
 */
import type { Picture, PictureChanges } from './types';

export type { Picture, PictureChanges } from './types';

export async function changePicture(
  uri: string,
  { crop, quality = 1, ...size }: PictureChanges = {},
): Promise<Picture> {
  const image = new Image();
  image.src = uri;
  await image.decode();
  const from = crop ?? { originX: 0, originY: 0, width: image.naturalWidth, height: image.naturalHeight };
  // A picture of 4000 by 3000 with only a width of 1000 gets the scale 0.25, and so a height of
  // 750. With both sides given the scale goes unused.
  const scale = size.width ? size.width / from.width : size.height ? size.height / from.height : 1;
  const width = Math.round(size.width ?? from.width * scale);
  const height = Math.round(size.height ?? from.height * scale);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')!.drawImage(image, from.originX, from.originY, from.width, from.height, 0, 0, width, height);
  return { uri: canvas.toDataURL('image/jpeg', quality), width, height };
}

export function appendPicture(form: FormData, field: string, uri: string, fileName: string): void {
  // The base64 text of a data URL follows its comma.
  const bytes = Uint8Array.from(atob(uri.split(',')[1] ?? ''), (character) => character.charCodeAt(0));
  form.append(field, new Blob([bytes], { type: 'image/jpeg' }), fileName);
}
