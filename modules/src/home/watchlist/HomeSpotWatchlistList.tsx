/*
 * Shows the followed coins in two steps: first the list of codes, then the market data for these
 * codes. Both steps go through the same wrapper, so waiting and failing look alike in each, and a
 * retry repeats the step that failed.
 */
import { MarketTokenSummaryCardV2, useMarketListDataV2 } from 'modules/market/list/public';
import { useQueryFavoriteMarkets } from 'modules/market/public';
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import type { QueryState } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_HOME_CLICK_WATCHLIST_ITEM } from 'packages/tracking/events';
import type { ReactNode } from 'react';

/** The coins that the customer follows; guests see the exchange's own choice. */
export function HomeSpotWatchlistList() {
  const watched = useQueryFavoriteMarkets();
  return <Rows of={watched}>{(codes) => <Markets codes={codes} />}</Rows>;
}

function Markets({ codes }: { codes: string[] }) {
  const { logEvent } = useTracking();
  // The limit equals the number of codes, so a default page size can't cut the list short: 12
  // codes ask for 12 rows.
  const markets = useMarketListDataV2({ currencyGroups: codes, limit: codes.length });
  return (
    <Rows of={markets}>
      {(rows) =>
        rows.map((market) => (
          <MarketTokenSummaryCardV2
            key={`market-watchlist-${market.currency_group}`}
            data={market}
            isColorChangeEnabled={false}
            onPress={() =>
              logEvent(K_TRACKING_DOVRA_PAGE_HOME_CLICK_WATCHLIST_ITEM, { currencyGroup: market.currency_group })
            }
          />
        ))
      }
    </Rows>
  );
}

/**
 * The comma after the type parameter is needed in a TSX file, where a bare <Data> would be read as
 * an element. Spreading the props passes on both the query and the render function.
 */
const Rows = <Data,>(props: { of: QueryState<Data>; children: (data: Data) => ReactNode }) => (
  <Section
    {...props}
    loading={
      <Box px="m">
        <RowShapes length={4} />
      </Box>
    }
    failed={(retry) => <ErrorCard ctaAction={retry} style={{ marginHorizontal: 16 }} />}
  />
);
