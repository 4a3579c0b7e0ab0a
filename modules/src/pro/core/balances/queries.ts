import { useVerified } from 'packages/account/useVerified';
import { RetailQueryKeys, useQuery } from 'packages/network';
import type { PerpsMarginRow } from '../logic/aggregatePerpsWalletBalances';
import { usePerpsStore } from '../stores/usePerpsStore';
import { useProStore } from '../stores/useProStore';
import { useFetch } from '../useFetch';
import { useLoginPro } from '../useLoginPro';
import { getAssetProperties, getAssets, getMargins, getSymbolsReference, type ProAsset } from './api';

const { K_PERPS_GET_MARGINS_QUERY_KEY, K_PRO_CORE_ASSETS_QUERY_KEY } = RetailQueryKeys;

const noAssets: Record<string, ProAsset> = {};
const noMargins: PerpsMarginRow[] = [];

/** What the customer has in the Pro spot wallet, by asset. Who isn't logged in to Pro yet is logged in first. */
export function useQueryAssets() {
  const fetch = useFetch(getAssets);
  const { ensureLogin } = useLoginPro();
  const { isVerified, state } = useVerified(noAssets);
  const query = useQuery({
    queryKey: [K_PRO_CORE_ASSETS_QUERY_KEY],
    queryFn: () => ensureLogin(async () => (await fetch()).data.data.assets),
    enabled: isVerified,
    staleTime: 0,
  });
  return isVerified ? query : state;
}

/**
 * What the customer has in the futures wallet, asset by asset. It opens with the log-in to Pro. Whoever stands beside Pro's
 * feeds need not ask again with `refetchOnMount`.
 */
export function useQueryGetMargins({ refetchOnMount = true } = {}) {
  const fetch = useFetch(getMargins);
  const isLoggedInPro = useProStore(({ auth }) => auth.isLoggedInPro);
  const { isVerified, state } = useVerified(noMargins);
  const query = useQuery({
    queryKey: [K_PERPS_GET_MARGINS_QUERY_KEY],
    queryFn: async () => {
      // Only who has a futures wallet gets keys for it.
      if (!usePerpsStore.getState().auth.isLoggedInPerps) return noMargins;
      return (await fetch()).data.data.margins;
    },
    enabled: isVerified && isLoggedInPro,
    staleTime: 0,
    refetchOnMount,
  });
  return isVerified ? query : state;
}

const MINUTE_MS = 60_000;

/** For what hardly ever changes and nothing works without: until there is an answer, it waits twice as long each time. */
const untilKnown = {
  staleTime: 60 * MINUTE_MS,
  refetchInterval: ({ state }: { state: { data?: unknown; errorUpdateCount: number } }) =>
    !state.data && Math.min(1000 * 2 ** state.errorUpdateCount, MINUTE_MS),
};

/** The rules of all Pro spot pairs. */
export function useQuerySymbolsReference() {
  const fetch = useFetch(getSymbolsReference);
  return useQuery({
    queryKey: ['pro_symbols_reference'],
    queryFn: async () => (await fetch()).data.data.symbols,
    ...untilKnown,
  });
}

/** Logos, colours and names of what Pro trades. */
export function useQueryAssetProperties() {
  const fetch = useFetch(getAssetProperties);
  return useQuery({
    queryKey: ['pro_asset_properties'],
    queryFn: async () => (await fetch()).data.data,
    ...untilKnown,
  });
}
