import { pathPart, RetailQueryKeys, useQuery } from 'packages/network';
import { amount, type Formed, maybe, number, text } from 'packages/network/form';
import { TimeframeChart } from '../constants';
import { token } from '../records';
import { useWeb3Fetch, web3Request } from '../session/requests';
import { useAuthW3W } from '../session/useAuthW3W';

/** Both may come from a link, which brings any text. */
type Which = { blockchainId: string; tokenId: string };

const pathOf = (blockchainId: string) => `/v3/web3wallet/screener/blockchains/${pathPart(blockchainId)}/tokens`;

/** What is known of a token beside its price. Amounts are in dollars; whatever nobody knows is absent. */
const overview = {
  market_cap: maybe(amount),
  daily_volume: maybe(amount),
  liquidity: maybe(amount),
  token_created_at: maybe(text),
  buy_24h: maybe(amount),
  sell_24h: maybe(amount),
  holder: maybe(amount),
  top_10_holder_percent: maybe(amount),
  circulating_supply: maybe(amount),
  max_supply: maybe(amount),
  /** What its makers say of themselves: any text. Only addresses of web pages may be opened. */
  website: maybe(text),
  x: maybe(text),
  telegram: maybe(text),
  discord: maybe(text),
};
export type W3WTokenOverview = Formed<typeof overview>;

const getOverview = ({ blockchainId, tokenId }: Which, wallet_id: string) =>
  web3Request({
    url: `${pathOf(blockchainId)}/overview`,
    params: { token_id: tokenId, wallet_id },
    answer: { data: { token, overview: maybe(overview) } },
  });

const chart = {
  /** From the first to the last; seconds, and rupiah for one token. */
  prices: [{ date: number, price: amount }],
  /** Over the whole time frame. */
  changes_price_percentage: maybe(amount),
};

const getChart = ({ blockchainId, tokenId }: Which, timeframe: TimeframeChart) =>
  web3Request({
    url: `${pathOf(blockchainId)}/chart`,
    params: { token_id: tokenId, timeframe },
    showSnackbarOnError: false,
    answer: { data: chart },
  });

const getPrices = (token_ids: string) =>
  web3Request({
    url: '/v3/web3wallet/token-prices',
    params: { currency: 'IDR', token_ids },
    answer: { data: { token_prices: [{ price: maybe(amount) }] } },
  });

/** A token's price over time. What was seen once shows again at once. */
export function useQueryTokenPriceChart({ blockchainId, tokenId }: Which, timeframe: TimeframeChart) {
  const { isW3WAuthenticated } = useAuthW3W();
  const fetchChart = useWeb3Fetch(getChart);
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_SCREENER_TOKEN_CHART_QUERY_KEY, blockchainId, tokenId, timeframe],
    queryFn: async () => (await fetchChart({ blockchainId, tokenId }, timeframe)).data.data,
    enabled: isW3WAuthenticated && blockchainId !== '' && tokenId !== '',
  });
}

/** A token with what the wallet has of it, and what is known of it. It waits for the first chart, which customers see first. */
export function useQueryTokenOverview(which: Which) {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchOverview = useWeb3Fetch(getOverview);
  const { isFetched } = useQueryTokenPriceChart(which, TimeframeChart.ONE_DAY);
  return useQuery({
    // With the wallet: the answer tells its balance.
    queryKey: [
      RetailQueryKeys.WEB3WALLET_SCREENER_TOKEN_OVERVIEW_QUERY_KEY,
      which.blockchainId,
      which.tokenId,
      walletID,
    ],
    queryFn: async () => (await fetchOverview(which, walletID)).data.data,
    enabled: isW3WAuthenticated && isFetched,
  });
}

/** Rupiah for one of each, in the order of the ids; undefined for what nobody trades. */
export function useQueryTokenPrice(ids: string[]) {
  const { isW3WAuthenticated } = useAuthW3W();
  const fetchPrices = useWeb3Fetch(getPrices);
  const joined = ids.join();
  return useQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_TOKEN_PRICING, joined],
    queryFn: async () => (await fetchPrices(joined)).data.data.token_prices,
    enabled: isW3WAuthenticated && joined !== '',
  });
}
