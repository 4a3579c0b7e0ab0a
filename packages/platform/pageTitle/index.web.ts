import { readStart } from './readStart';

/** The browser's form. It reads only pages that let others do so. */
export async function readPageTitle(address: string): Promise<string> {
  const page = await readStart(fetch, address);
  return new DOMParser().parseFromString(page, 'text/html').querySelector('title')?.textContent?.trim() ?? '';
}
