import { getStringAsync, setStringAsync } from 'expo-clipboard';

export const copyText = async (text: string) => void (await setStringAsync(text));

/** Empty when there is no text, and where the customer does not let the browser look. */
export const readText = () => getStringAsync().catch(() => '');
