import { useMoneyRequest } from 'packages/network';
import type { ProFetchParams } from './types';
import { useFetch } from './useFetch';

const asItIs = (params: ProFetchParams) => params;

/** Sends a request that moves money through the Pro API. */
export const useProMoneyRequest: typeof useMoneyRequest = (prepare, options) => {
  const send = useFetch(asItIs);
  return useMoneyRequest(prepare, { ...options, send: (request) => send(request as ProFetchParams) });
};
