import { getStringAsync } from 'expo-clipboard';

export { copyText, readCopied } from './copyText';

/** Empty when there is no text, and where the customer does not let the browser look. */
export const readText = () => getStringAsync().catch(() => '');
