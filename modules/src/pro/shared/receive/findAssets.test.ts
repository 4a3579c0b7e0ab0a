/*
 * Runs searches over one small list and checks both which codes are found and their order.
 */
import { findAssets } from './findAssets';

/**
 * WBTC is inactive, so "bTc" must find BTC alone; USDC is merely not available and stays findable.
 */
const assets = [
  { asset: 'USDT', status: 'AVAILABLE' },
  { asset: 'IDR', status: 'AVAILABLE' },
  { asset: 'BTC', status: 'MAINTENANCE' },
  { asset: 'IDRX', status: 'AVAILABLE' },
  { asset: 'WBTC', status: 'INACTIVE' },
  { asset: 'USDC', status: 'NOT_AVAILABLE' },
];

test.each([
  ['', ['IDR', 'USDT', 'BTC', 'IDRX', 'USDC']],
  ['   ', ['IDR', 'USDT', 'BTC', 'IDRX', 'USDC']],
  ['us', ['USDT', 'USDC']],
  ['bTc', ['BTC']],
  [' idrT ', ['IDR']],
  ['idrx', ['IDRX']],
  ['bitcoin', []],
])('a search for "%s" finds %j', (keyword, found) => {
  expect(findAssets(assets, keyword).map(({ asset }) => asset)).toEqual(found);
});
