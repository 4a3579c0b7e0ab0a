import dayjs from 'dayjs';
import { defaultKVStore } from 'packages/storage';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_FIRST_DAY_PAGE_VIEW_MARKET_DETAIL_SCREEN } from 'packages/tracking/events';
import { useEffect } from 'react';

/** When a coin's page was last the first one of its day. */
const K_LAST_OPEN_MARKET_DETAIL_PAGE = 'last open market detail page';

/** Reports the first coin that is looked at on a day. */
export function useFirstDayView(currencyGroup: string): void {
  const { logEvent } = useTracking();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another coin on the same page is no other visit
  useEffect(() => {
    const last = defaultKVStore.getString(K_LAST_OPEN_MARKET_DETAIL_PAGE);
    if (last && dayjs().isSame(last, 'day')) return;
    logEvent(K_TRACKING_DOVRA_FIRST_DAY_PAGE_VIEW_MARKET_DETAIL_SCREEN, { currencyGroup });
    defaultKVStore.set(K_LAST_OPEN_MARKET_DETAIL_PAGE, new Date().toISOString());
  }, []);
}
