import { useQueryBalanceWallet, useQueryWallets } from 'modules/coins/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { hasNoAnswer } from 'packages/network';
import { useQueryEarnBalance } from '../balances';
import { useQueryEarnToken } from '../products';

/** What an amount screen has to know of its coin. Codes come from links too: only those of the catalogue are asked for. */
export function useEarnAsset(code = '') {
  const catalogue = useQueryWallets();
  const currencyGroup = code.toUpperCase();
  // Rupiah stand there too, but earn nothing.
  const wallet = catalogue.data?.find((known) => known.currencyGroup === currencyGroup && currencyGroup !== 'IDR');
  const known = wallet?.currencyGroup ?? 'BTC';
  const terms = useQueryEarnToken(known);
  const { data: token } = terms;
  const inEarn = useQueryEarnBalance(known);
  return {
    /** Null where there is no such coin. */
    asset: { ...catalogue, data: catalogue.data && (wallet ?? null) },
    balance: useQueryBalanceWallet({ currencyGroup: known }),
    inEarn,
    /** Without these nobody is warned of an amount that earns nothing. */
    isLoading: [terms, inEarn].some((query) => query.data === undefined && !hasNoAnswer(query)),
    minimum: token ? String(token.min_acquiring_balance) : undefined,
    decimals: Math.min(token?.precision || K_MAX_DP_WALLET, K_MAX_DP_WALLET),
  };
}
