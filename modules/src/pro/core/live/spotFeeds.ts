/*
 * Feeds the spot side of Pro: market prices, the customer's wallet, and the lists of sought-after
 * and new markets. Prices and lists go from their channels straight into the stores. Balances pass
 * through the query's answer first, and effects then build the wallet from it and notice when
 * amounts have moved. The wallet also depends on the market reference and the asset properties in
 * the store, which arrive on their own, so it is built again when either changes.
 */
import { useQueryClient } from '@tanstack/react-query';
import { followMoney, RetailQueryKeys } from 'packages/network';
import { type Formed, maybe, type Reader, readerOf, text } from 'packages/network/form';
import { usePoll } from 'packages/network/query/usePoll';
import { bn, type Decimal } from 'packages/utils/bn';
import { useEffect, useRef } from 'react';
import { assets, type ProAsset } from '../balances/api';
import { useQueryAssets } from '../balances/queries';
import { type ProAssetBalance, useProStore } from '../stores/useProStore';
import { type TokenStats, useTokenStatsStore } from '../stores/useTokenStatsStore';
import { readSpotTicker, spotTicker } from './markets';
import { useLiveAnswer } from './useLiveAnswer';
import { useWebsocketChannel } from './useWebsocketChannel';

const BALANCES_POLL_MS = 10_000;
const STATS_PATIENCE_MS = 5000;

/** The prices of all spot markets. */
export function useWebsocketProMarketList(): void {
  useWebsocketChannel({
    channelName: 'market_tickers',
    form: spotTicker,
    // Each message holds one market here, and a batch of them becomes one write to the store.
    onMessages: (messages) => useProStore.getState().market.setMarket(messages.map(({ data }) => readSpotTicker(data))),
  });
}

const nothing: ProAsset = { available: '0', balance: '0', order: '0', notional: { available: '0', total: '0' } };
const sum = (amounts: Decimal[]) => amounts.reduce((total, each) => total.plus(each), bn(0));

const assetsKey = [RetailQueryKeys.K_PRO_CORE_ASSETS_QUERY_KEY];

/** Without what it is worth: that changes all the time. */
const amountsOf = (balances: Record<string, ProAsset>) =>
  JSON.stringify(Object.entries(balances).map(([code, { balance, order }]) => [code, balance, order]));

/** What the customer has in the spot wallet, and what it is worth. */
export function useWebsocketAssets(): void {
  const { data: balances, refetch } = useQueryAssets();
  const isOpen = useProStore(({ auth }) => auth.isWsAuthorized);
  const onMessages = useLiveAnswer({
    queryKey: assetsKey,
    isOpen,
    isWhole: true,
    change: (news: { assets: Record<string, ProAsset> }) => news.assets,
  });
  useWebsocketChannel({ channelName: 'user.balance.snapshot', form: { assets }, enabled: isOpen, onMessages });
  // Unlike the futures channels, this one is polled whether or not it is open.
  usePoll(async () => refetch(), BALANCES_POLL_MS);

  const queryClient = useQueryClient();
  const amounts = balances && amountsOf(balances);
  // Starts with the amounts at mount, so that the first answer doesn't count as a move. From
  // `undefined` to some amounts nothing happens; from a balance of 5 to one of 4 `followMoney` is
  // called; a new worth with the same amounts gives the same text, and the effect doesn't even
  // run.
  const lastAmounts = useRef(amounts);
  useEffect(() => {
    const hasMoved = lastAmounts.current !== undefined && amounts !== undefined && amounts !== lastAmounts.current;
    lastAmounts.current = amounts;
    if (hasMoved) followMoney(queryClient, assetsKey);
  }, [amounts, queryClient]);

  const symbols = useProStore(({ reference }) => reference.symbols);
  const tokens = useProStore(({ assetProperties }) => assetProperties.tokens);
  const isKept = useProStore(({ walletValue }) => walletValue.hasWalletValueLoaded);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a log-out empties the store, also when the balances stay the same
  useEffect(() => {
    if (!balances) return;
    // The wallet lists all that is traded, and what the customer still has that is traded no more.
    const traded = [...(symbols?.values() ?? [])].map(({ baseAsset }) => baseAsset);
    // The set drops repeats and keeps the order of first sight: markets with the bases A, B and A,
    // and balances of B and C, give A, B and C. A has no balance and is filled from `nothing`.
    // Before the reference is there, the balances alone make up the wallet.
    const wallet = [...new Set([...traded, ...Object.keys(balances)])].map((code): [string, ProAssetBalance] => {
      const { available, balance, order, notional } = balances[code] ?? nothing;
      return [
        code,
        {
          available: bn(available),
          balance: bn(balance),
          order: bn(order),
          availableFiatValue: bn(notional.available),
          balanceFiatValue: bn(notional.total),
          ...tokens?.[code],
        },
      ];
    });
    const store = useProStore.getState();
    store.assets.setAssets(new Map(wallet));
    // Both totals are summed from the same entries that were just stored, so that they agree with
    // the list. An empty wallet gives zero.
    store.walletValue.setWalletValue({
      totalWalletValue: sum(wallet.map(([, { balanceFiatValue }]) => balanceFiatValue)),
      availableWalletValue: sum(wallet.map(([, { availableFiatValue }]) => availableFiatValue)),
    });
  }, [balances, symbols, tokens, isKept]);
}

/** A market is named by its symbol, or by a record that has it. */
const listed: Reader<string> = (entry) => text(entry) ?? readerOf({ symbol: text })(entry)?.symbol;
const stats = { trending: maybe([listed]), new_listings: maybe([listed]) };
const readStats = ({ trending, new_listings }: Formed<typeof stats>): TokenStats => ({
  trending,
  newListings: new_listings,
});

/** Which markets are sought after, and which are new. */
export function useWebsocketTokenStats(): void {
  // Ends the loading state after five seconds even if the channel has said nothing, so that no
  // screen waits for it without end. Leaving earlier clears the timer.
  useEffect(() => {
    const timer = setTimeout(() => useTokenStatsStore.getState().setLoading(false), STATS_PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  useWebsocketChannel({
    channelName: 'token_stats_fe',
    form: { pro: stats, perps: stats },
    throttleTimeMs: 0,
    onMessages: (messages) => {
      // Only the newest message of a batch is used, and the ones before it are skipped. The batch
      // must hold at least one.
      const { pro, perps } = messages.at(-1)!.data;
      useTokenStatsStore.getState().setTokenStats({ pro: readStats(pro), perps: readStats(perps) });
    },
  });
}
