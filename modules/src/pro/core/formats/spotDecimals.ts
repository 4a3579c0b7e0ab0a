/*
 * Finds the number of decimals for spot amounts and prices from the tick sizes in `useProStore`.
 * The store is read at the moment of the call, without a subscription, so a component that uses
 * these functions isn't drawn again by them when the markets change.
 */
import { bn, type Decimal } from 'packages/utils/bn';
import {
  K_DEFAULT_ASSET_RUPIAH_DP,
  K_DEFAULT_THRESHOLD_RUPIAH_VALUE_TO_HAVE_DECIMAL,
  K_DEFAULT_THRESHOLD_RUPIAH_VALUE_TO_HAVE_DECIMAL_ON_WALLET,
} from '../constants';
import { useProStore } from '../stores/useProStore';

/** With how many decimals a spot market's amounts are written, or its prices. */
export function countDecimalsFromSymbolReference(symbol?: string, isPrice = false): number {
  if (!symbol) return K_DEFAULT_ASSET_RUPIAH_DP;
  const rules = useProStore.getState().reference.symbols?.get(symbol);
  // For an unknown market an amount gets no decimals, while a price falls through to the default.
  if (!isPrice) return rules?.quantityTickSize.dp() ?? 0;
  const step = rules?.priceTickSize;
  // A step of 0.0001 gives 4. A step of 5 has no decimals of its own, so the default applies.
  return step?.lt(1) ? (step.dp() ?? 0) : K_DEFAULT_ASSET_RUPIAH_DP;
}

/** Small prices keep the precision of their market. */
const decimalsBelow = (threshold: number) => (rupiah: string | number | Decimal, symbol?: string) =>
  bn(rupiah).gte(threshold) ? K_DEFAULT_ASSET_RUPIAH_DP : countDecimalsFromSymbolReference(symbol, true);

export const getRupiahDecimals = decimalsBelow(K_DEFAULT_THRESHOLD_RUPIAH_VALUE_TO_HAVE_DECIMAL);
export const getRupiahDecimalsForWallet = decimalsBelow(K_DEFAULT_THRESHOLD_RUPIAH_VALUE_TO_HAVE_DECIMAL_ON_WALLET);
