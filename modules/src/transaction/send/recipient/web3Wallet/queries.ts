import { useAuth } from 'packages/auth/useAuth';
import { useQueryExperiment } from 'packages/experiments';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';

/** Where the customer's own web3 wallet receives a currency, on one of its networks. */
export type Web3NetworkAddress = {
  address: string;
  /** The `currency_id` of the currency on that network. */
  crypto_asset_id: number | string;
  has_backup: boolean;
};

const getWeb3NetworkAddresses = (
  cryptoAssetID: number,
): FetchConfig<{ data?: { web3_wallet_addresses?: Web3NetworkAddress[] | null } | null }> => ({
  url: `/v3/wallet/assets/${cryptoAssetID}/web3-wallet-addresses`,
});

/** Not before it is known. */
export const useIsShowWeb3FundFlow = () => useQueryExperiment('web3-fund-flow-from-retail').data?.value === 'on';

export function useQueryWeb3NetworkAddress({ cryptoAssetID }: { cryptoAssetID: number }) {
  const fetch = useFetch(getWeb3NetworkAddresses);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [RetailQueryKeys.ADDRESS_BOOK_CONTACTS_QUERY_KEY, cryptoAssetID],
    queryFn: async () => (await fetch(cryptoAssetID)).data.data?.web3_wallet_addresses ?? [],
    enabled: isLoggedIn,
  });
}
