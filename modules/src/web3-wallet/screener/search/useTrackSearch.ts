import { isContractAddress, K_CONTRACT_ADDRESS_LENGTH, SCREENER_SEARCH_LENGTH } from 'modules/web3-wallet/core/public';
import { useTracking } from 'packages/tracking';
import { useEffect } from 'react';
import { K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SEARCH_SEARCHING } from '../events';

/** Tells the analytics what is searched for. What is longer than an address may be the key of a wallet, and is kept back. */
export function useTrackSearch(query: string): void {
  const { logEvent } = useTracking();
  useEffect(() => {
    if (query.length < SCREENER_SEARCH_LENGTH || query.trim().length > K_CONTRACT_ADDRESS_LENGTH) return;
    logEvent(K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SEARCH_SEARCHING, {
      type: isContractAddress(query) ? 'Contract Address' : 'Ticker/Name',
      value: query,
    });
  }, [query, logEvent]);
}
