import { Directory, File, Paths } from 'expo-file-system';
import type { Picture } from './types';

/** Where the camera and the image tools write. No backup takes it along, and the system empties it when it needs room. */
const FOLDERS = ['Camera', 'ImageManipulator'];

/** What a store keeps of a photo: its file, without the app's own folder, which moves with each update. */
export const keepPicture = (picture: Picture): Picture => ({
  ...picture,
  uri: picture.uri.split('/').slice(-2).join('/'),
});

/** The photo that was kept, if it is still there. */
export function findPicture(kept: Picture): Picture | undefined {
  const file = new File(Paths.cache, kept.uri);
  return file.exists ? { ...kept, uri: file.uri } : undefined;
}

/** Deletes a photo that was kept. */
export function deletePicture(kept: Picture): void {
  const file = new File(Paths.cache, kept.uri);
  if (file.exists) file.delete();
}

/** Deletes all photos that were taken with the app, and what was made of them. */
export function deletePictures(): void {
  for (const name of FOLDERS) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
