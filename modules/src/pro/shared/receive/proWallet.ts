import { fetchConfigBuilder, publicRequest, useFetch, useLoginPro } from 'modules/pro/core/public';
import { useApproved } from 'packages/account/useVerified';
import { RetailQueryKeys, useQuery } from 'packages/network';
import { amount, type Formed, maybe, or, text, word } from 'packages/network/form';

const listedAsset = {
  asset: text,
  name: maybe(text),
  /** What of it can leave the Pro wallet, and what that is worth in rupiah. */
  available: or(amount, '0'),
  notional: maybe({ value: maybe(amount) }),
  /** "INACTIVE" ones are not offered at all. */
  status: or(word<'AVAILABLE' | 'INACTIVE' | 'MAINTENANCE' | 'NOT_AVAILABLE'>(), 'AVAILABLE'),
};
export type ListedAsset = Formed<typeof listedAsset>;

const getNetworkReference = (params: { asset: string }) =>
  publicRequest({
    method: 'get',
    url: '/v1/public/get-network-reference',
    params,
    answer: { networks: [{ name: text, fee: or(amount, '0') }] },
  });

const getWithdrawalAssetList = () =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/fe-api/withdrawal-assets-list',
    params: {},
    answer: [listedAsset],
    isTrackErrorEnabled: true,
  });

const getDepositAddress = (params: { asset: string; network: string }) =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/fe-api/get-deposit-address',
    params,
    answer: { address: text, memo: maybe(text) },
  });

const getOtherTransferFees = () =>
  publicRequest({
    method: 'get',
    url: '/v1/public/get-other-transfer-fees',
    showSnackbarOnError: false,
    answer: { idrt_fee_percentage: maybe(amount), fiat_withdrawal_fee: maybe(amount) },
  });

/** The networks on which an asset reaches and leaves the Pro wallet, as the exchange names them, and what each takes. */
export function useQueryNetworkReference({ asset, enabled }: { asset: string; enabled: boolean }) {
  const fetch = useFetch(getNetworkReference);
  return useQuery({
    queryKey: ['pro_receive_get_network_reference', { asset }],
    queryFn: async () => (await fetch({ asset })).data.data.networks,
    enabled,
  });
}

/** What the Pro wallet can hold; null for whoever has to verify their identity first. */
export function useQueryWithdrawalAssetList() {
  const fetch = useFetch(getWithdrawalAssetList);
  const { ensureLogin } = useLoginPro();
  const { isVerified, state } = useApproved(null);
  const query = useQuery({
    queryKey: [RetailQueryKeys.PRO_WITHDRAWAL_ASSET_LIST_QUERY_KEY],
    queryFn: () => ensureLogin(async () => (await fetch()).data.data),
    enabled: isVerified,
  });
  return isVerified ? query : state;
}

/** Where an asset comes in on one network; null for whoever has to verify their identity first. */
export function useQueryProDepositAddress(place: { asset: string; network: string }) {
  const fetch = useFetch(getDepositAddress);
  const { ensureLogin } = useLoginPro();
  const { isVerified, state } = useApproved(null);
  const query = useQuery({
    queryKey: ['pro_deposit_address', place],
    queryFn: () =>
      ensureLogin(async () => {
        const { data } = (await fetch(place)).data;
        if (!data.address) throw new Error('No deposit address');
        return data;
      }),
    enabled: isVerified,
  });
  return isVerified ? query : state;
}

/** What rupiah cost on their way into the Pro wallet, as a token, and out of it. */
export function useQueryProFiatWithdrawalFee() {
  const fetch = useFetch(getOtherTransferFees);
  return useQuery({
    queryKey: ['pro_fiat_withdrawal_fee'],
    queryFn: async () => (await fetch()).data.data,
  });
}
