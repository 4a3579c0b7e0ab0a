import {
  type SupportedCurrency,
  type TokenSettings,
  useQueryWallets,
  useQueryWalletTokenSettings,
  type WalletChild,
} from 'modules/coins/public';
import {
  isSameAddress,
  useAuthW3W,
  useWeb3Fetch,
  type W3WBlockchain,
  type W3WToken,
  web3Request,
} from 'modules/web3-wallet/core/public';
import { combineQueries, pathPart, RetailQueryKeys, useQuery } from 'packages/network';
import { amount, type Formed, maybe, text } from 'packages/network/form';

/** A coin of the exchange on one network, which its explorer tells apart from the others. */
const network = {
  blockchain_name: maybe(text),
  explorer: maybe(text),
  contract_address: maybe(text),
  /** By these two the exchange's own catalogue knows it. */
  retail_token_group: text,
  retail_token_symbol: text,
};
export type RetailNetwork = Formed<typeof network>;

const retailToken = {
  name: maybe(text),
  symbol: text,
  logo: maybe(text),
  active_balance: amount,
  price: maybe(amount),
  networks: [network],
};
export type RetailToken = Formed<typeof retailToken>;

const getNetworks = (symbol: string) =>
  web3Request({
    url: `/v3/web3wallet/retail-tokens/${pathPart(symbol)}`,
    showSnackbarOnError: false,
    answer: { data: { networks: [network] } },
  });
const getBalance = (symbol: string) =>
  web3Request({
    url: `/v3/web3wallet/retail-wallet/${pathPart(symbol)}`,
    answer: { data: { active_balance: amount } },
  });
const getTokens = () => web3Request({ url: '/v3/web3wallet/non-zero-retail-tokens', answer: { data: [retailToken] } });

/**
 * The exchange's own name for a token of the web3 wallet. Many tokens have one address on several chains, so the chain has to
 * be the same as well.
 */
export function findRetailNetwork(
  { is_native_token, contract_address, blockchain }: W3WToken,
  networks: RetailNetwork[],
): RetailNetwork | undefined {
  const { blockchain_explorer_url: explorer, chain_type } = blockchain;
  return networks.find(
    (each) =>
      Boolean(explorer) &&
      each.explorer === explorer &&
      (is_native_token || (contract_address && isSameAddress(chain_type, each.contract_address, contract_address))),
  );
}

export type OnNetwork = { wallet: SupportedCurrency; walletChild: WalletChild };
/** `isClosed`: nothing leaves the exchange on that network for the moment. */
type Way = OnNetwork & { isClosed: boolean };

/** What the retail send needs to know; nothing for what the exchange doesn't offer by now. */
function inCatalogue(wallets: SupportedCurrency[], settings: TokenSettings[], found: RetailNetwork): Way | undefined {
  const { retail_token_group: group, retail_token_symbol: symbol } = found;
  const wallet = wallets.find(({ currencyGroup }) => currencyGroup === group);
  const walletChild = wallet?.wallets.find(({ tokenSymbol }) => tokenSymbol === symbol);
  const own = settings.find(({ token }) => token === symbol);
  if (!wallet || !walletChild || !own?.isSendBlockchainVisible) return undefined;
  return { wallet, walletChild, isClosed: !own.isSendBlockchainEnabled };
}

/** Finds the way out of the exchange for each of its networks. */
export const useWaysOut = () =>
  combineQueries(
    [useQueryWallets(), useQueryWalletTokenSettings()],
    (wallets, settings) => (found: RetailNetwork) => inCatalogue(wallets, settings, found),
  );

/** The same token in the customer's wallet at the exchange; null where there is none. */
export function useQueryUserRetailWallet(token: W3WToken) {
  const fetchNetworks = useWeb3Fetch(getNetworks);
  const networks = useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_RECEIVE_RETAIL_WALLET_QUERY_KEY, token.symbol],
    queryFn: async () => (await fetchNetworks(token.symbol)).data.data.networks,
    enabled: token.symbol !== '',
  });
  return combineQueries([networks, useWaysOut()], (list, wayOf) => {
    const found = findRetailNetwork(token, list);
    return (found && wayOf(found)) ?? null;
  });
}

/** How much of a coin lies at the exchange. */
export function useQueryRetailWalletBalance(symbol: string) {
  const { isW3WAuthenticated } = useAuthW3W();
  const fetchBalance = useWeb3Fetch(getBalance);
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_RETAIL_WALLET_QUERY_KEY, symbol],
    queryFn: async () => (await fetchBalance(symbol)).data.data.active_balance,
    enabled: isW3WAuthenticated,
  });
}

/** The coins that the customer has at the exchange. */
export function useQueryRetailTokenList() {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchTokens = useWeb3Fetch(getTokens);
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_RETAIL_TOKEN_LIST_QUERY_KEY, walletID],
    queryFn: async () => (await fetchTokens()).data.data,
    enabled: isW3WAuthenticated,
  });
}

/** Those of a coin's networks that the web3 wallet has too. */
export const offeredNetworks = ({ networks }: RetailToken, chains: W3WBlockchain[]) =>
  networks.flatMap((each) => {
    const chain = chains.find(({ blockchain_explorer_url: explorer }) => explorer && explorer === each.explorer);
    return chain ? [{ network: each, chain }] : [];
  });
