/*
 * Fetches the number of invited friends at each level and, page by page, the friends themselves.
 * Each hook pairs a request with a query that runs only while the customer is logged in. The
 * Referee type is derived from the form that describes the answer, so the two change together.
 */
import { useAuth } from 'packages/auth';
import { readPages, request, useFetch, useInfiniteQuery, useQuery } from 'packages/network';
import { type Formed, flag, maybe, number, text } from 'packages/network/form';

const K_REFERRAL_REFEREE_COUNTS_QUERY_KEY = 'referral_referee_counts';
const K_REFERRAL_REFEREES_QUERY_KEY = 'referral_referees';

const referee = { username: text, referred_at: text, has_traded: flag };
export type Referee = Formed<typeof referee>;

const getRefereeCounts = () =>
  request({
    url: '/v3/referral-v2/referee-counts',
    showSnackbarOnError: false,
    answer: { data: { counts: maybe([{ level: number, total: number }]) } },
  });

const getReferees = (page: number) =>
  request({
    url: '/v3/referral-v2/referees',
    params: { include_count: true, page },
    answer: { data: { referees: maybe([referee]) } },
    showSnackbarOnError: false,
  });

/** How many people came by the customer's invitation, by the invitations of those, and so on; nearest first. */
export function useQueryReferralRefereeCounts() {
  const fetch = useFetch(getRefereeCounts);
  const { isLoggedIn } = useAuth();
  return useQuery({
    queryKey: [K_REFERRAL_REFEREE_COUNTS_QUERY_KEY],
    // Sorts by level whatever the order of the answer, so levels 3, 1, 2 come out as 1, 2, 3. The
    // sort works in place on the fetched array.
    queryFn: async () => (await fetch()).data.data.counts.sort((one, other) => one.level - other.level),
    enabled: isLoggedIn,
  });
}

/**
 * Gives the paging helper the username as a friend's identity; the options it returns are spread
 * into the query below.
 */
const pages = readPages(({ username }: Referee) => username);

/** The people who came by the customer's own invitation. */
export function useQueryReferralReferees() {
  const fetch = useFetch(getReferees);
  const { isLoggedIn } = useAuth();
  return useInfiniteQuery({
    queryKey: [K_REFERRAL_REFEREES_QUERY_KEY],
    queryFn: async ({ pageParam }) => (await fetch(pageParam)).data.data.referees,
    ...pages,
    enabled: isLoggedIn,
  });
}
