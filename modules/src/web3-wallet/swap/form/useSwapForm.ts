import { toEntry } from 'modules/shared/amount/entryForm';
import { useIsActiveFocused } from 'modules/shared/controls/useIsActiveFocused';
import {
  blockchain,
  ChainType,
  K_SWAP_DEEPLINK_NATIVE_TOKEN_CONTRACT_ADDRESS as COIN,
  isSameAddress,
  useAuthW3W,
  useIsSolanaSwapEnabled,
  useWeb3Fetch,
  type W3WBlockchain,
  web3Request,
} from 'modules/web3-wallet/core/public';
import { K_STORAGE_WEB3_SWAP_LAST_BLOCKCHAIN_ID } from 'packages/config/constants';
import { combineQueries, type QueryState, RetailQueryKeys, useQuery } from 'packages/network';
import { usePrompt } from 'packages/prompts';
import { defaultKVStore } from 'packages/storage';
import { bn } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';
import { useEffect, useState } from 'react';
import { useSwapQuote } from '../engine/useSwapQuote';
import { coinOf, useSwapToken, type WantedToken } from '../engine/useSwapToken';
import type { SwapStart } from '../routes';
import { useSlippage } from '../slippage/useSlippage';
import type { SwapSide, W3WSwapToken } from '../tokens/swapTokens';
import { takesUnverifiedToken } from '../tokens/takesUnverifiedToken';
import { useMaxAmount } from './useMaxAmount';

const getSwapBlockchains = () =>
  web3Request({ url: '/v3/web3wallet/swap/blockchains', answer: { data: { blockchains: [blockchain] } } });

/** The networks on which tokens can be swapped, in the exchange's order. */
export function useQuerySwapBlockchains(): QueryState<W3WBlockchain[]> {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchBlockchains = useWeb3Fetch(getSwapBlockchains);
  const query = useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_SWAP_BLOCKCHAINS_QUERY_KEY, walletID],
    queryFn: async () => (await fetchBlockchains()).data.data.blockchains,
    enabled: isW3WAuthenticated,
  });
  return combineQueries([query, useIsSolanaSwapEnabled()], (all, isSolanaEnabled) =>
    all.filter(({ chain_type }) => isSolanaEnabled || chain_type !== ChainType.solana),
  );
}

type Form = {
  link?: SwapStart;
  chainId?: string;
  /** Contracts that the link names, on its own network only. */
  named: Partial<Record<SwapSide, string>>;
  /** Tokens that the customer has chosen; null where the other side has taken one. */
  in?: W3WSwapToken | null;
  out?: W3WSwapToken | null;
  /** What is spent, in entry form. */
  entry: string;
};

const asText = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

/** Links come from anywhere, and may hold anything. */
function startedBy(link?: SwapStart, chainId?: string): Form {
  const named = asText(link?.blockchainId) && {
    in: asText(link?.inTokenContractAddress),
    out: asText(link?.outTokenContractAddress),
  };
  return { link, chainId: asText(link?.blockchainId) ?? chainId, named: named || {}, entry: '' };
}

const USUAL_CHAIN = 'ethereum_mainnet';
const DOLLARS = ['USDT', 'USDC'];

/** What stands on a side that nobody has chosen a token for. */
function startOf(chain: W3WBlockchain, side: SwapSide, contract: string | undefined, other?: string): WantedToken {
  if (contract === COIN || (!contract && side === 'in')) return coinOf(chain);
  if (contract)
    return {
      query: contract,
      isIt: ({ contract_address }) => isSameAddress(chain.chain_type, contract_address, contract),
    };
  return {
    query: 'USD',
    isIt: ({ id, symbol, is_swap_verified }) => is_swap_verified && id !== other && DOLLARS.includes(symbol),
  };
}

const itself = ({ id, contract_address, name = '' }: W3WSwapToken): WantedToken => ({
  query: contract_address || name,
  isIt: (token) => token.id === id,
});

/** Nobody has checked a token that a link has brought: it stands in the form once the customer wants it. */
function useAccepted(token: W3WSwapToken | null | undefined, isFromLink: boolean): W3WSwapToken | undefined {
  const [answers, setAnswers] = useState<Record<string, boolean>>({});
  const isStrange = Boolean(token && isFromLink && !token.is_swap_verified);
  const answer = token && answers[token.id];
  usePrompt({
    kind: 'guide',
    isDue: isStrange && answer === undefined,
    async open() {
      if (!token) return;
      const isTaken = await takesUnverifiedToken(token);
      setAnswers((latest) => ({ ...latest, [token.id]: isTaken }));
    },
  });
  return token && (!isStrange || answer) ? token : undefined;
}

