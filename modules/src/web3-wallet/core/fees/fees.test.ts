/*
 * Checks the arithmetic of fees with figures that can be worked out by hand: estimates before
 * sending, whether the wallet's own coin covers them, and what a transaction has cost or may still
 * cost. Decimals are compared as plain text, so that a rounding or a lost digit shows. A price
 * that nobody knows has to appear as a dash, not as 0.
 */
import { bn } from 'packages/utils/bn';
import { coinText, rupiahText } from '../amounts/figures';
import {
  type GasFees,
  getFixedGasPrice,
  getGasFeePayload,
  getTotalGasFee,
  isNativeTokenBalanceInsufficientForGas,
} from './fees';
import { getGasActual, getGasFeeDetail } from './paidFees';

const legacy: GasFees = {
  fee_type: 'legacy',
  gas_limit: 21_000,
  fiat_price: '50000000',
  medium: { price: '0.000000002' },
};
/**
 * Limit and rupiah price come from the legacy fees; only the kind and the medium prices differ.
 */
const dynamic: GasFees = {
  ...legacy,
  fee_type: 'dynamic',
  medium: { max_fee_per_gas: '0.000000003', max_priority_fee_per_gas: '0.000000001' },
};

test('a fee is the limit times the highest price, and is sent as it was written', () => {
  // 0.000000002 × 21,000 = 0.000042 coins, times 50,000,000 = 2,100 rupiah. The typed limit of 5
  // is ignored, as it counts only for "advanced".
  const { totalGasFee, fiatPrice } = getTotalGasFee({ level: 'medium', transactionFees: legacy, customizedLimit: 5 });
  expect([totalGasFee.toFixed(), fiatPrice.toFixed()]).toEqual(['0.000042', '2100']);
  // 0.000000003 × 21,000 = 0.000063: the tip isn't added, because the highest price already
  // includes it.
  expect(getTotalGasFee({ level: 'medium', transactionFees: dynamic }).totalGasFee.toFixed()).toBe('0.000063');
  // Nothing has been typed yet, which gives 0 units at a price of 0.
  expect(getTotalGasFee({ level: 'advanced', transactionFees: legacy }).totalGasFee.toFixed()).toBe('0');
  // Without typed prices the medium ones go along with the typed limit.
  expect(getGasFeePayload({ level: 'advanced', transactionFees: dynamic, customizedLimit: 30_000 })).toEqual({
    fee_type: 'dynamic',
    level: 'advanced',
    limit: 30_000,
    max_fee_per_gas: '0.000000003',
    max_priority_fee_per_gas: '0.000000001',
  });
});

test('without the decimals of its coin a fee is not rounded away', () => {
  expect(getFixedGasPrice(legacy, 21_000).gasFeePrice.toFixed()).toBe('0.000042');
});

test('a fee that nobody knows is no fee of 0, and no price of one rupiah', () => {
  // No highest price exists for this kind, so NaN runs through both products and ends as a dash.
  const { gasFeePrice, gasFeeFiatPrice } = getFixedGasPrice({ ...legacy, fee_type: 'blob' });
  expect([coinText('ETH', gasFeePrice), rupiahText(gasFeeFiatPrice)]).toEqual(['-', '-']);
  // A missing rupiah price becomes NaN; only when the fees are missing altogether does it count as
  // 0.
  const transactionFees = { ...legacy, fiat_price: undefined };
  expect(rupiahText(getTotalGasFee({ level: 'medium', transactionFees }).fiatPrice)).toBe('-');
});

// 1.0005 − 1 leaves 0.0005, exactly the fee, which is enough; 1.0005 − 1.00001 leaves 0.00049,
// which isn't. When all is sent, nothing is subtracted, so 1.0005 is compared with the fee.
test.each([
  ['the amount leaves just the fee', { isSendAll: false, tokenAmount: '1' }, false],
  ['the amount leaves less', { isSendAll: false, tokenAmount: '1.00001' }, true],
  ['all is sent, and the fee comes out of it', { isSendAll: true, tokenAmount: '1.0005' }, false],
])('the fee is covered or not: %s', (_, payment, isInsufficient) => {
  const own = {
    type: 'token',
    nativeTokenBalance: '1.0005',
    tokenDetail: { is_native_token: true },
    totalGasFee: bn('0.0005'),
  } as const;
  expect(isNativeTokenBalanceInsufficientForGas({ ...own, ...payment })).toBe(isInsufficient);
});

const gas = {
  string: 'dynamic',
  total_fee: '0.00042',
  enriched_token: { symbol: 'ETH', price: '50000000' },
  limit: { submitted: 21_000 },
  price: { max_fee_per_gas: '0.00000003' },
};
const solana = { amount: '0.000005', price: '2500000', native_token_symbol: 'SOL' };

// A paid fee uses total_fee: 0.00042 × 50,000,000 = 21,000. One still to be paid uses the limit:
// 21,000 × 0.00000003 = 0.00063, or 31,500 rupiah. On Solana 0.000005 × 2,500,000 = 12.5 is shown
// as 13, and a known fee of 0 stays 0 instead of a dash.
test.each([
  ['paid', { chain_type: 'evm', chain_evm: { gas } }, false, 'ETH 0,00042', 'Rp 21.000'],
  ['still to be paid', { chain_type: 'evm', chain_evm: { gas } }, true, 'ETH 0,00063', 'Rp 31.500'],
  ['not known yet', { chain_type: 'evm', chain_evm: { gas: { ...gas, total_fee: undefined } } }, false, '-', '-'],
  ['of another kind', { chain_type: 'evm', chain_evm: { gas: { ...gas, string: 'blob' } } }, true, '-', '-'],
  ['paid on Solana', { chain_type: 'solana', chain_sol: { fee: solana } }, false, 'SOL 0,000005', 'Rp 13'],
  ['nothing', { chain_type: 'solana', chain_sol: { fee: { ...solana, amount: '0' } } }, false, 'SOL 0', 'Rp 0'],
  ['on a chain that came later', { chain_type: 'sui' }, false, '-', '-'],
])('a fee that is %s', (_, transaction, isCancellable, gasFeeText, gasFeeFiatText) => {
  expect(getGasFeeDetail(transaction, isCancellable)).toEqual({ gasFeeText, gasFeeFiatText });
});

test('to cancel costs at most the limit times the price', () => {
  // 21,000 × 0.00000002 = 0.00042 coins, times 100 = 0.042 rupiah, unrounded.
  const cost = getGasActual(
    { network_type: 'legacy', limit: 21_000, price: '0.00000002', price_per_unit: '100' },
    false,
  );
  expect([cost?.gasActualPrice.toFixed(), cost?.gasActualFiatPrice?.toFixed()]).toEqual(['0.00042', '0.042']);
});
