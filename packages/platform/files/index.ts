import { Directory, File, Paths } from 'expo-file-system';
// biome-ignore lint/correctness/useReactNativePlatformComponents: only Android is asked
import { PermissionsAndroid, Platform } from 'react-native';
import type { Download } from './types';

const ANDROID_10 = 29;
const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

/** Whether files may be saved; only older Androids ask the customer. */
export const maySaveFiles = async (): Promise<boolean> =>
  Platform.OS !== 'android' ||
  Number(Platform.Version) > ANDROID_10 ||
  (await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE)) === 'granted';

/** Android's share menu can only hand on what lies in the cache. */
const folder = () => new Directory(Paths.cache, 'downloads');
/** Where earlier versions saved. */
const oldFolder = () => new Directory(Paths.document, 'downloads');

/**
 * Saves what lies at an address, and hands it to the system's share menu; rejects where no file has come. False for who
 * closes the menu.
 */
export async function saveAndShareFile({ address, name, type }: Download): Promise<boolean> {
  folder().create({ idempotent: true });
  const target = new File(folder(), name);
  try {
    await File.downloadFileAsync(address, target, { idempotent: true });
  } catch (error) {
    // A download that breaks off leaves half of a file on Android.
    if (target.exists) target.delete();
    throw error;
  }
  const { default: share } = await import('react-native-share');
  const { success } = await share.open({ filename: name, type, url: target.uri, failOnCancel: false });
  return success;
}

/** Deletes all that was saved. */
export function deleteFiles(): void {
  for (const saved of [folder(), oldFolder()]) {
    if (saved.exists) saved.delete();
  }
}
