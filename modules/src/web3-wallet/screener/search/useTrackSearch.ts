import { isContractAddress, SCREENER_SEARCH_LENGTH } from 'modules/web3-wallet/core/public';
import { useTracking } from 'packages/tracking';
import { mayBeKey } from 'packages/utils/mayBeKey';
import { useEffect } from 'react';
import { K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SEARCH_SEARCHING } from '../events';

/** Tells the analytics what is searched for. The key of a wallet is kept back. */
export function useTrackSearch(query: string): void {
  const { logEvent } = useTracking();
  useEffect(() => {
    if (query.length < SCREENER_SEARCH_LENGTH || mayBeKey(query)) return;
    logEvent(K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SEARCH_SEARCHING, {
      type: isContractAddress(query) ? 'Contract Address' : 'Ticker/Name',
      value: query,
    });
  }, [query, logEvent]);
}
