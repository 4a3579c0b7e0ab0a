/** What a customer holds and waits for on one futures market. Sizes are of the coin, costs in what it is paid in. */
export type MarginFigures = {
  /** Above zero for a long position, below it for a short one. */
  currentQty: number;
  /** Set aside for open orders. */
  initMargin: number;
  openOrderBuyQty: number;
  openOrderBuyCost: number;
  openOrderSellQty: number;
  openOrderSellCost: number;
  /** As a share: 0.0005 is 0,05 %. */
  commission: number;
  initMarginReq: number;
};
type Book = { askPrice: number; bidPrice: number };

const orZero = (value: number) => (Number.isNaN(value) ? 0 : value);
const larger = (one: number, other: number) => (Math.abs(other) > Math.abs(one) ? other : one);

// The exchange counts the margin of orders in whole units and in floating point: decimals would bring another result.

const costAt = (quantity: number, price: number) => Math.round(quantity * price);

/** How much of some orders would make a position larger: what they close of it first needs no margin. */
const exposure = (position: number, orders: number) =>
  Math.min(0, Math.max(0, position) + Math.min(0, orders)) + Math.max(0, Math.min(0, position) + Math.max(0, orders));

/**
 * What all open orders and a new one can add to the position, in the worse of two ways to be filled: all sales first, or all
 * purchases. `quantity` is below zero for a sale.
 */
export function getNewGrossOpenCost(
  { askPrice, bidPrice }: Book,
  figures: MarginFigures,
  quantity: number,
  price: number,
): number {
  const bought = Math.max(0, quantity);
  const sold = Math.max(0, -quantity);
  const buyQty = figures.openOrderBuyQty + bought;
  const sellQty = figures.openOrderSellQty + sold;
  const atAsk = askPrice > 0 ? Math.min(price, askPrice) : price;
  const buyCost = figures.openOrderBuyCost + larger(costAt(bought, price), costAt(bought, atAsk));
  const sellCost = figures.openOrderSellCost + larger(costAt(sold, price), costAt(sold, Math.max(price, bidPrice)));

  const { currentQty } = figures;
  const part = (cost: number, all: number, exposed: number) => Math.abs(orZero((cost / all) * exposed));
  const salesFirst =
    part(buyCost, buyQty, exposure(currentQty - sellQty, buyQty)) +
    part(sellCost, sellQty, exposure(-currentQty, sellQty));
  const purchasesFirst =
    part(buyCost, buyQty, exposure(currentQty, buyQty)) +
    part(sellCost, sellQty, exposure(-currentQty - buyQty, sellQty));
  return larger(salesFirst, purchasesFirst);
}

/** By how much a new order raises the margin that is set aside for orders. */
export function getMarginRequirement(book: Book, figures: MarginFigures, quantity: number, price: number): number {
  if (!Number.isFinite(quantity)) return 0;
  const cost = Math.max(0, orZero(getNewGrossOpenCost(book, figures, quantity, price)));
  const { initMarginReq, commission, initMargin } = figures;
  // Fees of both ways, and of the margin itself.
  const required = cost * initMarginReq + commission * (cost + cost + cost * initMarginReq);
  return Math.max(0, orZero(required - initMargin));
}
