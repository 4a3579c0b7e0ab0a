/*
 * Reads one experiment's variant as a query, which waits for the lock of the running fetch before
 * it asks the service from the context.
 */
import type { UseQueryOptions } from '@tanstack/react-query';
import { anything, maybe, orNull, text } from 'packages/network/form';
import { useQuery } from 'packages/network/query/useQuery';
import { RetailQueryKeys } from 'packages/network/queryKeys';
import type { ExperimentVariant } from 'packages/platform/experiments';
import { useExperimentContext } from './AmplitudeExperimentProvider';

export type ExperimentQueryOptions = Partial<UseQueryOptions<ExperimentVariant | null>>;

/**
 * The form of a persisted variant: null is allowed, as is a record without value or payload.
 */
const variant = orNull({ value: maybe(text), payload: maybe(anything) });

/** The variant of an experiment: the one seen last at once, the current one as soon as it is known. */
export function useQueryExperiment(
  key: string,
  fallback?: string | ExperimentVariant,
  options?: ExperimentQueryOptions,
) {
  const { experiment, mutex } = useExperimentContext();
  // The fallback is part of the key, so readers with different fallbacks do not share a result.
  // The caller's options come last and win.
  return useQuery<ExperimentVariant | null>({
    queryKey: [RetailQueryKeys.AMPLITUDE_EXPERIMENT_QUERY_KEY, key, fallback],
    queryFn: async () => {
      await mutex?.waitForUnlock();
      // Null, not undefined, stands for no service, since React Query takes undefined for a failed
      // query.
      return experiment?.variant(key, fallback) ?? null;
    },
    meta: { persist: variant },
    staleTime: 0,
    ...options,
  });
}
