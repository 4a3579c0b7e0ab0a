import { Platform } from 'react-native';
import type { ShareSingleOptions } from 'react-native-share';
import { maySavePictures, savePicture } from '../photoLibrary';
import { ShareApp, type SharedPicture } from './apps';

export { ShareApp };

const INSTAGRAM_TITLE = 'Dovra: trade digital assets in rupiah';

const loadKit = async () => (await import('react-native-share')).default;

/** Opens the system's share menu with a picture, and tells what was chosen there, where the system does. */
export async function shareAnywhere({ message, fileName, takePicture }: SharedPicture): Promise<string | undefined> {
  const url = await takePicture();
  return (await (await loadKit()).open({ message, url, filename: fileName })).message;
}

/** Hands a picture to one app. */
export async function shareToApp(app: ShareApp, { message, fileName, takePicture }: SharedPicture): Promise<void> {
  const options = await (async () => {
    if (app !== ShareApp.INSTAGRAM) return { filename: fileName, message, url: await takePicture() };
    const type = 'image/*';
    if (Platform.OS === 'android') {
      return { filename: fileName ?? INSTAGRAM_TITLE, message, title: message, type, url: await takePicture() };
    }
    // On iOS Instagram takes nothing but pictures of the photo library.
    if (!(await maySavePictures())) return undefined;
    return { message: message ?? '', type, url: await savePicture(await takePicture()) };
  })();
  if (options) await (await loadKit()).shareSingle({ ...options, social: app } as ShareSingleOptions);
}
