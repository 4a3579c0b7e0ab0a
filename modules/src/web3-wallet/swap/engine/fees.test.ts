/*
 * Pins down the fee arithmetic of a swap, the check whether a balance covers it, and the limits at
 * which a price far from the market earns a warning.
 */
import { bn } from 'packages/utils/bn';
import { getCombinedTotalSwapGasFee, getTotalSwapGasFee, isSwapTokenBalanceInsufficientForGas } from './fees';
import { readPriceImpact } from './priceImpact';

const estimate = { gas_limit: 100, fiat_price: '2' };
const dynamic = { ...estimate, fee_type: 'dynamic', medium: { price: '0.5' } };

test('a fee is all gas at its highest price, or at the only one that the estimate names', () => {
  const total = (transactionFees: typeof dynamic, more = {}) => {
    const { totalGasFee, fiatPrice } = getTotalSwapGasFee({ level: 'medium', transactionFees, ...more });
    return [totalGasFee.toFixed(), fiatPrice.toFixed()];
  };
  // 100 gas at 0.5 is 50 coins, worth 100 at a rate of 2. `dynamic` names only `price`, which
  // getTotalSwapGasFee puts in place of the missing highest price.
  expect(total(dynamic)).toEqual(['50', '100']);
  expect(total({ ...dynamic, fee_type: 'legacy' })).toEqual(['50', '100']);
  expect(total({ ...dynamic, fee_type: 'of tomorrow' })).toEqual(['0', '0']);
  // At 'advanced' the typed values replace the estimate's: 0.1 times 30 is 3, and times 2 is 6.
  const typed = { level: 'advanced', customizedFee: { max_fee_per_gas: '0.1' }, customizedLimit: 30 };
  expect(total(dynamic, typed)).toEqual(['3', '6']);
  const both = getCombinedTotalSwapGasFee({ level: 'medium', firstFees: dynamic, secondFees: dynamic });
  expect(both.fiatPrice.toFixed()).toBe('200');
});

// On EVM 0.9 plus 0.2 exceeds 1, while 0.8 plus 0.2 just fits. On Solana the fee isn't added, so a
// balance of 0.1 will do for another token, but zero won't.
test.each([
  ['evm', '1', '0.9', true, true],
  ['evm', '1', '0.8', true, false],
  ['evm', '0.1', '5', false, true],
  ['solana', '0', '5', false, true],
  ['solana', '0.1', '5', false, false],
  ['solana', '1', '1', true, false],
  ['solana', '1', '1.1', true, true],
])('on %s, whoever has %s and swaps %s (its own coin: %p) has too little for a fee of 0.2: %p', (...given) => {
  const [chainType, nativeTokenBalance, tokenAmount, is_native_token, isTooLittle] = given;
  const payment = { type: 'token' as const, tokenDetail: { is_native_token }, totalGasFee: bn('0.2') };
  expect(isSwapTokenBalanceInsufficientForGas({ chainType, nativeTokenBalance, tokenAmount, ...payment })).toBe(
    isTooLittle,
  );
});

// The edges matter: -5% still goes without a warning, and -10% is not yet a danger.
test.each([
  ['-3', undefined],
  ['-5%', undefined],
  ['-7', 'warning'],
  ['-10%', 'warning'],
  ['-10.01', 'danger'],
  ['much', undefined],
])('a price that is %s from the market is told as: %s', (price_impact, warning) => {
  expect(readPriceImpact({ price_impact }).warning).toBe(warning);
});
