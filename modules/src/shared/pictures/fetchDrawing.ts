import { instance } from 'packages/network/outsideClient';

/** The text of a drawing from the web. */
export async function fetchDrawing(url: string): Promise<string> {
  const { data } = await instance.get<unknown>(url, { responseType: 'text', timeout: 30_000 });
  // The log-in page of a public Wi-Fi would stand in the drawing's place for hours.
  if (typeof data !== 'string' || !data.includes('<svg')) throw new Error('No drawing');
  return data;
}
