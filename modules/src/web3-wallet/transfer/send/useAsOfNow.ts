import type { UseQueryResult } from '@tanstack/react-query';
import { type QueryState, usePoll } from 'packages/network';
import { useIsCovered } from 'packages/network/query/useIsCovered';
import { useEffect, useState } from 'react';

const RENEWAL_MS = 30_000;
/** So long a fee counts that nobody could ask for anew. */
export const FEE_COUNTS_MS = 2 * 60_000;

/** What has been known since some time ago is no ground for a payment: not from before the page, nor from long ago on it. */
export function useAsOfNow<Data>({
  data,
  dataUpdatedAt,
  errorUpdatedAt,
  isError,
  refetch,
}: UseQueryResult<Data>): QueryState<Data> {
  // The customer may set the date while the page is open: by it, no answer would ever be newer than the page.
  const [before] = useState({ dataUpdatedAt, errorUpdatedAt });
  const isCovered = useIsCovered(true);
  const renew = () => refetch({ cancelRefetch: false });
  useEffect(() => {
    if (!isCovered) void refetch({ cancelRefetch: false });
  }, [isCovered, refetch]);
  usePoll(renew, !isCovered && RENEWAL_MS);
  const isGood = dataUpdatedAt !== before.dataUpdatedAt && Math.abs(Date.now() - dataUpdatedAt) < FEE_COUNTS_MS;
  return {
    data: isGood ? data : undefined,
    isError: !isGood && isError && errorUpdatedAt !== before.errorUpdatedAt,
    refetch,
  };
}
