import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';

/** A coin that can be bought by plan. */
export type DCAAsset = {
  is_dca_enabled: boolean;
  /** Over how many months the past of a plan can be worked out. */
  intervals?: number[];
};

type Filter = { id?: string; name?: string };

const getAssets = (filter: Filter): FetchConfig<{ data: DCAAsset[] }> => ({
  url: '/v3/transaction/dca/assets',
  params: filter,
});

/** What can be bought by plan: every coin, or the one with that id or currency code. */
export function useQueryDCAAssets(filter: Filter = {}) {
  const fetch = useFetch(getAssets);
  return useQuery({
    queryKey: [RetailQueryKeys.DCA_ASSETS_QUERY_KEY, filter],
    queryFn: async () => {
      const { data } = (await fetch(filter)).data;
      if (!Array.isArray(data)) throw new Error('No list of coins to buy by plan');
      return data;
    },
  });
}
