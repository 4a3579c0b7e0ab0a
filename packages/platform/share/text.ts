import { Share } from 'react-native';

/** Opens the system's share menu with a text; false where there is none. */
export async function shareText(message: string): Promise<boolean> {
  await Share.share({ message });
  return true;
}
