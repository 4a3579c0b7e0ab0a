import { useQueryClient } from '@tanstack/react-query';
import { useQueryMaintenanceModes } from 'modules/shared/maintenance/useQueryMaintenanceModes';
import { useAuth } from 'packages/auth';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { combineQueries, pathPart, type QueryState, RetailQueryKeys, useQuery } from 'packages/network';
import { bn } from 'packages/utils/bn';
import { useMemo } from 'react';
import { ChainType } from '../constants';
import { token, type W3WToken } from '../records';
import { useWeb3Fetch, web3Request } from '../session/requests';
import { useAuthW3W } from '../session/useAuthW3W';
import { useIsSolanaEnabled } from '../switches';

const getWalletTokens = (wallet: string) =>
  web3Request({
    url: `/v3/web3wallet/wallets/${pathPart(wallet)}/tokens`,
    answer: { data: { tokens: [token] } },
  });
const getToken = (wallet: string, id: string) =>
  web3Request({
    url: `/v3/web3wallet/wallets/${pathPart(wallet)}/tokens/${pathPart(id)}`,
    answer: { data: token },
  });
export const getTokenSettings = (wallet_id: string) =>
  web3Request({ url: '/v3/web3wallet/token-settings', params: { wallet_id }, answer: { data: { tokens: [token] } } });

/** Keeps the identity of a list as long as nothing in it changes. */
function useOnKnownChains(query: QueryState<W3WToken[]>): QueryState<W3WToken[]> {
  const solana = useIsSolanaEnabled();
  const [tokens, isSolanaEnabled] = [query.data, solana.data];
  const data = useMemo(() => {
    if (isSolanaEnabled === undefined) return undefined;
    return isSolanaEnabled ? tokens : tokens?.filter(({ blockchain }) => blockchain.chain_type !== ChainType.solana);
  }, [tokens, isSolanaEnabled]);
  return { ...combineQueries([query, solana], nothing), data };
}

/** What the wallet holds and shows, on all its chains. */
export function useQueryWalletTokenList(isWanted = true): QueryState<W3WToken[]> {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchTokens = useWeb3Fetch(getWalletTokens);
  const query = useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_WALLET_TOKEN_LIST_QUERY_KEY, walletID],
    queryFn: () => fetchTokens(walletID),
    select: ({ data }) => data.data.tokens,
    enabled: isW3WAuthenticated && isWanted,
  });
  return useOnKnownChains(query);
}

/** What it could show as well. */
export function useQueryTokenSettings(isWanted = true): QueryState<W3WToken[]> {
  const { isLoggedIn } = useAuth();
  const { walletID } = useAuthW3W();
  const fetchTokens = useWeb3Fetch(getTokenSettings);
  const query = useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_TOKEN_SETTINGS_QUERY_KEY, walletID],
    queryFn: () => fetchTokens(walletID),
    select: ({ data }) => data.data.tokens,
    enabled: isLoggedIn && isWanted,
  });
  return useOnKnownChains(query);
}

/** One token with what the wallet has of it at this moment; also one that the wallet hides. */
export function useQueryTokenBalance(id = '') {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchToken = useWeb3Fetch(getToken);
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_TOKEN_BALANCE_QUERY_KEY, walletID, id],
    queryFn: () => fetchToken(walletID, id),
    select: ({ data }) => data.data,
    enabled: isW3WAuthenticated && id !== '',
  });
}

/** The same for a press that is decided by it: asks anew, whatever is known. */
export function useAskTokenBalance() {
  const client = useQueryClient();
  const { walletID } = useAuthW3W();
  const fetchToken = useWeb3Fetch(getToken);
  return async (id: string): Promise<W3WToken> => {
    const { data } = await client.fetchQuery({
      queryKey: [RetailQueryKeys.WEB3WALLET_TOKEN_BALANCE_QUERY_KEY, walletID, id],
      queryFn: () => fetchToken(walletID, id),
      staleTime: 0,
    });
    return data.data;
  };
}

/** Ids of the tokens that rest. A mode's fourth word names one. */
export function useQueryRestingTokens(): QueryState<ReadonlySet<string>> {
  const modes = useQueryMaintenanceModes({ queryKey: 'web3', filterKey: 'contains' });
  const { data } = modes;
  const resting = useMemo(
    () => data && new Set(data.filter(({ active }) => active).flatMap(({ key }) => key?.split('.')[3] ?? [])),
    [data],
  );
  return { ...combineQueries([modes], nothing), data: resting };
}

export type ListedToken = W3WToken & { is_maintenance: boolean };

type Filter = {
  /** Work from all that the wallet could show. */
  useTokenSettingsData?: boolean;
  showNativeToken?: boolean;
  keyword?: string;
  /** The name of a chain; all of them without one. */
  network?: string;
};

function matches({ name = '', symbol, contract_address, blockchain }: W3WToken, keyword: string, network: string) {
  const word = keyword.trim().toLowerCase();
  const isNamed = [name, symbol].some((text) => text.toLowerCase().includes(word));
  return (isNamed || contract_address?.toLowerCase() === word) && (!network || blockchain.name === network);
}

const none: ReadonlySet<string> = new Set();

/** The wallet's tokens as a page wants them, in the exchange's order. The list stays the same until something has changed. */
export function useFilterTokenList({
  useTokenSettingsData = false,
  showNativeToken = true,
  keyword = '',
  network = '',
}: Filter = {}): QueryState<ListedToken[]> {
  const held = useQueryWalletTokenList(!useTokenSettingsData);
  const all = useQueryTokenSettings(useTokenSettingsData);
  const source = useTokenSettingsData ? all : held;
  const { data: known } = useQueryRestingTokens();
  // Nobody waits for their money because of a note beside it.
  const resting = known?.size ? known : none;
  const tokens = source.data;
  const listed = useMemo(
    () =>
      tokens
        ?.filter(({ is_shown }) => useTokenSettingsData || is_shown)
        .filter(({ is_native_token }) => showNativeToken || !is_native_token)
        .map((each) => ({ ...each, is_maintenance: resting.has(each.id) })),
    [tokens, resting, useTokenSettingsData, showNativeToken],
  );
  const data = useMemo(() => listed?.filter((each) => matches(each, keyword, network)), [listed, keyword, network]);
  return { ...source, data };
}

const nothing = (..._: unknown[]) => undefined;

/** As much of the balance as customers see: nobody is told that more decimals are worth something. */
export const shownBalance = ({ balance = '0', decimal = K_MAX_DP_WALLET }: Pick<W3WToken, 'balance' | 'decimal'>) =>
  bn(balance).dp(Math.min(K_MAX_DP_WALLET, decimal));

/** In whole rupiah, rounded up for each token by itself, so that a sum is that of what stands above it. */
export const tokenValue = (token: Pick<W3WToken, 'balance' | 'decimal' | 'price'>) =>
  shownBalance(token)
    .times(token.price ?? 0)
    .integerValue(bn.ROUND_CEIL);

/** What the whole wallet is worth. */
export function useGetTotalW3WBalance() {
  return combineQueries([useFilterTokenList()], (tokens) =>
    tokens.reduce((sum, each) => sum.plus(tokenValue(each)), bn(0)),
  );
}
