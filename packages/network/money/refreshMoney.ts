import { hashKey, type Query, type QueryClient, type QueryKey } from '@tanstack/react-query';
import { MoneyQueryKeys } from '../queryKeys';

const shown = new Set<unknown>(Object.values(MoneyQueryKeys));

const showsMoney = ({ queryKey }: Query) => shown.has(queryKey[0]);

/** After money has moved, or may have: whatever shows some of it is read again, but for what has told it. Nobody waits. */
export const refreshMoney = (queryClient: QueryClient, heardFrom: QueryKey = []): void => {
  const known = hashKey(heardFrom);
  void queryClient.invalidateQueries({ predicate: (query) => showsMoney(query) && query.queryHash !== known });
};

/** When nobody knows whether it has moved: a list from before would say that it hasn't, and invite to send it again. */
export const forgetMoney = (queryClient: QueryClient): void => void queryClient.resetQueries({ predicate: showsMoney });
