import { useFetch, useQuery } from 'packages/network';
import { validateAddress } from '../recipient/validateAddress';

/** On which of a currency's networks an address exists, by their names. */
export function useQueryValidNetworks(address: string, blockchains: string[], enabled = true) {
  const check = useFetch(validateAddress);
  return useQuery({
    queryKey: ['send_valid_networks', address, blockchains],
    queryFn: async () => (await check({ address, blockchains })).data.data.valid_blockchains,
    enabled,
    staleTime: 0,
  });
}
