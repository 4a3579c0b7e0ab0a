import { useAuth } from 'packages/auth/useAuth';
import { useQueryExperiment } from 'packages/experiments';
import { RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { type Formed, flag, maybe, orNull, text } from 'packages/network/form';

/** Where the customer's own web3 wallet receives a currency, on one of its networks. */
const networkAddress = {
  address: text,
  /** The `currency_id` of the currency on that network. */
  crypto_asset_id: text,
  has_backup: flag,
};
export type Web3NetworkAddress = Formed<typeof networkAddress>;

const getWeb3NetworkAddresses = (cryptoAssetID: number) =>
  request({
    url: `/v3/wallet/assets/${cryptoAssetID}/web3-wallet-addresses`,
    answer: { data: orNull({ web3_wallet_addresses: maybe([networkAddress]) }) },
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
