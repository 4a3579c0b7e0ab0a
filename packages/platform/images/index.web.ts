import type { Picture } from './types';

export type { Picture } from './types';

export async function resizePicture(uri: string, width: number, quality: number): Promise<Picture> {
  const image = new Image();
  image.src = uri;
  await image.decode();
  const height = Math.round((width * image.naturalHeight) / image.naturalWidth);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')!.drawImage(image, 0, 0, width, height);
  return { uri: canvas.toDataURL('image/jpeg', quality), width, height };
}

export function appendPicture(form: FormData, field: string, uri: string, fileName: string): void {
  const bytes = Uint8Array.from(atob(uri.split(',')[1] ?? ''), (character) => character.charCodeAt(0));
  form.append(field, new Blob([bytes], { type: 'image/jpeg' }), fileName);
}
