import { useKYC } from 'packages/auth/useKYC';
import { K_STORAGE_HAS_SEEN_MARKET_SCREEN } from 'packages/config/constants';
import { retailAppStore } from 'packages/navigation/retailAppStore';
import { defaultKVStore } from 'packages/storage';
import { lazy, Suspense, useCallback, useSyncExternalStore } from 'react';
import { MarketOnboardingTooltip } from './MarketOnboardingTooltip';

// Most customers know the tab: they need no histories at the start of the app.
const MarketTooltipRule = lazy(() => import('./MarketTooltipRule'));

/** Stands above the Market tab until the customer has found it. */
export function MarketHint() {
  const { status } = useKYC();
  const subscribe = useCallback((onChange: () => void) => defaultKVStore.subscribe(onChange), []);
  const hasSeen = useSyncExternalStore(subscribe, () => defaultKVStore.getBoolean(K_STORAGE_HAS_SEEN_MARKET_SCREEN));
  const isShown = retailAppStore((state) => state.tooltip.showOnboardingMarketTooltip);
  if (hasSeen || status !== 'approved') return null;
  return (
    <Suspense>
      <MarketTooltipRule />
      {isShown && <MarketOnboardingTooltip />}
    </Suspense>
  );
}
