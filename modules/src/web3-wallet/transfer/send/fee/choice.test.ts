/*
 * Checks how a fee choice is settled, typed and found complete, with fixed fees of both kinds:
 * dynamic ones and legacy ones. Speeds go through settleChoice with a made-up limit on what can be
 * paid, typed figures through typedOf and asChoice as the fields would send them. Nothing is
 * fetched or shared between tests, so their order is free.
 */
import { readTyped } from 'modules/shared/amount/entry';
import { type GasFees, getGasFeePayload, getTotalGasFee } from 'modules/web3-wallet/core/public';
import { asChoice, type Chosen, isComplete, settleChoice, typedOf } from './choice';

/**
 * The digit lands in the ninth decimal place, so prices(3) is 3 GWEI. It must be a single digit:
 * 12 would come out as 1.2 GWEI.
 */
const prices = (gwei: number) => ({ max_fee_per_gas: `0.00000000${gwei}`, max_priority_fee_per_gas: '0.0000000001' });
const dynamic: GasFees = {
  fee_type: 'dynamic',
  gas_limit: 21_000,
  fiat_price: '60000000',
  low: prices(2),
  medium: prices(3),
  high: prices(5),
};
const plain = { price: '0.0000000000123' };
const legacy: GasFees = { fee_type: 'legacy', gas_limit: 50_000, low: plain, medium: plain, high: plain };

/**
 * Stands in for CanPay: a fee that equals the limit can still be paid.
 */
const upTo = (most: string) => (fee: { lte: (other: string) => boolean }) => fee.lte(most);

// At 21 000 gas the speeds cost 0.000042, 0.000063 and 0.000105. A limit of 0.00005 thus leaves
// only the low one, and 0.00007 rules out the high one but not the medium one.
test.each([
  ['at first the usual one', undefined, '1', 'medium'],
  ['the cheapest, where the usual one costs too much', undefined, '0.00005', 'low'],
  ['the cheapest, where none can be paid', undefined, '0', 'low'],
  ['the one that was chosen', { level: 'high' }, '1', 'high'],
  ['the usual one again, once the chosen one can no longer be paid', { level: 'high' }, '0.00007', 'medium'],
  [
    'typed figures, whatever they cost',
    { level: 'advanced', typed: typedOf({ level: 'high' }, dynamic) },
    '0',
    'advanced',
  ],
] as [string, Chosen | undefined, string, string][])('the speed is %s', (_, chosen, most, level) => {
  expect(settleChoice(chosen, dynamic, upTo(most)).level).toBe(level);
});

test('typed prices are sent to the last digit, with a point as with a comma', () => {
  const fields = typedOf({ level: 'medium' }, dynamic);
  expect(fields).toMatchObject({ limit: '21 000', max_fee_per_gas: '3', max_priority_fee_per_gas: '0.1' });
  expect(typedOf({ level: 'low' }, legacy).price).toBe('0.0123');
  for (const written of ['1,5', '1.5']) {
    // Typed key by key, each time onto what the field shows, where the point stands as a comma.
    const typed = [...written].reduce((entry, key) => readTyped(entry, entry.replace('.', ',') + key, 9), '0');
    const choice = asChoice({ level: 'advanced', typed: { ...fields, max_fee_per_gas: typed } }, dynamic);
    expect(getGasFeePayload(choice)).toEqual({
      fee_type: 'dynamic',
      level: 'advanced',
      limit: 21_000,
      max_fee_per_gas: '0.0000000015',
      max_priority_fee_per_gas: '0.0000000001',
    });
    // 21 000 times 1.5 GWEI: the tip of 0.1 GWEI isn't added on top.
    expect(getTotalGasFee(choice).totalGasFee.toFixed()).toBe('0.0000315');
  }
});

test('an emptied field stops the send, but only one that its chain looks at', () => {
  const complete = (fees: GasFees, empty: object) =>
    isComplete(asChoice({ level: 'advanced', typed: { ...typedOf({ level: 'medium' }, fees), ...empty } }, fees));
  expect(complete(dynamic, { limit: '0' })).toBe(false);
  expect(complete(dynamic, { max_fee_per_gas: '0' })).toBe(false);
  // The tip may be zero, and a dynamic chain doesn't look at the plain price.
  expect(complete(dynamic, { max_priority_fee_per_gas: '0', price: '0' })).toBe(true);
  expect(complete(legacy, { max_fee_per_gas: '0', max_priority_fee_per_gas: '0' })).toBe(true);
  expect(isComplete({ level: 'medium', transactionFees: legacy })).toBe(true);
  // A speed without prices can't be sent, though the gas limit is there.
  expect(isComplete({ level: 'medium', transactionFees: { ...legacy, medium: undefined } })).toBe(false);
});
