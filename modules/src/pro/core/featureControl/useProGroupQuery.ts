import { useGroupQuery } from 'packages/network';
import { FEATURE_FLAG_CHECK_EVENT, featureControlEvent } from 'packages/network/events';
import { useCallback } from 'react';

/** The pull to refresh of pages in Pro: it also asks what the exchange offers by now. */
export function useProGroupQuery() {
  const { isRefresh, refetchAll } = useGroupQuery();
  return {
    isRefresh,
    refetchAll: useCallback(() => {
      featureControlEvent.next({ name: FEATURE_FLAG_CHECK_EVENT });
      void refetchAll();
    }, [refetchAll]),
  };
}
