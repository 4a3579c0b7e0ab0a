/*
 * Reads the open wallet's transactions from the exchange in two ways: as a list that grows page by
 * page, and as one request from which a number is counted. Both wait until the wallet is
 * authenticated and keep its id in their query key, so that two wallets never share an answer.
 */
import { onceBy, pathPart, RetailQueryKeys, useInfiniteQuery, useQuery } from 'packages/network';
import { nextPage } from '../numberedPages';
import { historyItem, pagination, type W3WHistoryItem } from '../records';
import { useWeb3Fetch, web3Request } from '../session/requests';
import { useAuthW3W } from '../session/useAuthW3W';
import { isUnderWay } from './status';

type Filter = {
  /** Entries to a page. */
  limit?: number;
  token_id?: string;
  blockchain_id?: string;
  tx_type?: string;
};

const getHistory = (wallet: string, params: Filter & { page?: number }) =>
  web3Request({
    url: `/v3/web3wallet/transaction/history/${pathPart(wallet)}`,
    params,
    answer: { data: { transactions: [historyItem], pagination } },
  });

/**
 * The count below sees no further than these 20.
 */
const getLatest = (wallet: string) => ({ ...getHistory(wallet, { limit: 20 }), showSnackbarOnError: false });

/**
 * A transaction that arrives between two requests pushes the rest down, so the last entry of one
 * page can come again as the first of the next; by its id it is listed once.
 */
const once = onceBy(({ transaction }: W3WHistoryItem) => transaction.id);
const join = ({ pages }: { pages: { transactions: W3WHistoryItem[] }[] }) =>
  once(pages.map(({ transactions }) => transactions));

/** What happened in the wallet, the latest first. */
export function useQueryTransactionHistory({ limit = 10, token_id, blockchain_id, tx_type }: Filter = {}) {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchHistory = useWeb3Fetch(getHistory);
  // All four stand in the query key as well: a value that shaped the request alone would let two
  // filters share one cached list.
  const filter = { limit, token_id, blockchain_id, tx_type };
  return useInfiniteQuery({
    queryKey: [
      RetailQueryKeys.WEB3WALLET_TRANSACTION_HISTORY_QUERY_KEY,
      walletID,
      limit,
      token_id,
      blockchain_id,
      tx_type,
    ],
    queryFn: async ({ pageParam }) => (await fetchHistory(walletID, { ...filter, page: pageParam })).data.data,
    initialPageParam: 0,
    getNextPageParam: (last) => nextPage(last),
    select: join,
    enabled: isW3WAuthenticated,
  });
}

/**
 * What is being canceled counts too: PENDING, CANCELLING and COMPLETED make 2.
 */
const countUnderWay = (transactions: W3WHistoryItem[]) =>
  transactions.filter(({ transaction }) => isUnderWay(transaction.transaction_status)).length;

/** How many of the latest transactions are still under way. A pull on the page asks for them as well. */
export function useQueryTransactionHistoryPendingTotal() {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchLatest = useWeb3Fetch(getLatest);
  return useQuery({
    queryKey: [RetailQueryKeys.K_WEB3WALLET_TRANSACTION_HISTORY_PENDING_TOTAL_QUERY_KEY, walletID],
    // Counted before it is cached, so the data is a number: 0 is an answer, undefined is none yet.
    queryFn: async () => countUnderWay((await fetchLatest(walletID)).data.data.transactions),
    enabled: isW3WAuthenticated,
  });
}
