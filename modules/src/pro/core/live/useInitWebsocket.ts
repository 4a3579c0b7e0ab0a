import { usePoll } from 'packages/network/query/usePoll';
import { useEffect } from 'react';
import { readSymbol } from '../balances/api';
import { useQueryAssetProperties, useQuerySymbolsReference } from '../balances/queries';
import { useQueryPerpsInstruments } from '../futures/queries';
import { usePerpsStore } from '../stores/usePerpsStore';
import { useProStore } from '../stores/useProStore';
import { futuresStream } from './futuresStream';
import { spotStream } from './spotStream';

const INSTRUMENTS_POLL_MS = 120_000;

/** Keeps known which markets there are, by which rules they trade, and how their assets are shown. */
export function useMarketRules({ isPolled = false }: { isPolled?: boolean } = {}): void {
  const { data: symbols } = useQuerySymbolsReference();
  useEffect(() => {
    if (symbols) useProStore.getState().reference.setSymbols(symbols.map(readSymbol));
  }, [symbols]);
  const { data: properties } = useQueryAssetProperties();
  useEffect(() => {
    if (properties) useProStore.getState().assetProperties.setAssetProperties(properties);
  }, [properties]);

  const { data: instruments, refetch } = useQueryPerpsInstruments();
  usePoll(async () => refetch(), isPolled && INSTRUMENTS_POLL_MS);
  useEffect(() => {
    if (instruments) usePerpsStore.getState().instrument.setInstruments(instruments);
  }, [instruments]);
}

/** Keeps both streams open, and the rules of all markets known, for as long as the caller is there and `enabled`. */
export function useInitWebsocket({ enabled = true }: { enabled?: boolean } = {}): void {
  useEffect(() => (enabled ? spotStream.use() : undefined), [enabled]);
  // It tells customers of their own money only.
  const hasFutures = usePerpsStore(({ auth }) => auth.isLoggedInPerps) && enabled;
  useEffect(() => (hasFutures ? futuresStream.use() : undefined), [hasFutures]);
  useMarketRules({ isPolled: enabled });
}
