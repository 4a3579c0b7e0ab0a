import type { QueryClient, QueryFunctionContext, QueryKey } from '@tanstack/react-query';
import { refreshMoney } from './refreshMoney';

/** An order that fills in many small parts changes the balance as often; reading all the rest takes a while. */
const PAUSE_MS = 2000;

const pausing = new WeakMap<QueryClient, { isWanted: boolean }>();

/**
 * Money has moved by itself: an order was filled, a deposit has arrived. Whoever hears of it first, a poll or a stream, says
 * so here, and whatever else stands on the open pages is read again, so that no list contradicts the balance beside it.
 * New prices are no reason. It may be called with each message of a stream.
 */
export function followMoney(client: QueryClient, heardFrom?: QueryKey): void {
  const pause = pausing.get(client);
  if (pause) {
    pause.isWanted = true;
    return;
  }
  const next = { isWanted: false };
  pausing.set(client, next);
  setTimeout(() => {
    pausing.delete(client);
    if (next.isWanted) followMoney(client);
  }, PAUSE_MS);
  refreshMoney(client, heardFrom);
}

/**
 * For a query that tells what the customer has: compares each answer with the last by what `amountsOf` makes of it.
 *
 *     queryFn: followedMoney(amountsOf, async () => …),
 */
export const followedMoney =
  <Data>(amountsOf: (data: Data) => string, queryFn: () => Promise<Data>) =>
  async ({ client, queryKey }: QueryFunctionContext): Promise<Data> => {
    // After an invalidation everything is being read anyway, so there is nothing to follow.
    const isRefresh = client.getQueryState(queryKey)?.isInvalidated;
    const data = await queryFn();
    const last = client.getQueryData<Data>(queryKey);
    if (last !== undefined && !isRefresh && amountsOf(last) !== amountsOf(data)) followMoney(client, queryKey);
    return data;
  };
