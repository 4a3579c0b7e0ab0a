import { fetchConfigBuilder, type ProFetchParams, useFetch, useLoginPro } from 'modules/pro/core/public';
import { useApproved } from 'packages/account/useVerified';
import { useQuery } from 'packages/network';

export type ProNetwork = { name: string };
type ProWalletAsset = { asset: string };

const getNetworkReference = (params: { asset: string }): ProFetchParams<{ networks?: ProNetwork[] }> => ({
  method: 'get',
  url: '/v1/public/get-network-reference',
  params,
});

const getWithdrawalAssetList = () =>
  fetchConfigBuilder<ProWalletAsset[]>({
    method: 'post',
    url: '/v1/fe-api/withdrawal-assets-list',
    params: {},
    isTrackErrorEnabled: true,
  });

/** The networks on which an asset reaches the Pro wallet, as the exchange names them. */
export function useQueryNetworkReference({ asset, enabled }: { asset: string; enabled: boolean }) {
  const fetch = useFetch(getNetworkReference);
  return useQuery({
    queryKey: ['pro_receive_get_network_reference', { asset }],
    queryFn: async () => {
      const { networks } = (await fetch({ asset })).data.data ?? {};
      if (!Array.isArray(networks)) throw new Error('No list of Pro networks');
      return networks;
    },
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
    queryFn: () =>
      ensureLogin(async () => {
        const assets: unknown = (await fetch()).data.data;
        if (!Array.isArray(assets)) throw new Error('No list of Pro assets');
        return assets as ProWalletAsset[];
      }),
    enabled: isVerified,
  });
}
