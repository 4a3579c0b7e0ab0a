import { useLiveAnswer, useWebsocketChannel } from 'modules/pro/core/live/public';
import { mergeOrders, useFetch, useLoginPro, useProStore } from 'modules/pro/core/public';
import { useVerified } from 'packages/account/useVerified';
import { type QueryState, RetailQueryKeys, useQuery } from 'packages/network';
import { getOpenOrders } from './api';
import { joinAnswer, openOrdersIn, type SpotOrder, spotOrder } from './spotOrder';

const queryKey = [RetailQueryKeys.K_PRO_TRADE_GET_OPEN_ORDERS];
const none: SpotOrder[] = [];

/**
 * The customer's open orders on all markets, newest first. `useOpenOrdersFeed` keeps them up to date. Who isn't logged in to
 * Pro yet is logged in first.
 */
export function useOpenOrders(): QueryState<SpotOrder[]> {
  const fetch = useFetch(getOpenOrders);
  const { ensureLogin } = useLoginPro();
  const { isVerified, state } = useVerified(none);
  const query = useQuery({
    queryKey,
    queryFn: ({ client }) =>
      ensureLogin(async () => {
        const askedAt = useProStore.getState().timestamp.getAdjustedTimestamp();
        const { orders } = await ensureLogin(async () => (await fetch()).data.data);
        return joinAnswer(client.getQueryData<SpotOrder[]>(queryKey) ?? none, orders, askedAt);
      }),
    enabled: isVerified,
    staleTime: 0,
    select: openOrdersIn,
  });
  return isVerified ? query : state;
}

/** Takes over each change of an order at once. It stands once beside the pages that show orders. */
export function useOpenOrdersFeed(): void {
  const isOpen = useProStore(({ auth }) => auth.isWsAuthorized);
  const onMessages = useLiveAnswer({
    queryKey,
    isOpen,
    change: (news: { orders: SpotOrder[] }, orders: SpotOrder[] | undefined) =>
      orders && mergeOrders(orders, news.orders),
  });
  useWebsocketChannel({
    channelName: 'user.orders',
    form: { orders: [spotOrder] },
    enabled: isOpen,
    throttleTimeMs: 0,
    onMessages,
  });
}
