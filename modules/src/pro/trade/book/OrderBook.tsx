import { memo } from 'react';
import { K_ORDERBOOK_LIMIT_LEVEL_COUNT, K_ORDERBOOK_MARKET_LEVEL_COUNT } from '../constants';
import { BookSides, LatestPrice } from './BookSides';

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
  return (
    <BookSides symbol={symbol} {...looks[orderType]} onPriceSelected={onPriceSelected}>
      <LatestPrice symbol={symbol} onPress={onPriceSelected} />
    </BookSides>
  );
});
