import type * as onPhones from '.';

export const maySaveFiles: typeof onPhones.maySaveFiles = async () => true;

/** A browser has a folder for downloads, from which the customer can share. */
export const saveAndShareFile: typeof onPhones.saveAndShareFile = async ({ address, name, type }) => {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The file could not be downloaded: ${answer.status}`);
  const file = URL.createObjectURL(new Blob([await answer.blob()], { type }));
  const link = document.createElement('a');
  link.href = file;
  link.download = name;
  link.click();
  // The browser has begun to read it by then.
  setTimeout(() => URL.revokeObjectURL(file), 60_000);
  return true;
};

/** They are out of the page's reach. */
export const deleteFiles: typeof onPhones.deleteFiles = () => {};
