import type { QueryClient } from '@tanstack/react-query';
import { MoneyQueryKeys } from '../queryKeys';

const shown = new Set<unknown>(Object.values(MoneyQueryKeys));

/** After money has moved, or may have: whatever shows some of it is read again. Nobody waits for that. */
export const refreshMoney = (queryClient: QueryClient): void =>
  void queryClient.invalidateQueries({ predicate: ({ queryKey }) => shown.has(queryKey[0]) });
