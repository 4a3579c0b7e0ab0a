import { usePerpsInstrument } from 'modules/pro/core/public';
import { ProWatchlistCategory } from 'modules/pro/markets/public';
import { MarketBar, SmallPrice } from 'modules/pro/trade/page/public';
import { useTheme } from 'packages/tessel-ui';
import { memo } from 'react';
// As large as the text around it, also when that shrinks.
import { Text as Part } from 'react-native';
import { MarginUsageIndicator } from '../margin/MarginUsageIndicator';
import { usePerpsFigures } from './market/perpsFigures';

type Props = {
  symbol: string;
  /** The price has scrolled away, and stands here in small. */
  isScrolled: boolean;
  openMenu: () => void;
};

/** Names a futures market, and leads to all others. */
export const PerpsMarketHeader = memo(function PerpsMarketHeader({ symbol, isScrolled, openMenu }: Props) {
  const { underlying_asset } = usePerpsInstrument(symbol);
  const { colors } = useTheme();
  const [name, ...rest] = symbol.split('-');
  return (
    <MarketBar
      asset={underlying_asset}
      title={
        <>
          {name}
          <Part style={{ color: colors.inkTertiary }}>{rest.map((part) => `-${part}`)}</Part>
        </>
      }
      note={isScrolled && <PriceInHead symbol={symbol} />}
      hasLine={isScrolled}
      openMenu={openMenu}
      star={{ category: ProWatchlistCategory.PERPS, symbol }}
    >
      <MarginUsageIndicator />
    </MarketBar>
  );
});

const PriceInHead = ({ symbol }: { symbol: string }) => <SmallPrice of={usePerpsFigures(symbol)} />;
