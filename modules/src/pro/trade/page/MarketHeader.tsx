import { ProWatchlistCategory } from 'modules/pro/markets/public';
import { MarketBar } from './MarketBar';
import { assetsOf } from './useTradeSymbols';

/** Names a spot market; without `symbol` it only leads to all of them. */
export function MarketHeader({ symbol, openMenu }: { symbol?: string; openMenu?: () => void }) {
  if (!symbol) return <MarketBar />;
  const { base, quote } = assetsOf(symbol);
  const star = openMenu && { category: ProWatchlistCategory.SPOT, symbol };
  return <MarketBar asset={base} title={`${base}/${quote}`} star={star} openMenu={openMenu} />;
}
