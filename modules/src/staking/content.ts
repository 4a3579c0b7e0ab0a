/*
 * Reads two lists from the content service, staking campaigns and token burns, each with a form
 * for the fields of its records. The campaigns come as one list. The burns come in pages that
 * `select` joins, so callers see a flat array.
 */
import dayjs from 'dayjs';
import { RetailQueryKeys, useInfiniteQuery, useQuery } from 'packages/network';
import { contentList } from 'packages/network/content/contentService';
import { amount, maybe, number, text } from 'packages/network/form';

const campaign = {
  id: text,
  rank: maybe(number),
  start_datetime: maybe(text),
  end_datetime: maybe(text),
  banner: { url: text },
  url: maybe(text),
};

/** The staking campaigns that run today, in the exchange's order. */
export function useQueryStakingCampaigns() {
  return useQuery({
    queryKey: [RetailQueryKeys.STAKING_CAMPAIGN_QUERY_KEY],
    queryFn: () => {
      // Taken inside the query function, so a refetch after midnight asks with the new day. Both
      // groups of conditions must hold, and in each the date is either missing or fits: on the
      // 10th, a campaign that began on the 1st and has no end passes.
      const today = dayjs().format('YYYY-MM-DD');
      return contentList('staking-campaigns', campaign, {
        _sort: 'rank:ASC',
        '_where[0][_or][0][start_datetime_null]': true,
        '_where[0][_or][1][start_datetime_lte]': today,
        '_where[1][_or][0][end_datetime_null]': true,
        '_where[1][_or][1][end_datetime_gte]': today,
      });
    },
    meta: { persist: [campaign] },
  });
}

const burn = { Date: text, amount_in_dvq: maybe(amount), amount_in_idr: maybe(amount), link: maybe(text) };

/** How much of the exchange's own token was bought back and burned, newest first; or what is only planned so far. */
export function useQueryBuyAndBurn(options: { _limit?: number; isAmountInIDRNull?: boolean } = {}) {
  const { _limit = 10, isAmountInIDRNull = false } = options;
  return useInfiniteQuery({
    queryKey: [RetailQueryKeys.STAKING_BUY_BURN_QUERY_KEY, options],
    queryFn: ({ pageParam: _start }) =>
      contentList('buy-and-burn-transactions', burn, {
        _limit,
        _sort: 'Date:DESC',
        _start,
        amount_in_idr_null: isAmountInIDRNull,
      }),
    initialPageParam: 0,
    // The next offset is pages times the limit: after two pages of 10 it is 20. A page with any
    // rows leads to another, so only an empty one marks the end.
    getNextPageParam: (last, pages) => (last.length > 0 ? pages.length * _limit : undefined),
    select: ({ pages }) => pages.flat(),
  });
}
