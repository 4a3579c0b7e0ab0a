/** One price of an order book. It is drawn, and never counted as money, so plain numbers do. */
export type OrderbookLevel = {
  price: number;
  amountBase: number;
  amountQuote: number;
  /** How many orders wait at this price. */
  openOrders: number;
  /** All that waits between the best price and this one, itself included. */
  totalBase: number;
  totalQuote: number;
};

export type OrderbookSnapshot = {
  /** From the highest price down, so that the best one lies next to the bids. */
  asks: OrderbookLevel[];
  bids: OrderbookLevel[];
  bestAsks?: OrderbookLevel;
  bestBids?: OrderbookLevel;
};

/** Price, size and number of orders, as the exchange sends them: the best price first. */
export type OrderbookRow = [price: string | number, size: string | number, openOrders: string | number];

function toLevels(rows: OrderbookRow[]): OrderbookLevel[] {
  let totalBase = 0;
  let totalQuote = 0;
  return rows.map((row) => {
    const [price, amountBase, openOrders] = row.map(Number) as [number, number, number];
    const amountQuote = price * amountBase;
    totalBase += amountBase;
    totalQuote += amountQuote;
    return { price, amountBase, amountQuote, openOrders, totalBase, totalQuote };
  });
}

export function generateOrderBook(askRows: OrderbookRow[], bidRows: OrderbookRow[]): OrderbookSnapshot {
  const asks = toLevels(askRows);
  const bids = toLevels(bidRows);
  return {
    asks: [...asks].sort((one, other) => other.price - one.price),
    bids,
    bestAsks: asks[0],
    bestBids: bids[0],
  };
}
