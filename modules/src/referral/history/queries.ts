import dayjs from 'dayjs';
import { useVerified } from 'packages/account/useVerified';
import { readOn, request, useFetch, useInfiniteQuery } from 'packages/network';
import { amount, type Formed, maybe, number, oneOf, text } from 'packages/network/form';

const K_REFERRAL_V2_TRANSACTION_QUERY_KEY = 'referral-v2_transaction';
const K_REFERRAL_DEFAULT_PAGE_LIMIT = 10;

/** A day's commission or bonus, or a claim of what has come together. */
const entry = {
  type: oneOf('commission', 'staking', 'claimed'),
  /** Rupiah. */
  amount,
  /** Seconds since 1970. */
  date: number,
  claimed: maybe({ status: text, transaction_id: text }),
  commission: maybe({ total_transaction: maybe(number) }),
};
export type ReferralHistoryEntry = Formed<typeof entry>;

const getEntries = (endTimestamp: number) =>
  request({
    url: '/v2/referral-v2/transactions',
    // The exchange puts trades together by the customer's own days.
    params: { gmt: dayjs().format('Z'), endTimestamp, limit: K_REFERRAL_DEFAULT_PAGE_LIMIT },
    showSnackbarOnError: false,
    answer: { payload: { transactions: maybe([entry]) } },
  });

export const idOf = ({ type, date, claimed }: ReferralHistoryEntry) => `${type} ${claimed?.transaction_id ?? date}`;

const earlier = readOn(idOf, (last: ReferralHistoryEntry) => last.date);

/** What invitations have earned day by day, and what the customer has claimed of it. */
export function useQueryReferralV2Transactions() {
  const fetch = useFetch(getEntries);
  const { isVerified, state } = useVerified<ReferralHistoryEntry[]>([]);
  const query = useInfiniteQuery({
    queryKey: [K_REFERRAL_V2_TRANSACTION_QUERY_KEY],
    queryFn: async ({ pageParam }) => (await fetch(pageParam)).data.payload.transactions,
    initialPageParam: 0,
    ...earlier,
    enabled: isVerified,
    staleTime: 0,
  });
  return isVerified ? query : state;
}
