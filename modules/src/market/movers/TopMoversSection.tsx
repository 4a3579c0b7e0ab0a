/*
 * Puts the top movers into a slider and reports the first time that the customer scrolls it. The
 * spacing above depends on whether an experiment places this section before the watchlist.
 */
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_HOME_SCROLL_TOP_MOVERS } from 'packages/tracking/events';
import { useRef } from 'react';
import { MarketSortingField } from '../list/api';
import { useMarketListDataV2 } from '../list/useMarketListDataV2';
import { MarketSlider } from './MarketSlider';
import { useIsSwapWatchlistAndTopMovers } from './useIsSwapWatchlistAndTopMovers';

/** The markets that have moved most since yesterday, up or down: a section of the home screen. */
export function TopMoversSection() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  // Eight are asked for, but invisible markets are dropped after the answer, so fewer may be
  // shown.
  const markets = useMarketListDataV2({ limit: 8, sortBy: MarketSortingField.TOP_MOVERS });
  const isFirst = useIsSwapWatchlistAndTopMovers();
  // A ref, since noting the report needs no new render. It lasts until the section is unmounted,
  // so a later mount reports again.
  const isReported = useRef(false);
  const report = () => {
    if (isReported.current) return;
    isReported.current = true;
    logEvent(K_TRACKING_DOVRA_PAGE_HOME_SCROLL_TOP_MOVERS);
  };
  return (
    <Box mt={isFirst ? 's' : 'none'} mb="xxxl">
      <MarketSlider title={t('home.section_title.top_movers')} of={markets} onScroll={report} />
    </Box>
  );
}
