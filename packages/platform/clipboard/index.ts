import { getStringAsync } from 'expo-clipboard';

export { copyText, readCopied, whenCopied } from './copyText';

/**
 * Hands on the text on the clipboard. When there is none, or the customer does not let the browser look, nothing is
 * pasted, and what is typed stays.
 */
export async function pasteText(into: (text: string) => unknown): Promise<void> {
  const text = await getStringAsync().catch(() => '');
  if (text) into(text);
}
