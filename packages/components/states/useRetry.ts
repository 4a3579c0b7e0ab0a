import { hasNoAnswer, type QueryState, useGroupQuery } from 'packages/network';
import { useState } from 'react';

/** Whether a failure has to be told in place, and the way to try again. While that runs, it counts as loading. */
export function useRetry(state: QueryState<unknown>) {
  const { refetchAll } = useGroupQuery();
  const [isRetrying, setIsRetrying] = useState(false);
  const retry = async () => {
    setIsRetrying(true);
    try {
      await (state.refetch ?? refetchAll)();
    } finally {
      setIsRetrying(false);
    }
  };
  return { hasFailed: hasNoAnswer(state) && !isRetrying, retry };
}
