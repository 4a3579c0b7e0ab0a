import {
  aggregatePerpsWalletBalances,
  K_DEFAULT_TRANSFER_ASSET_PERPS,
  useLoginPro,
  useFetch as useProFetch,
  useQueryGetMargins,
} from 'modules/pro/core/public';
import { useApproved } from 'packages/account/useVerified';
import { combineQueries, type QueryState, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { bn } from 'packages/utils/bn';
import { useMemo } from 'react';
import { getProAssets, getRetailAssets } from './api';
import { type TransferAsset, transferAssets } from './assets';
import type { OwnWallet } from './wallets';

const { K_PRO_TRANSFER_ASSET_LIST_QUERY_KEY, TRANSFER_RETAIL_ASSET_LIST_QUERY_KEY } = RetailQueryKeys;

/** Both lists tell what can move right now, so no page starts with those of the last one. */
const always = { staleTime: 0, gcTime: 0 };

/** What can move out of a wallet, or at all; null for whoever has to verify their identity first. */
export function useTransferAssets(source?: OwnWallet): QueryState<TransferAsset[] | null> {
  const fetchRetail = useFetch(getRetailAssets);
  const fetchPro = useProFetch(getProAssets);
  const { ensureLogin } = useLoginPro();
  const { isVerified, state } = useApproved(null);
  const retail = useQuery({
    queryKey: [TRANSFER_RETAIL_ASSET_LIST_QUERY_KEY],
    queryFn: async () => (await fetchRetail()).data.data,
    enabled: isVerified,
    ...always,
  });
  const pro = useQuery({
    queryKey: [K_PRO_TRANSFER_ASSET_LIST_QUERY_KEY],
    queryFn: () => ensureLogin(async () => (await fetchPro()).data.data),
    enabled: isVerified,
    ...always,
  });
  const data = useMemo(
    () => (retail.data && pro.data ? transferAssets(retail.data, pro.data, source) : undefined),
    [retail.data, pro.data, source],
  );
  return isVerified ? { ...combineQueries<unknown[], true>([retail, pro], () => true), data } : state;
}

/** What can leave the futures wallet, which counts in one asset alone. */
export function useFuturesFunds() {
  return combineQueries([useQueryGetMargins()], (rows) => {
    const { asset } = aggregatePerpsWalletBalances(rows).total;
    const settlementAsset = asset || K_DEFAULT_TRANSFER_ASSET_PERPS;
    const row = rows.find((each) => each.asset === settlementAsset);
    return { asset: settlementAsset, amount: bn(row ? (row.withdrawable_margin ?? Number.NaN) : 0), row };
  });
}
