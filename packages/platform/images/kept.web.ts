import type * as onPhones from './kept';

/**
 * The browser's form: the last photo, for as long as its tab is open. A photo fills half of the store that everything
 * else is kept in, and nobody wants to leave their identity card in a browser.
 */
const NAME = 'kept-picture';
let last: { id: string; data: string } | undefined;

const read = (): typeof last => {
  try {
    return JSON.parse(sessionStorage.getItem(NAME) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
};

export const keepPicture: typeof onPhones.keepPicture = (picture) => {
  last = { id: crypto.randomUUID(), data: picture.uri };
  try {
    sessionStorage.setItem(NAME, JSON.stringify(last));
  } catch {
    // There is no room for it: it lasts until the page is loaded anew.
  }
  return { ...picture, uri: last.id };
};

export const findPicture: typeof onPhones.findPicture = (kept) => {
  last ??= read();
  return last?.id === kept.uri ? { ...kept, uri: last.data } : undefined;
};

export const deletePicture: typeof onPhones.deletePicture = (kept) => {
  if (findPicture(kept)) deletePictures();
};

export const deletePictures: typeof onPhones.deletePictures = () => {
  last = undefined;
  try {
    sessionStorage.removeItem(NAME);
  } catch {
    // A browser that keeps nothing has nothing to delete.
  }
};
