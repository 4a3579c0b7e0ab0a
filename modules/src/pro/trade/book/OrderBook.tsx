type Props = {
  symbol: string;
  /** Beside a market order there is room for fewer prices. */
  orderType: 'LIMIT' | 'MARKET';
  onPriceSelected: (price: number) => void;
};

/** The best offers of a market, and what was paid last. */
export const OrderBook = (_: Props) => null;
