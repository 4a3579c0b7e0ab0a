import { decimalsOf, findTransferAssets, isInMaintenance, transferAssets } from './assets';
import { chooseWallet, type OwnWallet, readTransferParams } from './wallets';

const retail = (short_name: string, spot_balance: string, is_enable_transfer = true) => ({
  short_name,
  name: short_name === 'IDR' ? 'Rupiah Token' : `${short_name} coin`,
  is_enable_transfer,
  spot_balance,
  exchange_rate: '10',
});
const pro = (asset: string, value: string, status = 'AVAILABLE', futures_status = 'INACTIVE') => ({
  asset,
  status,
  available: '1',
  notional: { value },
  futures_status,
});
const lists = [
  [retail('GONE', '900'), retail('IDR', '5'), retail('BTC', '2'), retail('ETH', '800', false), retail('USDT', '7')],
  [
    pro('USDT', '1', 'AVAILABLE', 'AVAILABLE'),
    pro('IDR', '3'),
    pro('ETH', '4'),
    pro('BTC', '9'),
    pro('OLD', '1', 'INACTIVE'),
  ],
] as const;

test('what is open comes first, by what it is worth in the wallet that it leaves', () => {
  const from = (source: OwnWallet) => transferAssets([...lists[0]], [...lists[1]], source);
  const written = (source: OwnWallet) => from(source).map(({ symbol, status }) => `${symbol} ${status}`);
  expect(written('RETAIL')).toEqual([
    'USDT AVAILABLE',
    'BTC AVAILABLE',
    'IDR AVAILABLE',
    'ETH MAINTENANCE',
    'GONE NOT_AVAILABLE',
  ]);
  expect(written('PRO').slice(0, 3)).toEqual(['BTC AVAILABLE', 'IDR AVAILABLE', 'USDT AVAILABLE']);

  const found = (keyword: string, source: OwnWallet) =>
    findTransferAssets(from(source), keyword, source).map(({ symbol }) => symbol);
  expect([found(' eth ', 'RETAIL'), found('rupiah', 'PRO'), found(' ', 'PRO')]).toEqual([
    ['ETH'],
    ['IDR'],
    ['BTC', 'IDR', 'USDT', 'ETH'],
  ]);
});

test('a maintenance closes the ways that lead through it', () => {
  const assets = transferAssets([...lists[0]], [...lists[1]]);
  const isClosed = (source: OwnWallet, destination: OwnWallet, symbol: string, transfers?: 'LIVE' | 'MAINTENANCE') =>
    isInMaintenance({ source, destination }, assets.find((each) => each.symbol === symbol)!, transfers);
  expect(isClosed('RETAIL', 'PRO', 'BTC', 'MAINTENANCE')).toBe(true);
  expect(isClosed('RETAIL', 'PRO', 'ETH', 'LIVE')).toBe(false);
  // The exchange hasn't told yet.
  expect(isClosed('PRO', 'PERPS', 'USDT')).toBe(false);
  expect(isClosed('PERPS', 'RETAIL', 'BTC', 'LIVE')).toBe(true);
});

test('an address can hold anything', () => {
  const read = (params?: object) => {
    const { sides, symbol } = readTransferParams(params);
    return [sides.source, sides.destination, symbol];
  };
  expect(read({ source: 'pro', destination: 'PERPS', symbol: 'btc' })).toEqual(['PRO', 'PERPS', 'BTC']);
  expect(read({ source: 'PRO', destination: 'PRO', symbol: ['btc', 'eth'] })).toEqual(['PRO', undefined, 'BTC,ETH']);
  expect(read({ source: 'toString', destination: 5 })).toEqual([undefined, undefined, undefined]);
  expect(read()).toEqual([undefined, undefined, undefined]);
});

test('the two sides never hold the same wallet', () => {
  const sides = { source: 'PRO', destination: 'RETAIL' } as const;
  expect(chooseWallet(sides, 'destination', 'PRO')).toEqual({ destination: 'PRO' });
  expect(chooseWallet(sides, 'source', 'RETAIL')).toEqual({ source: 'RETAIL' });
  expect(chooseWallet(sides, 'source', 'PERPS')).toEqual({ source: 'PERPS', destination: 'RETAIL' });
});

test.each([
  ['BTC', 18, 8],
  ['USDT', 6, 6],
  ['DOGE', undefined, 8],
  ['IDR', 0, 0],
])('%s is typed with so many decimals', (code, decimalPoint, decimals) => {
  expect(decimalsOf(code, decimalPoint)).toBe(decimals);
});
