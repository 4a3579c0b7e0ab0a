import type { Query, QueryClient } from '@tanstack/react-query';
import { MoneyQueryKeys } from '../queryKeys';

const shown = new Set<unknown>(Object.values(MoneyQueryKeys));

const showsMoney = ({ queryKey }: Query) => shown.has(queryKey[0]);

/** After money has moved, or may have: whatever shows some of it is read again. Nobody waits for that. */
export const refreshMoney = (queryClient: QueryClient): void =>
  void queryClient.invalidateQueries({ predicate: showsMoney });

/** When nobody knows whether it has moved: a list from before would say that it hasn't, and invite to send it again. */
export const forgetMoney = (queryClient: QueryClient): void => void queryClient.resetQueries({ predicate: showsMoney });
