import { K_STORAGE_HAS_SEEN_MARKET_SCREEN } from 'packages/config/constants';
import { retailAppStore } from 'packages/navigation/retailAppStore';
import { defaultKVStore } from 'packages/storage';
import { useEffect } from 'react';

/** Whoever has found the Market tab needs no hint any more that points to it. */
export function useHasSeenMarketScreen(): void {
  const { showOnboardingMarketTooltip, setShowOnboardingMarketTooltip } = retailAppStore((state) => state.tooltip);
  useEffect(() => {
    if (!showOnboardingMarketTooltip) return;
    defaultKVStore.set(K_STORAGE_HAS_SEEN_MARKET_SCREEN, true);
    setShowOnboardingMarketTooltip(false);
  }, [showOnboardingMarketTooltip, setShowOnboardingMarketTooltip]);
}
