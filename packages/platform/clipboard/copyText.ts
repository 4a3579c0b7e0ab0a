import { addClipboardListener, ContentType, getStringAsync, setStringAsync } from 'expo-clipboard';
import { AppState } from 'react-native';

/** Whether the text is on the clipboard now: a browser may refuse. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text);

/** What is on the clipboard after something was copied; undefined where the app can't look, as when it isn't in front. */
export const readCopied = async (): Promise<string | undefined> =>
  AppState.currentState === 'active' ? getStringAsync().catch(() => undefined) : undefined;

/** Tells that there is another text on the clipboard; what it answers ends that. */
export function whenCopied(listener: () => void): () => void {
  const copies = addClipboardListener(
    ({ contentTypes }) => contentTypes.includes(ContentType.PLAIN_TEXT) && listener(),
  );
  return () => copies.remove();
}
