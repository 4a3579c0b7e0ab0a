import { isIndonesianRupiah, useQueryAssets } from 'modules/pro/core/public';
import { useAssetDecimals, useQueryProFiatWithdrawalFee } from 'modules/pro/shared/public';
import { combineQueries, type QueryState } from 'packages/network';
import { bn } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import { free, type Terms } from './cost';
import type { RecipientEntry } from './useRecipient';

/** How much of an asset the Pro wallet has, and how much of that is free. */
export const useHolding = (symbol: string) =>
  combineQueries([useQueryAssets()], (assets) => ({
    available: bn(assets[symbol]?.available ?? 0),
    balance: bn(assets[symbol]?.balance ?? 0),
  }));

/** Rupiah leave in whole ones, all else as finely as it is traded. */
export function useSentDecimals(symbol: string): number {
  const decimals = useAssetDecimals(symbol);
  return isIndonesianRupiah(symbol) ? 0 : decimals;
}

/** What it takes to send to a recipient: nothing can be said before there is a network; null where it is not offered. */
export function useTerms(symbol: string, { customer, network, networks }: RecipientEntry): QueryState<Terms | null> {
  const decimals = useSentDecimals(symbol);
  const fees = useQueryProFiatWithdrawalFee();
  if (customer) return { data: free(decimals), isError: false };
  if (!network) return { data: undefined, isError: false };
  const known = combineQueries([networks], (list) => {
    const record = list.find(({ name }) => name === network);
    return record ? { ...free(decimals), networkFee: bn(record.fee) } : null;
  });
  if (!isIndonesianRupiah(symbol)) return known;
  return combineQueries(
    [known, fees],
    (terms, { idrt_fee_percentage }) =>
      terms && { ...terms, conversion: readDecimalText(idrt_fee_percentage) ?? bn(0) },
  );
}
