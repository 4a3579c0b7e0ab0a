import { skipToken, useQueryClient } from '@tanstack/react-query';
import { useMutateSavedList, useQuerySavedList } from 'modules/shared/savedList/savedList';
import { type QueryState, RetailQueryKeys, useLoneQuery } from 'packages/network';
import { type Formed, maybe } from 'packages/network/form';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_WATCHLIST_ADD_TOKEN } from '../events';
import { screenerToken, type W3WScreenerToken } from '../records';
import { useWeb3Fetch, web3Request } from '../session/requests';
import { useAuthW3W } from '../session/useAuthW3W';
import { SCREENER_POLL_MS } from './queries';

const KEY = RetailQueryKeys.K_WEB3WALLET_SCREENER_WATCHLIST_QUERY_KEY;

const watchlist = {
  tokens: [screenerToken],
  /** To begin with; empty as soon as the customer has a list of their own. */
  default_watchlist_options: maybe([screenerToken]),
};
type Watchlist = Formed<typeof watchlist>;

const getWatchlist = (user_id: string) =>
  web3Request({ url: '/v3/web3wallet/screener/watchlist', params: { user_id }, answer: { data: watchlist } });
const putWatchlist = (token_ids: number[]) =>
  web3Request({
    url: '/v3/web3wallet/screener/watchlist',
    method: 'put',
    data: { payload: { token_ids } },
    answer: {},
  });

const idsOf = (tokens: W3WScreenerToken[]) => tokens.map(({ id }) => id);

/**
 * The tokens that the customer follows. `list` has their ids, as texts, with all that stars and editors need of a saved
 * list; `tokens` has their records, and `suggestions` those to begin with. Build each change on `list.editable`.
 */
export function useQueryScreenerWatchlist() {
  const client = useQueryClient();
  const { user } = useAuthW3W();
  const who = user?.user_id ?? '';
  const fetchWatchlist = useWeb3Fetch(getWatchlist);
  const answerKey = [KEY, who, 'tokens'];
  // Both come in one answer: whoever asks for the ids brings the tokens.
  const load = async () => {
    const { data } = (await fetchWatchlist(who)).data;
    client.setQueryData(answerKey, data);
    return idsOf(data.tokens);
  };
  const list = useQuerySavedList([KEY, who, 'ids'], load, SCREENER_POLL_MS);
  const { data: answer } = useLoneQuery<Watchlist>({ queryKey: answerKey, queryFn: skipToken });
  const state = <Data>(data: Data | undefined): QueryState<Data> => ({ ...list, data });
  return {
    list,
    tokens: state(answer && inOrder(answer.tokens, list.data)),
    suggestions: state(answer?.default_watchlist_options),
  };
}

/** As the customer has them now: what they have just taken off is gone before the exchange has answered. */
function inOrder(tokens: W3WScreenerToken[], ids = idsOf(tokens)): W3WScreenerToken[] {
  const byId = new Map(tokens.map((token) => [token.id, token]));
  return ids.flatMap((id) => byId.get(id) ?? []);
}

/** `mutate(ids)` makes this the customer's watchlist, from the first to the last. */
export function useMutateScreenerUpdateWatchlist() {
  const { user } = useAuthW3W();
  const save = useWeb3Fetch(putWatchlist);
  return useMutateSavedList([KEY, user?.user_id ?? '', 'ids'], (ids) => save(ids.map(Number)));
}

/** Tells the analytics what a customer begins to follow, and on which page. */
export function useTrackScreenerAddWatchlist() {
  const { logEvent } = useTracking();
  return (ids: string[], screenName: 'Watchlist' | 'TokenDetail') =>
    logEvent(K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_WATCHLIST_ADD_TOKEN, { screenName, tokenIds: ids.join() });
}
