/*
 * Expects the filled part over the whole size, 0.005 of 0.02 being 0.25. A market order without a
 * size counts as 1 once anything was filled, and as 0 if nothing was.
 */
import { filledShare } from './spotOrder';

const order = { side: 'BUY', type: 'LIMIT', size: '0.02' } as const;

test.each([
  ['nothing yet', { ...order, cum_size: undefined }, 0],
  ['a quarter', { ...order, cum_size: '0.005' }, 0.25],
  ['all of it', { ...order, cum_size: '0.02' }, 1],
  ['money that was spent', { ...order, type: 'MARKET', size: undefined, cum_size: '0.001' }, 1],
  ['money that bought nothing', { ...order, type: 'MARKET', size: undefined, cum_size: '0' }, 0],
  ['half of what was sold at once', { ...order, side: 'SELL' as const, type: 'MARKET', cum_size: '0.01' }, 0.5],
])('%s is that share of an order', (_, filled, share) => {
  expect(filledShare(filled)).toBe(share);
});
