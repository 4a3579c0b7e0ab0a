import { useQueryWallet } from 'modules/coins/public';
import {
  isIndonesianRupiah,
  K_DEFAULT_TRANSFER_ASSET_PERPS,
  PRO_IDR_QUOTE,
  useProStore,
} from 'modules/pro/core/public';
import { toEntry } from 'modules/shared/amount/entryForm';
import { readDecimalText, readTypedAmount } from 'packages/utils/readAmount';
import { useState } from 'react';
import { decimalsOf, heldIn } from './assets';
import { useFuturesFunds, useTransferAssets } from './queries';
import { readTransferParams, type Sides } from './wallets';

/** What the customer has chosen and typed. Figures of the asset are always those of this moment. */
export function useTransferForm(params: Parameters<typeof readTransferParams>[0]) {
  const [opened] = useState(() => readTransferParams(params));
  const [sides, setSides] = useState<Sides>(opened.sides);
  const [chosen, choose] = useState(opened.symbol);
  const [typed, type] = useState({ symbol: chosen, entry: '0' });

  const assets = useTransferAssets(sides.source);
  const futures = useFuturesFunds();
  // Futures count in one asset. Without them the customer's own choice is back.
  const hasFutures = sides.source === 'PERPS' || sides.destination === 'PERPS';
  const symbol = hasFutures ? (futures.data?.asset ?? K_DEFAULT_TRANSFER_ASSET_PERPS) : chosen;
  const asset = assets.data?.find((each) => each.symbol === symbol);

  // Each area has prices of its own; those of Pro are only known while it is open.
  const proPrice = useProStore(({ market }) => market.market.get(`${symbol}${PRO_IDR_QUOTE}`)?.price);
  const price = (sides.source === 'RETAIL' ? undefined : readDecimalText(proPrice)) ?? asset?.price;

  const currency = useQueryWallet({ currencyGroup: symbol });
  const decimals = decimalsOf(symbol, currency?.decimal_point);
  // An amount of one asset is none of another.
  const entry = typed.symbol === symbol ? typed.entry : '0';
  const amount = readTypedAmount(toEntry(entry, decimals));
  return {
    sides,
    setSides,
    assets,
    asset,
    choose: hasFutures ? undefined : choose,
    /** What can leave the wallet that is chosen. */
    available:
      sides.source === 'PERPS'
        ? { ...futures, data: futures.data?.amount }
        : { ...assets, data: assets.data ? heldIn(sides.source, asset) : undefined },
    currencySymbol: currency?.currencySymbol ?? asset?.symbol ?? '',
    decimals,
    entry,
    setEntry: (change: (entry: string) => string) => type({ symbol, entry: change(entry) }),
    amount,
    /** In rupiah, which need no other name themselves. */
    worth: isIndonesianRupiah(symbol) ? undefined : price?.times(amount),
  };
}
export type TransferForm = ReturnType<typeof useTransferForm>;
