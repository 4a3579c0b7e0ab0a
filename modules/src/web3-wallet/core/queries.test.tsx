/*
 * Runs the wallet's hooks against a sandbox of the exchange, through the app's own request code
 * and query client. One wallet is opened before the first test and serves them all. Expected
 * values such as ids, symbols and counts therefore rest on what the sandbox holds for this
 * customer. Two tests also speak to the sandbox itself, to read its log or to plan a failure.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import { RequestPipeline } from 'packages/network/call/app';
import { networkInit } from 'packages/network/networkInit';
import { queryClient } from 'packages/network/query/queryClient';
import type { ReactNode } from 'react';
import { openWeb3Wallet } from '../../../../tools/jest/openWeb3Wallet';
import {
  ScreenerFilterSortBy,
  ScreenerFilterSortType,
  useInfiniteQueryNFTList,
  useMutateScreenerUpdateWatchlist,
  useQueryNFTDetail,
  useQueryScreenerTokenList,
  useQueryScreenerWatchlist,
  useQueryTokenOverview,
  useQueryTransactionHistory,
} from './public';

const exchange = process.env.SANDBOX_URL;

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <RequestPipeline />
    {children}
  </QueryClientProvider>
);

/** The customer whose wallet the exchange fills. */
beforeAll(async () => {
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  // Awaited, so that no test starts before the wallet is open: until then the queries are
  // disabled.
  await openWeb3Wallet('sari@dovra.test');
});

test('an NFT is found whether or not the customer hides its collection', async () => {
  // Without `isShown` the hook asks among the shown first and then among the hidden; `isShown:
  // false` in the result tells that the second request found it.
  const which = { collectionId: 'free-airdrop', tokenId: '1' };
  const { result } = renderHook(() => useQueryNFTDetail(which), { wrapper });
  await waitFor(() => expect(result.current.data).toMatchObject({ isShown: false, nft: { token_id: '1' } }));
});

test('while Solana is off, a page with nothing else is not the end of the list', async () => {
  // No experiment has decided here.
  const { result } = renderHook(() => useInfiniteQueryNFTList(), { wrapper });
  await waitFor(() => expect(result.current.data).toEqual([]));
  // Solana's NFTs are dropped after the page has come, while this follows the exchange's own count
  // of pages.
  expect(result.current.hasNextPage).toBe(true);
  await act(() => result.current.fetchNextPage());
  // The first page still adds nothing, so these ten are the whole second page.
  await waitFor(() => expect(result.current.data).toHaveLength(10));
});

test('a token has its balance, its figures and its past on one page', async () => {
  const which = { blockchainId: 'ethereum_mainnet', tokenId: '2' };
  const { result } = renderHook(
    () => ({ about: useQueryTokenOverview(which), past: useQueryTransactionHistory({ limit: 3, token_id: '2' }) }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.about.data?.token).toMatchObject({ symbol: 'USDC', balance: '500' }));
  expect(result.current.about.data?.overview?.market_cap).toMatch(/^\d+/);
  // With room for three, a single entry is due to the token filter and not to the limit.
  await waitFor(() => expect(result.current.past.data).toHaveLength(1));
});

test('the key of another wallet, pasted into the search, goes nowhere', async () => {
  const search = { blockchainId: '', sortBy: ScreenerFilterSortBy.volume, sortType: ScreenerFilterSortType.desc };
  const find = (query: string) =>
    renderHook(() => useQueryScreenerTokenList({ ...search, query }).data, { wrapper }).result;
  // The second text has 64 hex digits, the length of a private key of 32 bytes.
  const [named, pasted] = [find('USDC'), find('4f'.repeat(32))];
  await waitFor(() => expect(named.current?.length).toBeGreaterThan(0));
  // An empty list, and not undefined: the search is answered, though nothing was sent. The log is
  // read after both searches have settled, or a late request could be missed.
  await waitFor(() => expect(pasted.current).toEqual([]));
  const { data: log } = await axios.get(`${exchange}/sandbox/log`);
  // Shows that the log does record searches; without this, the next check would pass on an empty
  // log too.
  expect(JSON.stringify(log)).toContain('query=USDC');
  // A fragment is enough, so a key that was sent cut short would be noticed as well.
  expect(JSON.stringify(log)).not.toContain('4f4f4f');
});

test('the watchlist follows each change at once, and keeps its order', async () => {
  const { result } = renderHook(
    () => ({ watchlist: useQueryScreenerWatchlist(), change: useMutateScreenerUpdateWatchlist() }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.watchlist.list.editable).toEqual([]));
  expect(result.current.watchlist.suggestions.data).not.toEqual([]);
  // A function, because each render replaces `result.current`; a list taken once would stay as it
  // was.
  const symbols = () => result.current.watchlist.tokens.data?.map(({ symbol }) => symbol);

  act(() => result.current.change.mutate(['2']));
  await waitFor(() => expect(result.current.watchlist.list.editable).toEqual(['2']));
  // A change hands over the whole list and not an addition: '2' with '1' and '201' behind it gives
  // USDC, ETH, SOL, in the order of adding. That is why the test waits for the first change before
  // it builds on it.
  act(() => result.current.change.mutate([...result.current.watchlist.list.editable!, '1', '201']));
  await waitFor(() => expect(symbols()).toEqual(['USDC', 'ETH', 'SOL']));
  expect(result.current.watchlist.suggestions.data).toEqual([]);

  // The delay holds the refusal back long enough to see the shortened list first; once the 503
  // arrives, the former three must return in their old order.
  await axios.post(`${exchange}/sandbox/plan`, { url: '/watchlist', method: 'PUT', status: 503, delay: 500 });
  act(() => result.current.change.mutate(['1']));
  await waitFor(() => expect(symbols()).toEqual(['ETH']));
  await waitFor(() => expect(symbols()).toEqual(['USDC', 'ETH', 'SOL']));
});
