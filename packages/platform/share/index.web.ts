import { savePicture } from '../photoLibrary';
import { ShareApp, type SharedPicture } from './apps';

export { ShareApp };

/** The browser's share menu where it takes pictures, else a download. No page learns what was chosen there. */
export async function shareAnywhere({
  message,
  fileName = 'dovra',
  takePicture,
}: SharedPicture): Promise<string | undefined> {
  const address = await takePicture();
  const picture = new File([await (await fetch(address)).blob()], `${fileName}.png`, { type: 'image/png' });
  const shared = { files: [picture], text: message };
  if (navigator.canShare?.(shared)) await navigator.share(shared);
  else await savePicture(address, fileName);
  return undefined;
}

/** No page can hand a picture to one app, so the customer finds it in the menu or among the downloads. */
export async function shareToApp(_app: ShareApp, picture: SharedPicture): Promise<void> {
  await shareAnywhere(picture);
}
