import { type QueryKey, useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';
import { useAuth } from 'packages/auth/useAuth';
import { useQuery } from 'packages/network';
import { text } from 'packages/network/form';

let startedAt = Date.now();
/** Whether an answer came in this run of the app. The clock may have been set back since its start. */
const isOfThisRun = (at: number) => {
  startedAt = Math.min(startedAt, Date.now());
  return at >= startedAt;
};

const underWay = (mutationKey: QueryKey) => ({ mutationKey, status: 'pending' }) as const;

/**
 * A list that the customer keeps at the exchange in an order of their own. It shows what they make of it at once; when a
 * write fails, the exchange's list is back.
 */
export function useQuerySavedList(queryKey: QueryKey, load: () => Promise<string[]>, refetchInterval?: number) {
  const { isLoggedIn } = useAuth();
  const { data, dataUpdatedAt, isError, errorUpdateCount, refetch } = useQuery({
    queryKey,
    queryFn: load,
    refetchInterval,
    enabled: isLoggedIn,
    // After a quick restart the kept list would pass for fresh, and nobody would ask for the one to change.
    staleTime: ({ state }) => (isOfThisRun(state.dataUpdatedAt) ? 30_000 : 0),
    meta: { persist: [text] },
  });
  const written = useMutationState({
    filters: underWay(queryKey),
    select: ({ state }) => state.variables as string[],
  }).at(-1);
  const list = written ?? data;
  return {
    data: list,
    /** The list to make changes to. What the device kept of an earlier day may lack what was added elsewhere since. */
    editable: written || isOfThisRun(dataUpdatedAt) ? list : undefined,
    isError,
    errorUpdateCount,
    refetch,
  };
}

/** `save` replaces the whole list at the exchange. */
export function useMutateSavedList(queryKey: QueryKey, save: (list: string[]) => Promise<unknown>) {
  const client = useQueryClient();
  return useMutation({
    mutationKey: queryKey,
    // One after the other: the list that the customer made last has to arrive last.
    scope: { id: queryKey.join('/') },
    mutationFn: save,
    onSuccess: (_, list) => {
      // A log-out forgets what is under way: the list of whoever has left is not the next customer's.
      if (client.isMutating(underWay(queryKey))) client.setQueryData(queryKey, list);
    },
    onSettled: () => {
      if (client.isMutating(underWay(queryKey)) === 1) void client.invalidateQueries({ queryKey });
    },
  });
}

export type SavedList = ReturnType<typeof useQuerySavedList>;

export const isSameList = (one: string[], other: string[]) => one.join() === other.join();
