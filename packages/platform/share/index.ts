import { Platform } from 'react-native';
import type { ShareSingleOptions } from 'react-native-share';
import { whenUncovered } from '../layer/topmost';
import { maySavePictures, savePicture } from '../photoLibrary';
import { ShareApp, type SharedPicture } from './apps';

export { ShareApp };

const INSTAGRAM_TITLE = 'Dovra: trade digital assets in rupiah';

const loadKit = async () => (await import('react-native-share')).default;

/** Sheets of ours lie above everything on iPhones, menus of the system included. */
async function takePictureForMenu({ takePicture, closeSheet }: SharedPicture): Promise<string> {
  const picture = await takePicture();
  if (Platform.OS === 'ios' && closeSheet) {
    closeSheet();
    await new Promise<void>((resolve) => void whenUncovered(resolve));
  }
  return picture;
}

/** Opens the system's share menu with a picture, and tells what was chosen there, where the system does. */
export async function shareAnywhere(picture: SharedPicture): Promise<string | undefined> {
  const { message, fileName } = picture;
  const url = await takePictureForMenu(picture);
  return (await (await loadKit()).open({ message, url, filename: fileName })).message;
}

/** Hands a picture to one app. */
export async function shareToApp(app: ShareApp, picture: SharedPicture): Promise<void> {
  const { message, fileName, takePicture } = picture;
  // On iOS the kit hands these two no picture.
  if (Platform.OS === 'ios' && (app === ShareApp.TELEGRAM || app === ShareApp.TWITTER)) {
    await shareAnywhere(picture);
    return;
  }
  const options = await (async () => {
    if (app !== ShareApp.INSTAGRAM) {
      // Without a message, WhatsApp on iOS does not open.
      return { filename: fileName, message: message ?? '', url: await takePictureForMenu(picture) };
    }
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
