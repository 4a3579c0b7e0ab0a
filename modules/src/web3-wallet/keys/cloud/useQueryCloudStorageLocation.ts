/*
 * Queries the customer's cloud storages and hands on the list alone.
 */
import { getCloudStorages, useWeb3Fetch } from 'modules/web3-wallet/core/public';
import { RetailQueryKeys, useQuery } from 'packages/network';

/** Where backups of this customer were last saved. */
export function useQueryCloudStorageLocation() {
  const fetchLocations = useWeb3Fetch(getCloudStorages);
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_CLOUD_STORAGE],
    queryFn: fetchLocations,
    // Takes the list out of the answer's envelope; readers get undefined until it has loaded.
    select: ({ data }) => data.data.cloud_storages,
  });
}
