import { useMutation, useQueryClient } from '@tanstack/react-query';
import { lookUpIfLost, pathPart, RetailQueryKeys, useQuery } from 'packages/network';
import { type Formed, maybe, number, text } from 'packages/network/form';
import type { AnyFetchConfig } from 'packages/network/types';
import { canBeContract } from '../addresses';
import { blockchain, type W3WToken } from '../records';
import { useWeb3Fetch, web3Request } from '../session/requests';
import { useAuthW3W } from '../session/useAuthW3W';
import { getTokenSettings } from './queries';

/** A token that somebody names by its address. All of it is a stranger's. */
const tokenInfo = {
  name: text,
  symbol: text,
  decimal: number,
  contract_address: text,
  image_url: maybe(text),
  blockchain: maybe(blockchain),
};
export type W3WTokenInfo = Formed<typeof tokenInfo>;

type Contract = { blockchain_id: string; contract_address: string };

const getInfo = (contract: Contract) =>
  web3Request({
    url: '/v3/web3wallet/token-settings/info',
    params: contract,
    showSnackbarOnError: false,
    answer: { data: tokenInfo },
  });
const postToken = (contract: Contract) =>
  web3Request({
    url: '/v3/web3wallet/token-settings',
    method: 'post',
    data: { payload: contract },
    isLookedUp: true,
    answer: {},
  });
const putShown = ({ id, show }: { id: string; show: boolean }) =>
  web3Request({
    url: `/v3/web3wallet/token-settings/${pathPart(id)}/show`,
    method: 'put',
    data: { payload: { show } },
    isLookedUp: true,
    answer: {},
  });

/** What stands behind an address that was searched for, on one network. */
export function useQueryCustomTokenInfo({ blockchain_id, contract_address }: Contract) {
  const fetchInfo = useWeb3Fetch(getInfo);
  const address = contract_address.trim();
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_CUSTOM_TOKEN_INFO_QUERY_KEY, blockchain_id, address],
    queryFn: async () => (await fetchInfo({ blockchain_id, contract_address: address })).data.data,
    enabled: blockchain_id !== '' && canBeContract(address),
    // A refusal is an answer: there is no such token.
    retry: false,
  });
}

/** Looks at a contract, without a message of its own: the refusal says in `error.message` what is wrong with the address. */
export const useMutateCustomTokenInfo = () => useMutation({ mutationFn: useWeb3Fetch(getInfo) });

/**
 * Changes which tokens the wallet has, and which it shows; all of them are then read again. Where the answer is lost,
 * `isDone` tells by the token whether it has worked.
 */
function useMutateSettings<Input>(
  change: (input: Input) => AnyFetchConfig,
  isDone: (token: W3WToken, input: Input) => boolean,
) {
  const client = useQueryClient();
  const { walletID } = useAuthW3W();
  const fetchTokens = useWeb3Fetch(getTokenSettings);
  const send = useWeb3Fetch(change);
  return useMutation({
    mutationFn: (input: Input) =>
      lookUpIfLost(
        send(input).then(() => true),
        async () => {
          const { tokens } = (await fetchTokens(walletID)).data.data;
          return tokens.some((token) => isDone(token, input)) || undefined;
        },
      ),
    // They load anew after a failure, too: another device may have done it already.
    onSettled: () =>
      Promise.all(
        [
          RetailQueryKeys.WEB3WALLET_TOKEN_SETTINGS_QUERY_KEY,
          RetailQueryKeys.WEB3WALLET_WALLET_TOKEN_LIST_QUERY_KEY,
        ].map((key) => client.invalidateQueries({ queryKey: [key] })),
      ),
  });
}

const isSameAddress = (one = '', other = '') => one.toLowerCase() === other.trim().toLowerCase();

/** Adds a token by its contract. Whoever calls it tells the customer. */
export const useMutateAddCustomToken = () =>
  useMutateSettings(
    postToken,
    (token, { blockchain_id, contract_address }) =>
      token.is_shown &&
      token.blockchain.id === blockchain_id &&
      isSameAddress(token.contract_address, contract_address),
  );

/** Shows a token in the wallet, or hides it. Whoever calls it tells the customer. */
export const useMutateShowToken = () =>
  useMutateSettings(putShown, (token, { id, show }) => token.id === id && token.is_shown === show);
