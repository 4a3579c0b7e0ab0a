import { Asset, getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';

/** Whether pictures may be added to the photo library; asks once, and never for a look into it. */
export async function maySavePictures(): Promise<boolean> {
  const { granted } = await getPermissionsAsync(true);
  return granted || (await requestPermissionsAsync(true)).granted;
}

/** Whether the customer has said no before. */
export const arePicturesRefused = async (): Promise<boolean> => (await getPermissionsAsync(true)).status === 'denied';

/** Puts a picture file into the photo library and gives the name under which the system knows it there. */
export const savePicture = async (address: string, _fileName?: string): Promise<string> =>
  (await Asset.create(address)).id;
