import { useMutation, useQueryClient } from '@tanstack/react-query';
import { type FetchConfig, RetailQueryKeys, useFetch } from 'packages/network';

const deleteDevice = ({ deviceId }: { deviceId: string }): FetchConfig => ({
  method: 'DELETE',
  url: '/v3/user/device',
  params: { deviceID: deviceId },
});

/** Takes another device off the account: whoever holds it has to log in anew. Pending until the list is up to date. */
export function useMutateDeleteDevice() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: useFetch(deleteDevice),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: [RetailQueryKeys.DEVICE_USER_QUERY_KEY] }),
  });
}
