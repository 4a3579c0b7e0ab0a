const MOST_BYTES = 262_144;
const LONGEST_MS = 4000;

type Ask = (address: string, options: { signal: AbortSignal; credentials: 'omit' }) => Promise<Response>;

/** The beginning of a web page, or nothing. Whoever waits for it does so for seconds at most, however the page is. */
export async function readStart(ask: Ask, address: string): Promise<string> {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), LONGEST_MS);
  let text = '';
  try {
    const answer = await ask(address, { signal: request.signal, credentials: 'omit' });
    const reader = answer.ok ? answer.body?.getReader() : undefined;
    const decoder = new TextDecoder();
    for (let bytes = 0; reader && bytes < MOST_BYTES; ) {
      const { done, value } = await reader.read();
      if (done) break;
      bytes += value.length;
      text += decoder.decode(value, { stream: true });
    }
  } catch {
    // What has come by then may have a title all the same.
  }
  clearTimeout(timer);
  request.abort();
  return text;
}
