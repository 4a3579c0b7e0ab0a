import { useQueryWalletTokenSettings } from 'modules/coins/public';
import { useQueryAddressWallet } from 'modules/transaction/receive/public';
import type { W3WToken } from 'modules/web3-wallet/core/public';
import { combineQueries, type QueryState } from 'packages/network';

type DovraWallet = { address: string; wallet?: string };

/** The customer's own address at the exchange for a token, on its network, also while nothing may be sent there. */
export function useDepositAddress(token?: W3WToken) {
  const currency = token?.cfp_asset_name ?? '';
  const deposit = useQueryAddressWallet({ currency, isQuiet: true });
  return currency ? deposit : { data: null, isError: false };
}

/** Where the customer's own wallet at the exchange takes a token, on its network; null where it doesn't. */
export function useDovraWallet(token?: W3WToken): QueryState<DovraWallet | null> {
  const currency = token?.cfp_asset_name ?? '';
  const settings = useQueryWalletTokenSettings({ token: currency, enabled: currency !== '' });
  const isOpen = settings.data && settings.data[0]?.isReceiveBlockchainEnabled === true;
  const deposit = useDepositAddress(token);
  if (!currency || isOpen === false) return { data: null, isError: false };
  return combineQueries([settings, deposit], (_settings, to) =>
    // No memo goes along with a transfer of this wallet, and without it the money would be nobody's.
    to?.address && !to.memo ? { address: to.address, wallet: to.wallet_namespace_name } : null,
  );
}
