/*
 * Runs the price hooks against a sandbox exchange, whose prices, switches and planned answers are
 * set over HTTP while the hooks are mounted. What a test sets there stays for the next one, so
 * each sets the prices it relies on, and the end puts the switch and the price of ETH back. The
 * log of requests tells whether a price came from the realtime document or from asking the
 * exchange.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import { AmplitudeExperimentContext } from 'packages/experiments';
import { networkInit } from 'packages/network/networkInit';
import type { ContextType, ReactNode } from 'react';
import type { LoggedRequest } from '../../../../sandbox/exchange';
import { useQueryEstimationTradingPrice, useQueryEstimationTradingPriceOnce } from './queries';

const exchange = process.env.SANDBOX_URL;
const set = (what: 'prices' | 'switches' | 'plan', value: object) => axios.post(`${exchange}/sandbox/${what}`, value);
/**
 * Counts the questions for ETH so far. A test compares two counts, since the log also holds what
 * earlier tests asked.
 */
const questions = async () =>
  (await axios.get<LoggedRequest[]>(`${exchange}/sandbox/log`)).data.filter(({ url }) =>
    url.includes('/v3/trade/price/ETH'),
  ).length;

/**
 * The prices expected for a middle price, 0.2% to either side: 50,000,000 gives "50100000" to buy
 * and "49900000" to sell.
 */
const prices = (price: number) => ({
  buyPrice: String(Math.round(price * 1.002)),
  sellPrice: String(Math.round(price * 0.998)),
});

/** `value` is what the experiment "disable-firestore" says. */
function appWith(value: string, client = new QueryClient({ defaultOptions: { queries: { retry: false } } })) {
  // Each experiment gets the same value here. Mind the double negative: "off" leaves the documents
  // on, "on" turns them off.
  const experiments = { experiment: { variant: () => ({ value }) }, mutex: null } as unknown;
  return ({ children }: { children: ReactNode }) => (
    <AmplitudeExperimentContext value={experiments as ContextType<typeof AmplitudeExperimentContext>}>
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    </AmplitudeExperimentContext>
  );
}

beforeAll(() => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
});
afterAll(async () => {
  await set('switches', { areDocumentsLost: false });
  await set('prices', { ETH: null });
});

test('a price follows its document; when that is lost, the exchange is asked, and an old price does not stay', async () => {
  await set('prices', { ETH: 50_000_000 });
  const { result } = renderHook(() => useQueryEstimationTradingPrice({ currencyGroup: 'eth' }), {
    wrapper: appWith('off'),
  });
  // Before the document has come there is neither a price nor an error.
  expect(result.current).toMatchObject({ data: undefined, isError: false });
  await waitFor(() => expect(result.current.data).toEqual(prices(50_000_000)));
  // Counted once the first price is there; the same number after the change to 60,000,000 shows
  // that the document brought it.
  const before = await questions();
  await set('prices', { ETH: 60_000_000 });
  await waitFor(() => expect(result.current.data).toEqual(prices(60_000_000)), { timeout: 4000 });
  expect(await questions()).toBe(before);

  // Without a document the hook begins to ask, so 70,000,000 can arrive by that way alone, and the
  // count must rise.
  await set('switches', { areDocumentsLost: true });
  await set('prices', { ETH: 70_000_000 });
  await waitFor(() => expect(result.current.data).toEqual(prices(70_000_000)), { timeout: 4000 });
  expect(await questions()).toBeGreaterThan(before);
});

test('who opens a form is not offered the price at which they came to the page before it', async () => {
  // One client for both the page and the form: the answer asked for during the loss stays in its
  // cache, where the form could find it.
  const client = new QueryClient();
  const open = () =>
    renderHook(() => useQueryEstimationTradingPrice({ currencyGroup: 'ETH' }).data, {
      wrapper: appWith('off', client),
    });
  const page = open();
  await set('switches', { areDocumentsLost: true });
  await set('prices', { ETH: 40_000_000 });
  await waitFor(() => expect(page.result.current).toEqual(prices(40_000_000)));
  await set('switches', { areDocumentsLost: false });
  await set('prices', { ETH: 50_000_000 });
  await waitFor(() => expect(page.result.current).toEqual(prices(50_000_000)));
  // Collects the buy price of every render, not just the last. Had the form shown the cached
  // "40080000" even once, the set would never equal the two expected values and the wait would run
  // out.
  const seen = new Set<string | undefined>();
  renderHook(() => seen.add(useQueryEstimationTradingPrice({ currencyGroup: 'ETH' }).data?.buyPrice), {
    wrapper: appWith('off', client),
  });
  await waitFor(() => expect(seen).toEqual(new Set([undefined, prices(50_000_000).buyPrice])));
});

test('where documents are off the exchange is asked; without an answer there is no price', async () => {
  await set('prices', { ETH: 80_000_000 });
  // A buy price of 0 without a sell price counts as no price, so the live query fails. The other
  // hook asks nothing until `refetch`, and the test expects the planned answer to be used up by
  // then.
  await set('plan', { url: '/v3/trade/price/ETH', status: 200, body: { data: { price: { buy: '0' } } } });
  const { result } = renderHook(
    () => ({
      live: useQueryEstimationTradingPrice({ currencyGroup: 'ETH' }),
      once: useQueryEstimationTradingPriceOnce({ currencyGroup: 'ETH' }),
    }),
    { wrapper: appWith('on') },
  );
  await waitFor(() => expect(result.current.live).toMatchObject({ data: undefined, isError: true }));
  expect((await result.current.once.refetch()).data).toEqual(prices(80_000_000));
});
