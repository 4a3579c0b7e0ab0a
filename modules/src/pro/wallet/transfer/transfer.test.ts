/*
 * Checks the rules for moving money between a customer's own wallets, without rendering anything.
 * Small retail and Pro lists feed the cases on order, search and maintenance, and plain values
 * feed those on page parameters, sides and decimals. The last group runs `ownTransfer.lookUp`
 * against a made-up history, to see when a transfer whose answer was lost counts as done. Its
 * cases share what `ownTransfer` has been told, so they must lie apart in time.
 */
import type { Ask } from 'packages/network';
import { type Form, readerOf } from 'packages/network/form';
import { decimalsOf, findTransferAssets, isInMaintenance, transferAssets } from './assets';
import { ownTransfer } from './ownTransfer';
import { chooseWallet, type OwnWallet, readTransferParams } from './wallets';

/**
 * The rate is the same for each coin, so the balance alone sets the order among coins. Only IDR
 * has a name unlike its symbol, which lets a search for "rupiah" prove that names are searched
 * too.
 */
const retail = (short_name: string, spot_balance: string, is_enable_transfer = true) => ({
  short_name,
  name: short_name === 'IDR' ? 'Rupiah Token' : `${short_name} coin`,
  is_enable_transfer,
  spot_balance,
  exchange_rate: '10',
});
/**
 * `available` is the same everywhere, so an order by worth can only come from `notional`.
 */
const pro = (asset: string, value: string, status = 'AVAILABLE', futures_status = 'INACTIVE') => ({
  asset,
  status,
  available: '1',
  notional: { value },
  futures_status,
});
/**
 * GONE is known to retail alone and OLD to Pro alone, where it is inactive. ETH has its transfers
 * switched off in retail, and only USDT is open for futures.
 */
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
  // USDT is worth 7 × 10 = 70 and BTC 2 × 10 = 20. IDR follows with 5, as rupiah are not
  // multiplied by the rate: 50 would have put them before BTC. ETH and GONE hold the most but come
  // last, since status goes before worth. OLD is not listed at all.
  expect(written('RETAIL')).toEqual([
    'USDT AVAILABLE',
    'BTC AVAILABLE',
    'IDR AVAILABLE',
    'ETH MAINTENANCE',
    'GONE NOT_AVAILABLE',
  ]);
  // From Pro the same assets go by their notional values 9, 3 and 1.
  expect(written('PRO').slice(0, 3)).toEqual(['BTC AVAILABLE', 'IDR AVAILABLE', 'USDT AVAILABLE']);

  const found = (keyword: string, source: OwnWallet) =>
    findTransferAssets(from(source), keyword, source).map(({ symbol }) => symbol);
  // Spaces around the keyword and its case don't matter, and an asset in maintenance can still be
  // found. A blank keyword leaves the order as it was, but GONE is missing when the source is Pro.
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
  // BTC has INACTIVE as its `futures_status`, so live transfers alone don't open a way out of the
  // futures wallet.
  expect(isClosed('PERPS', 'RETAIL', 'BTC', 'LIVE')).toBe(true);
});

test('an address can hold anything', () => {
  const read = (params?: object) => {
    const { sides, symbol } = readTransferParams(params);
    return [sides.source, sides.destination, symbol];
  };
  expect(read({ source: 'pro', destination: 'PERPS', symbol: 'btc' })).toEqual(['PRO', 'PERPS', 'BTC']);
  // A destination equal to the source is dropped and the source stays. A repeated parameter
  // arrives as an array, which `String` joins with a comma.
  expect(read({ source: 'PRO', destination: 'PRO', symbol: ['btc', 'eth'] })).toEqual(['PRO', undefined, 'BTC,ETH']);
  // Wallet names are looked up with `in`, which also sees inherited keys. Upper case turns
  // 'toString' into 'TOSTRING', which is no such key.
  expect(read({ source: 'toString', destination: 5 })).toEqual([undefined, undefined, undefined]);
  expect(read()).toEqual([undefined, undefined, undefined]);
});

test('the two sides never hold the same wallet', () => {
  const sides = { source: 'PRO', destination: 'RETAIL' } as const;
  // `toEqual` ignores keys that are undefined, so this also matches a result whose `source` is
  // present but undefined.
  expect(chooseWallet(sides, 'destination', 'PRO')).toEqual({ destination: 'PRO' });
  expect(chooseWallet(sides, 'source', 'RETAIL')).toEqual({ source: 'RETAIL' });
  expect(chooseWallet(sides, 'source', 'PERPS')).toEqual({ source: 'PERPS', destination: 'RETAIL' });
});

// 18 decimals are cut to 8 and 6 stay 6. An unknown number becomes 8, whereas 0 must stay 0 and
// not pass for a missing one.
test.each([
  ['BTC', 18, 8],
  ['USDT', 6, 6],
  ['DOGE', undefined, 8],
  ['IDR', 0, 0],
])('%s is typed with so many decimals', (code, decimalPoint, decimals) => {
  expect(decimalsOf(code, decimalPoint)).toBe(decimals);
});

describe('after a lost answer a transfer is told as done', () => {
  const moved = (created_at: number) => ({
    ...{ id: `at ${created_at}`, created_at, asset: 'USDT', amount: '50', status: 'SUCCESS' },
    ...{ sender: 'one', receiver: 'other' },
  });
  const transfer = (source: OwnWallet, destination: OwnWallet) => ({
    source,
    destination,
    asset: 'USDT',
    amount: '50',
  });
  // Reads the history through the answer form that `lookUp` asks with, so it gets data in the
  // shape that the form yields. Whatever the request, the same history answers it.
  const find = (sent: ReturnType<typeof transfer>, since: number, history: object) => {
    const ask = async ({ answer }: { answer: Form }) => ({ data: { data: readerOf(answer)(history) } });
    return ownTransfer.lookUp!(sent, ask as unknown as Ask, { since });
  };
  const toFutures = transfer('PRO', 'PERPS');
  // Each case lies before the others, so that none of them tells it of its records.
  let now = Date.now();
  beforeEach(() => {
    now -= 60_000;
  });

  test.each([
    ['when it went the same way', toFutures, ['internal_deposit_perps'], true],
    ['when both wallets list it', toFutures, ['internal_withdrawals', 'internal_deposit_perps'], true],
    ['but not by one that went back', toFutures, ['internal_withdrawal_perps'], false],
    [
      'but not by one to another wallet',
      transfer('PRO', 'RETAIL'),
      ['internal_withdrawals', 'internal_deposit_perps'],
      false,
    ],
  ])('%s', async (_, sent, lists, isFound) => {
    // Each list named by the case holds one record of the same asset, amount and moment; the other
    // lists are missing. In the last case the withdrawal from Pro has its counterpart in the
    // futures deposits, so it can't stand for a transfer to retail.
    const found = await find(sent, now, Object.fromEntries(lists.map((list) => [list, [moved(now)]])));
    expect(found !== undefined).toBe(isFound);
  });

  test('but not by one of which the customer knows already', async () => {
    ownTransfer.isTold(toFutures, { since: now });
    // The second press went by a clock that was behind, as the last answer had been late.
    const records = [moved(now + 4500)];
    // The record lies 4.5 seconds after the start of the transfer already told and within the new
    // search, yet it counts as the old one. Only the further record at 9 seconds can belong to the
    // second press.
    expect(await find(toFutures, now + 4000, { internal_deposit_perps: records })).toBeUndefined();
    records.push(moved(now + 9000));
    expect(await find(toFutures, now + 4000, { internal_deposit_perps: records })).toBeDefined();
  });
});
