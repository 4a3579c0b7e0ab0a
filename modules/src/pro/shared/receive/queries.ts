/*
 * Reads and changes the wallet that receives by default, both through the same endpoint. After a
 * change the shared query key makes the reading hook fetch again, so the server's answer decides
 * what is shown.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useApproved } from 'packages/account/useVerified';
import { type FetchConfig, RetailQueryKeys, request, useFetch, useQuery } from 'packages/network';
import { maybe, number } from 'packages/network/form';

/**
 * Reading and changing must use the same key, or a change would leave the old wallet on display.
 */
const queryKey = [RetailQueryKeys.RECEIVE_DEFAULT_WALLET_QUERY_KEY];

/**
 * The numbers are those that the server sends and expects as `wallet_namespace_id`.
 */
export const ReceiveWalletId = { RETAIL: 2, PRO: 3 } as const;
export type ReceiveWalletId = (typeof ReceiveWalletId)[keyof typeof ReceiveWalletId];

const getDefaultWallet = () =>
  request({ url: '/v3/wallet/default', answer: { data: { wallet_namespace_id: maybe(number) } } });

const setDefaultWallet = (wallet_namespace_id: ReceiveWalletId): FetchConfig => ({
  method: 'PUT',
  url: '/v3/wallet/default',
  data: { wallet_namespace_id },
});

/** The wallet that incoming money goes to, as `data`; whoever isn't verified has only the retail wallet. */
export function useQueryDefaultReceiveWallet() {
  const fetch = useFetch(getDefaultWallet);
  const { isVerified, state } = useApproved<ReceiveWalletId>(ReceiveWalletId.RETAIL);
  const query = useQuery({
    queryKey,
    // Only 3 gives Pro; 2, a missing id or an unknown one such as 7 gives retail, so callers get
    // one of two values.
    queryFn: async (): Promise<ReceiveWalletId> => {
      const { wallet_namespace_id } = (await fetch()).data.data;
      return wallet_namespace_id === ReceiveWalletId.PRO ? ReceiveWalletId.PRO : ReceiveWalletId.RETAIL;
    },
    enabled: isVerified,
  });
  // Both hooks have run by now, as hooks must; for whoever isn't verified the query is disabled
  // and sends nothing.
  const known = isVerified ? query : state;
  return { ...known, isPro: known.data === ReceiveWalletId.PRO };
}

export function useMutateDefaultReceiveWallet() {
  const client = useQueryClient();
  return useMutation({
    mutationFn: useFetch(setDefaultWallet),
    // Also after a failure: the change may have been made, and only its answer lost.
    onSettled: () => client.invalidateQueries({ queryKey }),
  });
}
