/*
 * Checks how much margin a new order adds, from one set of empty figures that each case changes in
 * part.
 */
import { getMarginRequirement, type MarginFigures } from './marginCost';

const nothing: MarginFigures = {
  currentQty: 0,
  initMargin: 0,
  openOrderBuyQty: 0,
  openOrderBuyCost: 0,
  openOrderSellQty: 0,
  openOrderSellCost: 0,
  commission: 0.0005,
  initMarginReq: 0.04,
};
const book = { askPrice: 90_010, bidPrice: 89_990 };

test.each<[string, Partial<MarginFigures>, number, number, number]>([
  ['a purchase', {}, 0.01, 90_000, 36.918],
  ['a sale', {}, -0.01, 90_000, 36.918],
  ['a sale below what buyers offer, which brings that', {}, -0.01, 80_000, 36.918],
  ['a sale out of a long position', { currentQty: 0.02 }, -0.01, 90_000, 0],
  ['a sale of more than the position', { currentQty: 0.02 }, -0.03, 90_000, 36.918],
  ['a larger position', { currentQty: 0.02 }, 0.01, 90_000, 36.918],
  ['what is worth less than half a dollar', {}, 3, 0.15, 0],
  ['what rounds up to two', {}, 10, 0.15, 0.08204],
  ['a size that is no number', {}, Number.POSITIVE_INFINITY, 90_000, 0],
  ['less than is set aside already', { initMargin: 50 }, 0.01, 90_000, 0],
])('margin for %s', (_, figures, quantity, price, cost) => {
  expect(getMarginRequirement(book, { ...nothing, ...figures }, quantity, price)).toBeCloseTo(cost, 6);
});
