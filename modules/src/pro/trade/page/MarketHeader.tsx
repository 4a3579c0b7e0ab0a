import { ProWatchlistCategory } from 'modules/pro/markets/public';
import { MarketBar } from './MarketBar';
import { useMarketFigures } from './marketFigures';
import { SmallPrice } from './SmallPrice';
import { assetsOf } from './useTradeSymbols';

type Props = {
  symbol?: string;
  /** The price has scrolled away, and stands here in small. */
  isScrolled?: boolean;
  openMenu?: () => void;
};

/** Names a spot market; without `symbol` it only leads to all of them. */
export function MarketHeader({ symbol, isScrolled = false, openMenu }: Props) {
  if (!symbol) return <MarketBar />;
  const { base, quote } = assetsOf(symbol);
  const star = openMenu && { category: ProWatchlistCategory.SPOT, symbol };
  return (
    <MarketBar
      asset={base}
      title={`${base}/${quote}`}
      note={isScrolled && <PriceInHead symbol={symbol} />}
      hasLine={isScrolled}
      star={star}
      openMenu={openMenu}
    />
  );
}

const PriceInHead = ({ symbol }: { symbol: string }) => <SmallPrice of={useMarketFigures(symbol)} />;
