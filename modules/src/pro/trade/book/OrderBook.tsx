import { useProStore } from 'modules/pro/core/public';
import { memo } from 'react';
import { K_ORDERBOOK_LIMIT_LEVEL_COUNT, K_ORDERBOOK_MARKET_LEVEL_COUNT } from '../constants';
import { useTrades } from '../latestTrades/useTrades';
import { assetsOf } from '../page/useTradeSymbols';
import { BookSides, LatestPrice } from './BookSides';
import { useOrderbook } from './useOrderbook';

type Props = {
  symbol: string;
  /** Beside a market order there is room for fewer prices. */
  orderType: 'LIMIT' | 'MARKET';
  onPriceSelected: (price: number) => void;
};

const looks = {
  LIMIT: { places: K_ORDERBOOK_LIMIT_LEVEL_COUNT, height: 24 },
  MARKET: { places: K_ORDERBOOK_MARKET_LEVEL_COUNT, height: 25 },
};

/** The book of a spot market. */
export const OrderBook = memo(function OrderBook({ symbol, orderType, onPriceSelected }: Props) {
  const rules = useProStore(({ reference }) => reference.symbols?.get(symbol));
  const priceDecimals = rules?.priceTickSize.dp() ?? undefined;
  return (
    <BookSides
      of={useOrderbook(symbol)}
      {...assetsOf(symbol)}
      {...looks[orderType]}
      priceDecimals={priceDecimals}
      amountDecimals={rules?.quantityTickSize.dp() ?? 0}
      onPriceSelected={onPriceSelected}
    >
      <Latest symbol={symbol} decimals={priceDecimals} onPress={onPriceSelected} />
    </BookSides>
  );
});

type LatestProps = { symbol: string; decimals: number | undefined; onPress: (price: number) => void };

const Latest = memo(function Latest({ symbol, ...props }: LatestProps) {
  return <LatestPrice trade={useTrades(symbol).data?.[0]} {...props} />;
});
