import { fetchConfigBuilder, publicRequest, useFetch, useLoginPro } from 'modules/pro/core/public';
import { useApproved } from 'packages/account/useVerified';
import { useQuery } from 'packages/network';
import { text } from 'packages/network/form';

export type ProNetwork = { name: string };

const getNetworkReference = (params: { asset: string }) =>
  publicRequest({
    method: 'get',
    url: '/v1/public/get-network-reference',
    params,
    answer: { networks: [{ name: text }] },
  });

const getWithdrawalAssetList = () =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/fe-api/withdrawal-assets-list',
    params: {},
    answer: [{ asset: text }],
    isTrackErrorEnabled: true,
  });

/** The networks on which an asset reaches the Pro wallet, as the exchange names them. */
export function useQueryNetworkReference({ asset, enabled }: { asset: string; enabled: boolean }) {
  const fetch = useFetch(getNetworkReference);
  return useQuery({
    queryKey: ['pro_receive_get_network_reference', { asset }],
    queryFn: async () => (await fetch({ asset })).data.data.networks,
    enabled,
  });
}

/** What the Pro wallet can hold. */
export function useQueryWithdrawalAssetList() {
  const fetch = useFetch(getWithdrawalAssetList);
  const { ensureLogin } = useLoginPro();
  const { isVerified } = useApproved(null);
  return useQuery({
    queryKey: ['pro_withdrawal_asset_list'],
    queryFn: () => ensureLogin(async () => (await fetch()).data.data),
    enabled: isVerified,
  });
}
