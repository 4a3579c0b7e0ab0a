/** A browser has no photo library but a folder of downloads, and that takes everything. */
export const maySavePictures = async () => true;
export const arePicturesRefused = async () => false;

export async function savePicture(address: string, fileName = 'dovra'): Promise<string> {
  const link = document.createElement('a');
  link.href = address;
  link.download = `${fileName}.png`;
  link.click();
  return address;
}
