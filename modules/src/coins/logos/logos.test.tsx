/*
 * Tests the logo cache on its own, with a store in memory and fake timers, and then the component
 * that uses it against a sandbox server with real requests. The component's cache lives as long as
 * its module, so the order of steps in the last test counts: BTC must fail before it is first
 * kept.
 */
import { render, waitFor } from '@testing-library/react';
import axios from 'axios';
import { Cache } from './Cache';
import { CachedSVG } from './CachedSVG';

const exchange = process.env.SANDBOX_URL ?? '';

/** A store as phones have it, which can be full. */
function shelf(room = Number.POSITIVE_INFINITY) {
  const texts = new Map<string, string>();
  return {
    texts,
    getString: (key: string) => texts.get(key),
    delete: (key: string) => void texts.delete(key),
    set(key: string, text: string) {
      if (texts.size >= room) throw new Error('Full');
      texts.set(key, text);
    },
  };
}

describe('the cache', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('keeps an entry for its time', () => {
    const cache = new Cache('app', shelf(), { maxEntries: 10, stdTTL: 3600 });
    cache.set('btc', '<svg/>');
    // One second short of the 3600 that an entry lives. The 2 seconds after it lead to 3601, and
    // the read in between doesn't prolong the life, which counts from the writing.
    jest.advanceTimersByTime(3_599_000);
    expect(cache.get('btc')).toBe('<svg/>');
    jest.advanceTimersByTime(2_000);
    expect(cache.get('btc')).toBeUndefined();
  });

  test('drops what was read longest ago, after a restart as well', () => {
    const store = shelf();
    const open = () => new Cache('app', store, { maxEntries: 3, stdTTL: 3600 });
    const cache = open();
    for (const key of ['btc', 'eth', 'usdt']) cache.set(key, key);
    cache.get('btc');
    // The order of use is written a second late. Unless that timer runs, the second cache finds no
    // list and knows nothing of the three entries.
    jest.runAllTimers();

    const later = open();
    later.set('dvq', 'dvq');
    // Reading btc left the order eth, usdt, btc; dvq makes four where three may stay, so eth goes.
    // Looking with peek keeps the check itself from changing the order.
    expect(['btc', 'eth', 'usdt', 'dvq'].map((key) => later.peek(key))).toEqual(['btc', undefined, 'usdt', 'dvq']);
  });

  test('a full store and a damaged entry only cost that entry', () => {
    const full = new Cache('app', shelf(0), { maxEntries: 3, stdTTL: 3600 });
    full.set('btc', '<svg/>');
    jest.runAllTimers();
    expect(full.get('btc')).toBeUndefined();

    const store = shelf();
    store.set('app:btc', '{"created":');
    expect(new Cache('app', store, { maxEntries: 3, stdTTL: 3600 }).get('btc')).toBeUndefined();
  });
});

test('a bad minute of the picture server takes no logo away, and no coin gets the logo of another', async () => {
  const address = (code: string) => `/pictures/coins/${code}.svg`;
  const logo = (code: string) => <CachedSVG url={exchange + address(code)} width={32} height={32} />;
  const drawing = () => decodeURIComponent(document.querySelector('img')?.src ?? '');
  const requests = async () => {
    const { data } = await axios.get<{ url: string }[]>(`${exchange}/sandbox/log`);
    return data.filter(({ url }) => url === address('BTC')).length;
  };

  const odd = [
    { status: 503, body: {} },
    { status: 200, body: { page: 'Log in to this Wi-Fi' } },
  ];
  for (const [index, answer] of odd.entries()) {
    await axios.post(`${exchange}/sandbox/plan`, { url: address('BTC'), ...answer });
    const { unmount } = render(logo('BTC'));
    // The count grows with each mounting, which shows that neither the error nor the page that is
    // no drawing was kept.
    await waitFor(async () => expect(await requests()).toBe(index + 1));
    expect(drawing()).toBe('');
    unmount();
  }

  const { rerender } = render(logo('BTC'));
  await waitFor(() => expect(drawing()).toContain('id="BTC"'));
  rerender(logo('ETH'));
  // Checked without waiting: what was fetched for BTC carries another key, so it must vanish in
  // the same render.
  expect(drawing()).toBe('');
  await waitFor(() => expect(drawing()).toContain('id="ETH"'));
  rerender(logo('BTC'));
  // No waiting here either, as the drawing comes out of the cache during the render.
  expect(drawing()).toContain('id="BTC"');
});