/** What is to be swapped on one network, and what that gives. */
export function useSwapForm(link?: SwapStart) {
  const chains = useQuerySwapBlockchains();
  const [lastChainId] = useState(() => defaultKVStore.getString(K_STORAGE_WEB3_SWAP_LAST_BLOCKCHAIN_ID));
  const [form, setForm] = useState(() => startedBy(link));
  if (link && form.link !== link) setForm(startedBy(link, form.chainId));
  const change = (changes: Partial<Form>) => setForm((latest) => ({ ...latest, ...changes }));

  const find = (id?: string) => chains.data?.find((chain) => chain.id === id);
  const chain = find(form.chainId) ?? find(lastChainId) ?? find(USUAL_CHAIN) ?? chains.data?.[0];
  const chainId = chain?.id;
  useEffect(() => {
    if (chainId) defaultKVStore.set(K_STORAGE_WEB3_SWAP_LAST_BLOCKCHAIN_ID, chainId);
  }, [chainId]);

  const named = chainId === form.chainId ? form.named : {};
  const spent = useSwapToken(
    chain,
    'in',
    form.in ? itself(form.in) : chain && form.in === undefined ? startOf(chain, 'in', named.in) : undefined,
  );
  // What can't be found among the tokens to spend has been spent.
  const held = form.in && spent.data === null ? { ...form.in, balance: '0' } : (spent.data ?? form.in);
  const acceptedIn = useAccepted(held, !form.in && named.in !== undefined);
  const bought = useSwapToken(
    chain,
    'out',
    chain && form.out === undefined ? startOf(chain, 'out', named.out, acceptedIn?.id) : undefined,
  );
  const outToken = useAccepted(form.out ?? bought.data, !form.out && named.out !== undefined);
  // The coin is what stands there by itself, and gives way to a link that wants it on the other side.
  const inToken = acceptedIn?.id === outToken?.id ? undefined : acceptedIn;

  // What has come or gone since the customer was here last.
  const isInView = useIsActiveFocused();
  const { refetch } = spent;
  useEffect(() => {
    if (isInView && chainId) void refetch({ cancelRefetch: false });
  }, [isInView, chainId, refetch]);

  const slippage = useSlippage(chain?.chain_type);
  const amount = readTypedAmount(form.entry);
  const pair = chain &&
    inToken &&
    outToken && {
      blockchain: chain,
      inToken,
      outToken,
      slippage: slippage.slippage,
      isManualSlippage: slippage.isManualSlippage,
    };
  const quote = useSwapQuote(pair && amount.gt(0) ? { ...pair, amount: amount.toFixed() } : undefined);
  const max = useMaxAmount(pair, (most) => change({ entry: toEntry(most) }));
  const isAboveBalance = inToken !== undefined && amount.gt(inToken.balance ?? 0);
  const received = quote.shown?.quotes.swap.out_token?.balance;

  return {
    chains,
    chain,
    chooseChain: (next: W3WBlockchain) => setForm({ link: form.link, chainId: next.id, named: {}, entry: '' }),
    inToken,
    outToken,
    isLoading: { in: spent.isLoading, out: bought.isLoading },
    chooseIn: (token: W3WSwapToken) =>
      change({ in: token, entry: '', ...(token.id === outToken?.id && { out: null }) }),
    chooseOut: (token: W3WSwapToken) => change({ out: token, ...(token.id === inToken?.id && { in: null }) }),
    /** The new amount is what the last quote promised for the other token. */
    turn: () =>
      change({
        in: outToken ?? null,
        out: inToken ?? null,
        entry: received ? toEntry(received, outToken?.decimal) : '',
      }),
    entry: form.entry,
    amount,
    isAboveBalance,
    type(entry: string) {
      max.forget();
      change({ entry });
    },
    max,
    slippage,
    quote,
    received,
    canContinue: Boolean(quote.shown) && !quote.isError && bn(received ?? 0).gt(0) && !isAboveBalance && !max.isWanted,
  };
}

export type SwapFormState = ReturnType<typeof useSwapForm>;
