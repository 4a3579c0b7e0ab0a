/*
 * Asks the history twice, once unfiltered and once for trades alone, and writes the verdict to the
 * tooltip state of retailAppStore. MarketHint mounts it and reads that same flag to draw the
 * bubble.
 */
import { useQueryTransactionHistory } from 'modules/records/public';
import { retailAppStore } from 'packages/navigation/retailAppStore';
import { useEffect } from 'react';

/** Points those to the Market tab who have moved money already, but never traded. */
export default function MarketTooltipRule() {
  const { setShowOnboardingMarketTooltip } = retailAppStore((state) => state.tooltip);
  const { data: moves } = useQueryTransactionHistory();
  const { data: trades } = useQueryTransactionHistory({ transactionType: 'trading' });
  // False while either query has no data yet: an unknown history must not pass for an empty one.
  // Three moves and no trades give true.
  const isDue = moves !== undefined && moves.length > 0 && trades?.length === 0;
  useEffect(() => {
    setShowOnboardingMarketTooltip(isDue);
    // Lowers the flag on unmount, so that it doesn't outlive the rule that raised it.
    return () => setShowOnboardingMarketTooltip(false);
  }, [isDue, setShowOnboardingMarketTooltip]);
  return null;
}
