/*
 * Reads a wallet's swap permissions in pages of ten and writes their amounts for display. The
 * permission object describes the expected answer and, through Formed, also gives the row type, so
 * both change together. The list hook feeds the page number to getPermissions, and join turns the
 * fetched pages into one list.
 */
import { nextPage, pagination, useAuthW3W, useWeb3Fetch, web3Request } from 'modules/web3-wallet/core/public';
import { onceBy, pathPart, RetailQueryKeys, useInfiniteQuery } from 'packages/network';
import { amount, type Formed, flag, maybe, text } from 'packages/network/form';
import { bn } from 'packages/utils/bn';

const permission = {
  token: { id: text, symbol: text, name: maybe(text), image: maybe(text) },
  blockchain: { image: maybe(text), name: maybe(text) },
  amount,
  is_infinite: flag,
};
export type W3WTokenPermission = Formed<typeof permission>;

const PAGE = 10;

const getPermissions = (wallet: string, page: number) =>
  web3Request({
    url: `/v3/web3wallet/swap/evm/${pathPart(wallet)}/permissions`,
    params: { limit: PAGE, page },
    answer: { data: { permissions: [permission], pagination } },
  });

/**
 * The screen takes its row keys from here too, so joining and drawing agree on what one row is.
 */
export const keyOf = ({ token }: W3WTokenPermission) => token.id;
const join = ({ pages }: { pages: { permissions: W3WTokenPermission[] }[] }) =>
  onceBy(keyOf)(pages.map(({ permissions }) => permissions));

/** What the exchange's swaps may take out of the wallet without asking again. */
export function useInfiniteQueryApprovalList() {
  const { isW3WAuthenticated, walletID } = useAuthW3W();
  const fetchPermissions = useWeb3Fetch(getPermissions);
  return useInfiniteQuery({
    queryKey: [RetailQueryKeys.WEB3WALLET_SWAP_APPROVAL_LIST_QUERY_KEY, walletID],
    queryFn: async ({ pageParam }) => (await fetchPermissions(walletID, pageParam)).data.data,
    initialPageParam: 0,
    // Gets the last page as fetched, pagination included: select shapes only what the hook hands
    // out, not the stored pages.
    getNextPageParam: (last) => nextPage(last),
    select: join,
    enabled: isW3WAuthenticated,
  });
}

/** Never more than is really allowed. */
export const allowance = (permitted: string): string =>
  bn(permitted)
    .dp(bn(permitted).lt(1) ? 8 : 2, bn.ROUND_DOWN)
    .toFormat();
