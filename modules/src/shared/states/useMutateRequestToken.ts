/*
 * Turns the posting of a token name into a mutation: `requestToken` only describes the request,
 * and `useFetch` makes the function that sends it.
 */
import { useMutation } from '@tanstack/react-query';
import { type FetchConfig, useFetch } from 'packages/network';

const requestToken = ({ tokenName }: { tokenName: string }): FetchConfig => ({
  method: 'POST',
  url: '/v3/transaction/market/proposal',
  data: { payload: { token_name: tokenName } },
});

/** Asks the exchange to list a token. */
export const useMutateRequestToken = () => useMutation({ mutationFn: useFetch(requestToken) });
